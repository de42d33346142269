import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image, spine, view } from '#ui/layout/pieces';
import { cardCell } from '../martialArtsViews';

const CARD = { w: 152, h: 213 };
const GROW = [
  [0, 1],
  [0.2, 1.2, 'backOut'],
] as const;
defineClip('BattleCardShow', {
  tracks: {
    '': {
      scaleX: GROW,
      scaleY: GROW,
      y: [
        [0, 0],
        [0.2, 40, 'backOut'],
      ],
    },
  },
});

export const BattleSkillCardItemH = bind(
  CBaseView,
  {
    showAnim: animated(
      box(
        { x: 0, y: 0 },
        {
          uiSpineDown: spine('fx_kapai_shifang_skill', { x: 0, y: 0, visible: false }),
          skillCar: view(cardCell, { x: 0, y: 0 }),
          cdImg: image('battle_card_shade', { x: 0, y: 0, w: CARD.w - 8, h: CARD.h - 8 }),
          selectImg: image('ui_selected', { x: 0, y: 0, w: CARD.w + 12, h: CARD.h + 12, stretch: true }),
          uiSpineUp: spine('fx_kapai_shifang_skill', { x: 0, y: 0, visible: false }),
        },
      ),
      'BattleCardShow',
    ),
  },
  CARD,
);
