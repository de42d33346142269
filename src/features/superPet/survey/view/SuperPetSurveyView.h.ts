import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { gainSheet } from '#model/quality/growthPieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, button, column, emptyState, label, progress, redDot, spine, stack, view } from '#ui/layout/pieces';
import { HINT, heading, MIDDLE } from '../../cell/pieces';
import { SuperPetBreedingBar } from '../../cell/SuperPetBreedingBar';
import { SuperPetCostItem } from '../../cell/SuperPetCostItem';
import { SuperPetSkillRow } from '../../cell/SuperPetSkillRow';
import { SuperPetStage } from '../../cell/SuperPetStage';

export const SuperPetSurveyViewH = bind(CBaseView, {
  contentBox: column(
    { grow: true, fill: true, gap: 8 },
    {
      stageBox: stack(
        { w: 640, grow: true },
        {
          stage: view(() => SuperPetStage, { fill: true }),
          upgradeSpine: spine('chongwu_shengjie', { x: 0, y: -24, scale: 1.6, visible: false }),
          changeBtn: button('切换', { wright: 20, wbottom: 20, w: 136, h: 72 }),
        },
      ),
      levelBox: box(
        { w: 560, h: 48 },
        {
          levelNameTF: label('等级', { x: -228, y: 0, color: Look.fadedInk }),
          levelProImg: progress({ ...MIDDLE, w: 328 }),
          levelProTF: label('', { ...MIDDLE, size: TypeSize.small, ...ON_PICTURE }),
          curLevelTF: label('', { x: 228, y: 0, size: TypeSize.large, align: 'right' }),
          levelLimitTF: label('', { x: 228, y: -2, align: 'left', ...HINT }),
        },
      ),
      breedingBox: view(() => SuperPetBreedingBar, {}, { isLastStageFromZero: true }),
      sheetBox: gainSheet(
        {
          attrList: view(() => AttrChangeList, { h: 144 }),
          skillTitleTF: heading('技能'),
          skillBox: view(() => SuperPetSkillRow, { scale: 0.92 }),
        },
        344,
      ),
    },
  ),
  emptyTF: emptyState('还没有灵宠，去灵窝孵化一只吧'),
  bottonContentBox: box(
    { w: 640, h: 136 },
    {
      costItem: view(() => SuperPetCostItem, { x: 0, y: 48 }),
      limitTF: label('', { x: 0, y: 48, color: Look.cinnabar }),
      inheritBtn: button('继承', { x: -232, y: -24, w: 168 }),
      upgradeBtn: button(
        '升级',
        { x: 0, y: -24, w: 256, main: true },
        { upgradeRedImg: redDot({ x: 116, y: 32, visible: false }) },
      ),
      cultivateBtn: button('培养', { x: 232, y: -24, w: 168 }),
    },
  ),
});
