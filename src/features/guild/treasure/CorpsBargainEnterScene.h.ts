import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, richText, row, view } from '#ui/layout/pieces';
import { CorpsBargainMemberItem } from './CorpsBargainMemberItem';

const CAPTION = { y: 40, w: 160, size: TypeSize.small, color: Look.fadedInk } as const;

export const CorpsBargainEnterSceneH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.CORPS_TREASURE),
    banner: view(() => ActivityBanner, { fill: true }),
    rewardBox: rewardRow(),
    priceBox: backed(
      box(
        { w: 560, h: 136 },
        {
          costCaptionTF: label('原价', { ...CAPTION, x: -192 }),
          costPiceTF: label('', { x: -192, y: -16, w: 160, size: TypeSize.large, color: Look.fadedInk }),
          lineImg: image(LookPicture.barFill, { x: -192, y: -16, w: 96, h: 4, stretch: true }),
          priceCaptionTF: label('现价', { ...CAPTION, x: 0 }),
          priceImg: image('', { x: -64, y: -16, w: 42, h: 42 }),
          priceTF: label('', { x: 24, y: -16, w: 136, size: 44, color: Look.cinnabar }),
          jianPriceTF: label('', { x: 24, y: 24, w: 136, size: TypeSize.title, color: Look.jade, visible: false }),
          totalCaptionTF: label('累计议价', { ...CAPTION, x: 192 }),
          totalNumTF: label('', { x: 192, y: -16, w: 160, size: TypeSize.large, color: Look.jade }),
        },
      ),
      LookPicture.card,
    ),
    countBox: row(
      { gap: 16 },
      {
        bargainHtml: richText('', { w: 376 }),
        detailBtn: button('谁还没来', { w: 168, h: 72, size: TypeSize.normal }),
      },
    ),
    bargainList: list(() => CorpsBargainMemberItem, { h: 208, gap: 0, empty: '尚无人议价，你来开个头' }),
    purchaseBtn: button('议价', { main: true }),
    drawImg: image('seal_已购', { over: true, w: 72, h: 108, angle: 12 }),
  },
  { gap: 12 },
);
