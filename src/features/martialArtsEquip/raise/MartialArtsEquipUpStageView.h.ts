import { CostList } from '#model/cell/CostList';
import { RewardCell } from '#model/cell/RewardCell';
import { gainSheet } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, redDot, repeat, scroll, title, view } from '#ui/layout/pieces';
import { MartialArtsEquipRefineAttrItem } from '../view/MartialArtsEquipRefineAttrItem';
import { MartialArtsEquipUpStageAttrItem } from './MartialArtsEquipUpStageAttrItem';
import { heading, MAIN_BUTTON, showcase } from './pieces';
import { RaiseTab } from './RaiseTab';

const CELL = { x: 0, y: 0 };
const nothing = (text: string) => label(text, { w: 464, h: 40, color: Look.fadedInk, align: 'left' });

export const MartialArtsEquipUpStageViewH = bind(RaiseTab, {
  showcase: showcase(),
  sheetBox: gainSheet({
    attrPanel: scroll(
      { live: true, gap: 4 },
      {
        baseTitleTF: heading('品阶属性'),
        baseAttrBox: repeat(() => MartialArtsEquipRefineAttrItem, { w: 496, gap: 0 }),
        baseEmptyTF: nothing('暂无属性'),
        extraTitleTF: heading('额外属性'),
        extraAttrBox: repeat(() => MartialArtsEquipUpStageAttrItem, { w: 496, gap: 0 }),
        extraEmptyTF: nothing('暂无额外属性'),
      },
    ),
  }),
  extraBox: backed(
    box(
      { w: 624, h: 136 },
      {
        rateTitleTF: label('成功率', { x: -232, y: 20, size: TypeSize.large, align: 'left' }),
        successRateTF: title('', { x: -128, y: 20, size: 52, color: Look.cinnabar, align: 'left' }),
        rateHintTF: label('', {
          x: -232,
          y: -32,
          size: TypeSize.small,
          color: Look.fadedInk,
          align: 'left',
        }),
        extraCostBox: box(
          { x: 192, y: 0, w: 110, h: 110 },
          {
            slotImg: image('img_common_pzk00', { ...CELL, w: 110, h: 110 }),
            emptyImg: image('plus', { ...CELL, w: 48, h: 48 }),
            extraCostItem: view(() => RewardCell, CELL),
            extraRedImg: redDot({ x: 48, y: 48 }),
          },
        ),
      },
    ),
    LookPicture.card,
  ),
  limitDescTF: title('', { over: true, color: Look.cinnabar }),
  costBox: view(() => CostList),
  sureBtn: button('', MAIN_BUTTON, { sureTF: label('', { x: 0, y: 0, size: TypeSize.large, color: Look.paper }) }),
});
