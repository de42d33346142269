import { CostList } from '#model/cell/CostList';
import { gainSheet } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, column, repeat, scroll, title, view } from '#ui/layout/pieces';
import { CardTab } from '../../view/CardTab';
import { CardCostRow } from '../materials/view/CardCostRow';
import { StarStep } from '../view/StarStep';
import { MartialArtsStarCharacterDescItem, MartialArtsUpStarAttrItem } from './starLines';

export const MartialArtsStarViewH = bind(CardTab, {
  starStep: view(() => StarStep),
  sheetBox: gainSheet({
    descPanel: scroll(
      { gap: 4, live: true },
      {
        attrBox: repeat(() => MartialArtsUpStarAttrItem, { flow: 'grid', columns: 2, w: 584, gap: 0 }),
        levelDescItem: view(() => MartialArtsStarCharacterDescItem),
        featureDescItem: view(() => MartialArtsStarCharacterDescItem),
      },
    ),
  }),
  contentBox: column({ gap: 8 }, { upStarCostBox: view(() => CardCostRow), costBox: view(() => CostList) }),
  maxLevelBox: box({ over: true }, { maxLevelTF: title('登峰造极', { x: 0, y: 0, size: 64, color: Look.gold }) }),
  bottomBox: box(
    { w: 640, h: 88 },
    {
      texingBtn: button('特性', { x: -232, y: 0, w: 136, h: 72 }),
      upgradBtn: button('升星', { x: 0, y: 0, w: 280, h: 88, main: true }),
    },
  ),
});
