import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import type { ConvoyCart } from './ConvoyCart';
import { GuardModule } from './GuardModule';
import { GuardNetCmd } from './GuardNetCmd';
import { GuardInterceptView } from './road/GuardInterceptView';

const ROAD = 'GuardMainView/进入';
const SURE = 'NoRemindConfirmWin/sureBtn';

/** A cart that may be anywhere on the map. */
const openCart = (isWanted: (cart: ConvoyCart) => boolean) => () => {
  const id = GuardModule.ins.carts.all.find(isWanted)?.id ?? 0;
  GuardNetCmd.ins.viewGoodsInfo(id, () => GuardInterceptView.openUI(id));
};

export const hints: Hints = {
  journeys: [
    journey('GUARD', ROAD, 'GuardEnterScene/押运', 'GuardStartConvoyWin/refreshBtn'),
    journey('GUARD', ROAD, 'GuardEnterScene/押运', 'GuardStartConvoyWin/startBtn', SURE),
    journey('GUARD convoyUnderWay', ROAD, 'GuardEnterScene/护送', 'GuardPostRewardWin/护送'),
    journey('GUARD convoyUnderWay', ROAD, 'GuardEnterScene/护送', 'GuardPostRewardWin/召集'),
    journey('GUARD convoyEscort', ROAD, 'GuardEnterScene/protectBtn', 'GuardBodyguardBuyView/buyBtn', SURE),
    journey('GUARD convoyEscort', ROAD, 'GuardEnterScene/protectBtn', '保险', 'GuardInsuranceBuyView/buyBtn', SURE),
    journey('GUARD', ROAD, 'GuardEnterScene/rewBox', 'GuardGoodsRecordWin/一键领取'),
    journey(
      'GUARD',
      ROAD,
      openCart(({ info }) => info.monsterSize > 0),
      'GuardBodyguardItem#1/进攻',
    ),
    journey(
      'GUARD',
      ROAD,
      openCart(({ info }) => info.monsterSize + info.playerGuardSize === 0),
      'GuardInterceptView/攻击镖车',
    ),
  ],
  windows: {
    GuardGoodsLogWin: journey('GUARD', ROAD, 'GuardEnterScene/rewBox', 'GuardGoodsRecordItem#1/详情'),
    GuardPostRewardWin: journey('GUARD convoyUnderWay', ROAD, 'GuardEnterScene/护送'),
    GuardPurchaseWin: journey('GUARD convoyEscort', ROAD, 'GuardEnterScene/protectBtn'),
  },
  holdings() {
    const { info, residueGuardTimes, quality } = GuardModule.ins;
    return {
      convoys: [
        info?.score,
        info?.playerAchieveIds,
        info?.corpsAchieveIds,
        info?.drawGoodsId,
        residueGuardTimes,
        quality,
      ],
    };
  },
  dots: {
    // The red point says that the player can pay for an attack, on any of the carts.
    GuardEnterScene: Array.from({ length: 12 }, (_, index) => `GuardCartItem#${index + 1}`),
    GuardInterceptView: ['GuardBodyguardItem#1/进攻', '攻击镖车'],
  },
  moving: ['GuardCartItem', 'GuardSkillPostView'],
};
