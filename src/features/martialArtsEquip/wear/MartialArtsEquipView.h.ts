import { CardTab } from '#features/martialArts/view/CardTab';
import { MartialArtsUpgradAttrItem } from '#features/martialArts/view/cell/MartialArtsUpgradAttrItem';
import { gainSheet } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  column,
  image,
  label,
  progress,
  redDot,
  repeat,
  row,
  spine,
  title,
} from '#ui/layout/pieces';
import { MartialArtsEquipEnterItem } from './MartialArtsEquipEnterItem';

const BUTTON = { w: 256, h: 88 };

export const MartialArtsEquipViewH = bind(CardTab, {
  sheetBox: gainSheet({
    attrBox: repeat(() => MartialArtsUpgradAttrItem, { flow: 'grid', w: 560, h: 80, columns: 2, gap: 0 }),
    lineImg: image('divider', { w: 576, h: 8, stretch: true }),
    bodyBox: column(
      { grow: true, fill: true, gap: 16, justify: 'center' },
      {
        slotBox: repeat(() => MartialArtsEquipEnterItem, { flow: 'row', w: 592, h: 184, gap: 8 }),
        masterBox: backed(
          box(
            { w: 560, h: 120 },
            {
              uiSpine: spine('', { x: -208, y: 0, scale: 0.6 }),
              masterImg: image('menu_bronze-cup', { x: -208, y: 0, w: 80, h: 80 }),
              masterLvTF: title('', { x: -144, y: 20, color: Look.ink, align: 'left' }),
              masterBar: progress({ x: -4, y: -28, w: 280 }),
              masterProTF: label('', { x: 152, y: -28, align: 'left' }),
              moreImg: image('arrow', { x: 240, y: 0, w: 24, h: 32 }),
            },
          ),
          LookPicture.card,
        ),
      },
    ),
  }),
  bottomBox: row(
    { gap: 32 },
    {
      onekeyBtn: button('', BUTTON, {
        onekeyTF: label('', { x: 0, y: 0, size: TypeSize.large }),
        onekeyRedPointImg: redDot({ x: 116, y: 36 }),
      }),
      cancleBtn: button('一键强化', { ...BUTTON, main: true }, { cancleRedImg: redDot({ x: 116, y: 36 }) }),
    },
  ),
});
