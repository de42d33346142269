import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, list, repeat, richText, tabs, view } from '#ui/layout/pieces';
import { HINT, MIDDLE } from '../../cell/pieces';
import { SuperPetDevelopPassiveSkillItem } from '../../cell/SuperPetDevelopPassiveSkillItem';
import { SuperPetStage } from '../../cell/SuperPetStage';
import { SuperPetLearnBookItem } from './SuperPetLearnBookItem';

export const SuperPetLearnViewH = bind(
  CBaseView,
  {
    petInfoBox: box(
      { w: 560, h: 280 },
      { stage: view(() => SuperPetStage, MIDDLE), chageBtn: button('更换', { x: 200, y: -88, w: 128, h: 72 }) },
    ),
    skillBox: repeat(() => SuperPetDevelopPassiveSkillItem, { flow: 'row', w: 560, h: 112, gap: 10, align: 'start' }),
    tabList: tabs([], { h: 64 }),
    bookList: list(() => SuperPetLearnBookItem, { horizontal: true, grow: false, h: 144 }),
    noBookTF: label('没有这一品阶的技能书，封印灵宠的技能可得', { over: true, ...HINT }),
    chosenBox: backed(
      box(
        { w: 560, h: 128 },
        {
          emptyTF: label('请选择一本技能书', { ...MIDDLE, color: Look.fadedInk }),
          detailBox: box(
            { ...MIDDLE, w: 560, h: 128 },
            {
              detailItem: view(() => RewardCell, { x: -212, y: 0, scale: 0.85 }),
              detailTF: label('', { x: -148, y: 30, align: 'left', size: TypeSize.large, stroke: Look.ink }),
              outcomeTF: label('', { x: 264, y: 30, align: 'right', color: Look.jade }),
              skillDescHtml: richText('', {
                x: -148,
                y: 6,
                anchorX: 0,
                anchorY: 1,
                w: 408,
                size: TypeSize.small,
                align: 'left',
              }),
            },
          ),
        },
      ),
      LookPicture.card,
    ),
    learnBtn: button('学习', { w: 256, main: true }),
  },
  { gap: 10 },
);
