import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, countdown, image, label, title, view } from '#ui/layout/pieces';

const TEXT = { x: -176, w: 200, align: 'left' } as const;
const SMALL = { ...TEXT, w: 256, size: TypeSize.small, color: Look.fadedInk };
/** Both spend at once, so a thumb must not slip from one to the other, nor from the star to them. */
const ACTION = { x: 200, w: 216, h: 72 };

const price = () => view(() => CostItemComp, { x: 36, y: 0, scale: 0.9 }, { isPriceOnly: true });
const verb = (text: string, color: string) => label(text, { x: -60, y: 0, color });

export const AuctionShopItemH = bind(
  CBaseView,
  {
    rewardCell: view(() => RewardCell, { x: -244, y: 0 }),
    nameTF: label('', { ...TEXT, y: 44, size: TypeSize.large }),
    leaderTF: label('', { ...SMALL, y: -4 }),
    timeTF: countdown('$1后结束', { ...SMALL, y: -40, color: Look.jade }),
    attentionBtn: box({ x: 44, y: 44, w: 72, h: 72 }, { starImg: image('', { x: 0, y: 0, w: 44, h: 44 }) }),
    bidBox: box(
      { ...ACTION, y: 44 },
      {
        bidBtn: button(
          '',
          { ...ACTION, x: 0, y: 0, main: true },
          { bidTF: verb('竞价', Look.paper), bidCost: price() },
        ),
        ownBox: box({ x: 0, y: 0 }, { ownTF: verb('领先', Look.jade), ownCost: price() }),
      },
    ),
    buyOutBtn: button('', { ...ACTION, y: -44 }, { buyOutTF: verb('买断', Look.ink), buyOutCost: price() }),
    resultTF: title('', { x: 228, y: 0, w: 144, angle: 8 }),
    buyerHead: view(() => PlayerHead, { x: 116, y: -16, scale: 0.64 }),
  },
  { frame: 'card', w: 640, h: 176 },
);
