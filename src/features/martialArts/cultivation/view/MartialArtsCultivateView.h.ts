import { CostItemComp } from '#model/cell/CostItemComp';
import { gainSheet, STEP_SIDE, STEP_SIZE, stepBadges } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, redDot, repeat, richText, row, scroll, spine, title, view } from '#ui/layout/pieces';
import { MartialArtsUpStarCostItem } from '../../growth/materials/view/MartialArtsUpStarCostItem';
import { CardTab } from '../../view/CardTab';
import { MartialArtsCultivateAttrItem } from './MartialArtsCultivateAttrItem';
import { MartialArtsCultivateMaterialItem } from './MartialArtsCultivateMaterialItem';

export const MartialArtsCultivateViewH = bind(CardTab, {
  tierBox: box(STEP_SIZE, {
    ...stepBadges(),
    curLvUiSpine: spine('', { x: -STEP_SIDE, y: 0, visible: false }),
    nextLcUiSpine: spine('', { x: STEP_SIDE, y: 0, visible: false }),
  }),
  sheetBox: gainSheet({
    panel: scroll(
      { live: true, gap: 8 },
      {
        attrBox: repeat(() => MartialArtsCultivateAttrItem, { w: 496, gap: 0 }),
        skillImg: image('img_wx_txicon', { w: 80, h: 80 }),
        descHtml: richText('', { w: 528, align: 'center' }),
      },
    ),
  }),
  materialBox: row(
    { w: 640, h: 164, gap: 16, live: true },
    {
      costEnterBox: repeat(() => MartialArtsCultivateMaterialItem, { flow: 'row', gap: 16, h: 164 }),
      copyItem: view(() => MartialArtsUpStarCostItem),
    },
  ),
  limitBox: box({ over: true }, { limitTF: title('潜修圆满', { x: 0, y: 0, size: 64, color: Look.gold }) }),
  costItem: view(() => CostItemComp),
  bottomBox: box(
    { w: 640, h: 88 },
    {
      preViewBtn: button('预览', { x: -232, y: 0, w: 136, h: 72 }),
      sureBtn: button('潜修', { x: 0, y: 0, w: 280, h: 88, main: true }, { redImg: redDot({ x: 128, y: 36 }) }),
    },
  ),
});
