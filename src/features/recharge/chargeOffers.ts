import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { OrderModule } from '#features/payment/OrderModule';
import { priceText } from '#features/payment/price';
import type { RewardSO } from '#model/reward/RewardSO';
import { ChargeBaseConfigLO } from '#tables/shop/ChargeBaseConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { ChargeTabType } from './ChargeTabType';
import { type ChargeTab, sellerOf } from './chargeTabs';

export interface ChargeOffer {
  picture: string;
  reward: RewardSO | undefined;
  price: string;
  /** What its first purchase brings on top; empty once it has been bought. */
  bonus: string;
  /** The animation that adorns the dearest. */
  glow: 'loop' | 'loop2' | undefined;
  buy(): void;
}

const LAST_PICTURE = 8;
const GOLD_BONUS = '首充送元宝';

function glowOf(tier: number, lowest: number): ChargeOffer['glow'] {
  if (tier < lowest) return undefined;
  return tier === lowest ? 'loop' : 'loop2';
}

export function chargeOffers(tab: ChargeTab): ChargeOffer[] {
  return tab.packageIcon ? packageOffers(tab) : rechargeOffers(tab.type);
}

function rechargeOffers(type: ChargeTabType): ChargeOffer[] {
  const bonus = type === ChargeTabType.DIAMOND ? '首充双倍' : GOLD_BONUS;
  return ChargeBaseConfigLO.getMulti(['type'], [type]).map(({ id, chargeGoodsId, icon, reward, sort }) => {
    const isPriced = ChargeGoodsLO.has(chargeGoodsId);
    return {
      picture: icon,
      reward: isPriced ? reward?.item1st : undefined,
      price: priceText(chargeGoodsId),
      bonus: isPriced && OrderModule.ins.getIsFirstRecord(id) ? bonus : '',
      glow: glowOf(sort, 6),
      buy: () => OrderModule.ins.createOrder(id, chargeGoodsId, 1),
    };
  });
}

function packageOffers(tab: ChargeTab): ChargeOffer[] {
  const parser = sellerOf(tab);
  if (!parser) return [];
  return parser.newServiceGiftLos().map(({ id, name, rewards, chargeId }, index) => ({
    picture: `${tab.packageIcon}${Math.min(index + 1, LAST_PICTURE)}`,
    reward: rewards?.item1st,
    price: name,
    bonus: parser.totalBuyTimes(id) === 0 ? GOLD_BONUS : '',
    glow: glowOf(chargeId, 12),
    buy: () => ActivityNetCmd.ins.order(parser.activityId, id, 1, chargeId),
  }));
}
