import { yuanOf } from '#features/payment/price';
import type { ChargePush, Order, OrderCommands } from '#features/payment/records';
import type { Id } from '#framework/requests/Commands';
import { daysSince } from '#framework/time/midnights';
import { OrderModuleIdx as Idx } from '#net/protocol/OrderModuleIdx';
import { ChargeBaseConfigLO } from '#tables/shop/ChargeBaseConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { RewardResult } from '../game/records';
import { GOLD_OF_YUAN, VOUCHER } from '../tables/shop/prices';

/** Runs once, when the order is paid. Records that it returns go out with the charge push. */
type Delivery = (() => RewardResult[]) | (() => void);

interface Till {
  firstChargeRecords: number[];
  /** Tenths of a yuan. */
  totalChargeMoney: number;
  dailyChargeMoney: number;
  lastSerial: number;
  unpaid: Map<string, { money: number; deliver: Delivery; isOnSale(): boolean }>;
}

const GOLD_TAB = 0;
/** What a veteran has paid, in fen: today, yesterday, and for the monthly card on the day before. */
const VETERAN_PAID = [600, 600, 3000];

const order = feature<Till, OrderCommands>({
  module: Idx.MODULE,
  state: () => ({ firstChargeRecords: [], totalChargeMoney: 0, dailyChargeMoney: 0, lastSerial: 0, unpaid: new Map() }),
  loginData: () => null,
  stages: {
    veteran(till, player) {
      till.totalChargeMoney = paidSince(0, player) / 10;
      till.dailyChargeMoney = paidSince(player.world.now(), player) / 10;
    },
  },
  newDay(till) {
    till.dailyChargeMoney = 0;
  },
  answers: {
    [Idx.GET_CHARGE_RECORD]: ({ firstChargeRecords, totalChargeMoney, dailyChargeMoney }) => ({
      firstChargeRecords,
      totalChargeMoney,
      dailyChargeMoney,
    }),
    [Idx.COMMAND_CREATE_ORDER]({ firstChargeRecords }, { goodsId, amount }, player): Order {
      const row = ChargeBaseConfigLO.get(goodsId) ?? refuse(ErrorCode.NOT_FOUND);
      const count = amount || 1;
      const deliver = () => {
        if (firstChargeRecords.includes(row.id)) return player.give(row.reward, count);
        firstChargeRecords.push(row.id);
        if (row.type === GOLD_TAB) return player.give(row.reward, count + 1);
        return [...player.give(row.reward, count), ...giveFirstBonus(player, row.chargeGoodsId)];
      };
      return placeOrder(player, row.chargeGoodsId, deliver, count);
    },
    [Idx.USE_VOUCHER](till, { orderId }, player) {
      const costs = player.take(`2_${VOUCHER}_${Math.ceil(unpaid(till, orderId).money / 100)}`);
      player.push(Idx.MODULE, Idx.PUSH_CURRENCY_CHANGE, { costs });
      settleOrder(player, orderId);
    },
  },
});
export default order;

/** For the stage `veteran`: what was paid on each day since then, in fen. All that counts charges begins with these. */
export function paymentsSince(time: number, { world }: Player): number[] {
  return VETERAN_PAID.slice(0, daysSince(time, world.now()) + 1);
}

export function paidSince(time: number, player: Player): number {
  return paymentsSince(time, player).reduce((sum, fen) => sum + fen, 0);
}

/**
 * The answer of every paid feature: an order for a row of `ChargeGoodsLO`. Where the goods go with an event, `isOnSale`
 * keeps the player from paying for nothing.
 */
export function placeOrder(
  player: Player,
  chargeGoodsId: number,
  deliver: Delivery,
  count = 1,
  isOnSale = () => true,
): Order {
  const till = player.stateOf(order);
  const money = (ChargeGoodsLO.get(chargeGoodsId) ?? refuse(ErrorCode.NOT_FOUND)).price * count;
  const serial = ++till.lastSerial;
  till.unpaid.set(`${serial}`, { money, deliver, isOnSale });
  return { serial, money };
}

/**
 * Delivers a paid order, and tells all features "CHARGE" with its amount in fen; "MONEY_SPENT" as well, unless it
 * brought vouchers, which are still to be spent.
 */
export function settleOrder(player: Player, serial: Id): void {
  const till = player.stateOf(order);
  const { money, deliver } = unpaid(till, serial);
  till.unpaid.delete(`${serial}`);
  till.totalChargeMoney += money / 10;
  till.dailyChargeMoney += money / 10;
  const delivered = deliver();
  const rewardResults = Array.isArray(delivered) ? delivered : [];
  const push: ChargePush = { rewardResults, money, gameOrderId: `${player.id}_${serial}` };
  player.push(Idx.MODULE, Idx.PUSH_CHARGE, push);
  player.tell('CHARGE', money);
  if (!rewardResults.some(({ code }) => code === VOUCHER)) player.tell('MONEY_SPENT', money);
}

/** The gold on top of a first purchase of vouchers or of a package: as much as the money buys. */
export function giveFirstBonus(player: Player, chargeGoodsId: number): RewardResult[] {
  return player.give(`0_1_${yuanOf(ChargeGoodsLO.get(chargeGoodsId)?.price ?? 0) * GOLD_OF_YUAN}`);
}

function unpaid(till: Till, serial: Id) {
  const order = till.unpaid.get(`${serial}`) ?? refuse('订单不存在或已支付');
  return order.isOnSale() ? order : refuse('活动已结束');
}
