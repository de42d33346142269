import { CostList } from '#model/cell/CostList';
import { gainSheet, STEP_SIZE, stepBadges } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, redDot, repeat, richText, scroll, view } from '#ui/layout/pieces';
import { MoveSlots } from '../../moves/view/MoveSlots';
import { CardTab } from '../../view/CardTab';
import { AttrStepItem } from '../view/AttrStepItem';

export const MartialArtsUpgradViewH = bind(CardTab, {
  stepBox: box(STEP_SIZE, stepBadges()),
  sheetBox: gainSheet({
    panel: scroll(
      { gap: 8, live: true },
      {
        attrBox: repeat(() => AttrStepItem, { flow: 'grid', columns: 2, w: 584, gap: 0 }),
        lineImg: image('divider', { w: 576, h: 8, stretch: true }),
        zhaoshiContentBox: view(() => MoveSlots),
        descHtml: richText('', { w: 560 }),
      },
    ),
  }),
  reasonBox: box({ w: 624, h: 24 }, { upgradConTF: label('', { x: 0, y: 0, color: Look.cinnabar }) }),
  costBox: view(() => CostList),
  bottomBox: box(
    { w: 640, h: 88 },
    {
      resetBtn: button('重生', { x: -232, y: 0, w: 136, h: 72 }),
      upgradBtn: button('升级', { x: 0, y: 0, w: 280, h: 88, main: true }, { redPointImg: redDot({ x: 128, y: 36 }) }),
    },
  ),
});
