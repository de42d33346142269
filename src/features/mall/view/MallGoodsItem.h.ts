import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { button, image, label, richText, stack, view } from '#ui/layout/pieces';

export const MallGoodsItemH = bind(
  CBaseView,
  {
    nameTF: label('', { w: 176 }),
    rewBox: view(() => RewardCell),
    limitTF: label('', { w: 176, size: TypeSize.small, color: Look.fadedInk }),
    okBtn: button(
      '',
      { w: 176, h: 72 },
      {
        costView: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }),
        freeTF: label('免费', { x: 0, y: 0 }),
      },
    ),
    discountBox: stack(
      { wleft: 4, wtop: 48, w: 64, h: 36, angle: 12 },
      {
        discountImg: image(LookPicture.mainButton, { w: 72, h: 40, stretch: true }),
        discountTF: label('', { w: 56, size: TypeSize.small, color: Look.paper }),
      },
    ),
    maskImg: image('ui_mask', { sidedAlign: 4, stretch: true, alpha: 0.6 }),
    outImg: image('seal_售罄', { x: 0, y: 32, w: 72, h: 108, angle: 12 }),
    lockBox: stack(
      { x: 0, y: 24, w: 184, h: 128 },
      {
        lockImg: image('lock', { x: 0, y: 24, w: 42, h: 48 }),
        plateImg: image(LookPicture.plate, { x: 0, y: -48, w: 188, h: 64, stretch: true }),
        unlockDescHtml: richText('', {
          x: 0,
          y: -48,
          w: 176,
          size: TypeSize.small,
          color: Look.paper,
          align: 'center',
        }),
      },
    ),
  },
  { frame: 'card', w: 208, h: 288, gap: 4, pad: 12 },
);
