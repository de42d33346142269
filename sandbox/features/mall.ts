import { findRecord } from '#features/mall/goodsRecords';
import type { GoodsRecord, Mall, MallCommands, MallRecord } from '#features/mall/records';
import { Schedule } from '#framework/time/Schedule';
import { MallModuleIdx as Idx } from '#net/protocol/MallModuleIdx';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { TimeSettingLO } from '#tables/shop/TimeSettingLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { HOUR_MS } from '../game/WorldClock';

interface Stall extends MallRecord {
  records: Record<string, GoodsRecord>;
  refCount: number;
  freeTimes: number;
}

type Stalls = Record<string, Stall>;

const OFFERS = 6;
/** The time between two free refreshes, and between two that a mall makes by itself. */
const INTERVAL_MS = 2 * HOUR_MS;

export default feature<Stalls, MallCommands>({
  module: Idx.MODULE,
  state: () => ({}),
  loginData: (stalls) => Object.fromEntries(Object.entries(stalls).map(([mallId, buyLog]) => [mallId, { buyLog }])),
  stages: {
    veteran: (_stalls, player) => void player.give('3_1_3600,3_3_2400'),
  },
  newDay(stalls, player) {
    const now = player.world.now();
    for (const stall of Object.values(stalls)) {
      stall.refCount = 0;
      for (const [key, { goods }] of Object.entries(stall.records)) {
        const periodStart = Schedule.previous(GoodsSettingLO.get(goods)?.refCorn, now);
        if (new Date(periodStart).toDateString() === new Date(now).toDateString()) delete stall.records[key];
      }
    }
  },
  answers: {
    [Idx.COMMAND_GET_LOG]: (stalls, { mallId }, player) => ({ buyLog: stallOf(stalls, mallId, player) }),
    [Idx.COMMAND_BUY_ITEM](stalls, { id, amount }, player) {
      const goods = GoodsSettingLO.get(id);
      if (!goods || amount < 1) return refuse(ErrorCode.NOT_FOUND);
      const stall = stallOf(stalls, goods.mallId, player);
      const found = findRecord(stall, id);
      if (!found && stall.showOrder) refuse('商品已经下架');
      const record = found ?? { count: 0, goods: id };
      if (goods.limit > 0 && record.count + amount > goods.limit) refuse('购买达到上限');
      const { costs, rewards } = player.trade(goods.costs, goods.rewards, amount);
      record.count += amount;
      if (!found) stall.records[id] = record;
      player.tell('MALL_BUY', amount);
      return { costs, rewards, totalBuy: record.count };
    },
    [Idx.COMMAND_REFRESH](stalls, { mallId }, player) {
      const mall = MallSettingLO.get(mallId) ?? refuse(ErrorCode.NOT_FOUND);
      const setting = TimeSettingLO.get(mall.refreshTimeId) ?? refuse(ErrorCode.NOT_FOUND);
      const stall = stallOf(stalls, mallId, player);
      const isFree = stall.freeTimes > 0;
      const costs = isFree ? [] : player.take(setting.segCosts);
      if (isFree) stall.freeTimes--;
      else stall.refCount++;
      restock(stall, mall);
      return { costs, mallRecord: stallOf(stalls, mallId, player) };
    },
  },
});

/** The player's stall in a mall, as it is now. Goods that a feature sells by itself need no row of `MallSettingLO`. */
function stallOf(stalls: Stalls, mallId: string, player: Player): Stall {
  const mall = MallSettingLO.get(mallId);
  const setting = mall && TimeSettingLO.get(mall.refreshTimeId);
  const stall = stalls[mallId] ?? { records: {}, refCount: 0, freeTimes: setting?.freeTimes ?? 0 };
  stalls[mallId] = stall;
  if (mall && !stall.showOrder) restock(stall, mall);
  if (!mall || !setting || setting.type === 'NO_AUTO_REF') return stall;

  const now = player.world.now();
  // Either free refreshes come back one by one, or the goods change by themselves.
  const regains = setting.type === 'PLA_INTERVAL';
  for (; stall.reset && stall.reset <= now; stall.reset += INTERVAL_MS) {
    if (regains) stall.freeTimes = Math.min(setting.freeTimes, stall.freeTimes + 1);
    else restock(stall, mall);
  }
  stall.reset = regains && stall.freeTimes >= setting.freeTimes ? null : (stall.reset ?? now + INTERVAL_MS);
  return stall;
}

/** A refreshing mall goes round its goods, so that every refresh shows others. */
function restock(stall: Stall, mall: Mall): void {
  if (mall.type !== 'RANDOM') return;
  const all = GoodsSettingLO.getMulti(['mallId'], [mall.id]);
  const last = Object.values(stall.records).at(-1);
  const first = all.findIndex(({ id }) => `${last?.goods}`.startsWith(`${id}#`)) + 1;
  const offers = [...all.slice(first), ...all.slice(0, first)].slice(0, OFFERS);
  stall.records = Object.fromEntries(
    offers.map(({ id }, slot) => [`slot${slot}`, { count: 0, goods: `${id}#${slot}` }]),
  );
  stall.showOrder = Object.keys(stall.records);
}
