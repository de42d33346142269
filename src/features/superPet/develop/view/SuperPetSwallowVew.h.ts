import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, repeat, richText, spine, view } from '#ui/layout/pieces';
import { HINT, MIDDLE } from '../../cell/pieces';
import { SuperPetBaseItem } from '../../cell/SuperPetBaseItem';
import { SuperPetBreedingBar } from '../../cell/SuperPetBreedingBar';
import { SuperPetDevelopPassiveSkillItem } from '../../cell/SuperPetDevelopPassiveSkillItem';
import { SuperPetDevelopSkillBaseItem } from '../../cell/SuperPetDevelopSkillBaseItem';
import { SuperPetStage } from '../../cell/SuperPetStage';
import { SuperPetSurveyExtendSelectItem } from '../../survey/view/SuperPetSurveyExtendSelectItem';

const MATERIAL = { ...MIDDLE, w: 560, h: 248 };

export const SuperPetSwallowVewH = bind(CBaseView, {
  petInfoBox: box(
    { w: 560, h: 280 },
    {
      stage: view(() => SuperPetStage, MIDDLE),
      downSpine: spine('fx_chongwu_tunshi', { x: 0, y: -64, scale: 1.4, visible: false }),
      upSpine: spine('fx_chongwu_tunshi', { x: 0, y: 0, scale: 1.8, visible: false }),
      activeItem: view(() => SuperPetDevelopSkillBaseItem, { x: -216, y: -76 }),
      chageBtn: button('更换', { x: 200, y: -88, w: 128, h: 72 }),
      limitTF: label('', { x: 0, y: -120, size: TypeSize.small, ...ON_PICTURE }),
    },
  ),
  breedingBox: view(() => SuperPetBreedingBar),
  skillBox: repeat(() => SuperPetDevelopPassiveSkillItem, { flow: 'row', w: 560, h: 88, gap: 10 }),
  stateBox: backed(
    box(
      { w: 560, h: 248 },
      {
        preBox: box(MATERIAL, {
          addItem: view(() => SuperPetSurveyExtendSelectItem, { x: 0, y: 40 }),
          preTipsHtml: label('选择一只灵宠作为素材\n吞噬可提升资质，并有机会获得它的技能', {
            x: 0,
            y: -64,
            w: 512,
            wrap: true,

            ...HINT,
          }),
        }),
        selectBox: box(MATERIAL, {
          petItem: view(() => SuperPetBaseItem, { x: -212, y: 56, scale: 0.85 }),
          sourceNameTF: label('', { x: -152, y: 76, align: 'left', size: TypeSize.large }),
          selectTipsHtml: richText('勾选技能，可指定获得', { x: -152, y: 36, anchorX: 0, ...HINT }),
          resetBtn: button('重选', { x: 200, y: 56, w: 128, h: 72 }),
          passiveSkillBox: repeat(() => SuperPetDevelopPassiveSkillItem, {
            flow: 'row',
            x: 0,
            y: -56,
            w: 536,
            h: 88,
            gap: 6,
          }),
          emptyTF: label('该灵宠没有被动技能', { x: 0, y: -56, color: Look.fadedInk }),
        }),
      },
    ),
    LookPicture.card,
  ),
  bottomBox: box(
    { w: 560, h: 128 },
    {
      costBox: view(() => CostItemComp, { x: 0, y: 48 }, { colors: ['#23262C', '#D35D5D'] }),
      devourBtn: button('吞噬', { x: 0, y: -24, w: 256, main: true }),
    },
  ),
});
