import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, redDot, view } from '#ui/layout/pieces';
import { RebateTag } from './RebateTag';

export const GiftRowH = bind(
  CBaseView,
  {
    giftBox: column(
      { grow: true, align: 'start', gap: 4, pad: [0, 0, 0, 8] },
      {
        // The name may end with how much has been reached, so it gets the whole width.
        nameTF: label('', { w: 376, fill: true, align: 'left', size: TypeSize.large }),
        rewardStrip: view(() => RewardStrip, { fill: true }),
      },
    ),
    buyBox: column(
      { w: 168, gap: 8 },
      {
        limitTF: label('', { w: 168, size: TypeSize.small, color: Look.fadedInk }),
        buyBtn: button(
          ' ',
          { w: 168, h: 72, size: TypeSize.normal, main: true },
          {
            costView: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }),
            redImg: redDot(),
          },
        ),
      },
    ),
    rebateTag: view(() => RebateTag, { wright: 192, wtop: 12 }),
    soldOutImg: image('', { wright: 56, wcenterY: 0, w: 92, h: 96, angle: 12 }),
  },
  { flow: 'row', frame: 'card', gap: 8, w: 560, h: 160 },
);
