import type { PlantCommands, PlantFarmlandInfo, PlantOrderInfo } from '#features/homestead/plant/records';
import { isSameId } from '#framework/isSameId';
import { PlantModuleIdx as Idx } from '#net/protocol/PlantModuleIdx';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { spendHourglasses } from '../game/hourglasses';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, items } from '../game/records';
import { DAY_MS, MINUTE_MS } from '../game/WorldClock';
import { CROPS, fruits, isFree, seedItemOf } from '../tables/home/crops';
import { placeOrder } from './order';

interface Field {
  fruitMap: Record<number, number>;
  farmlandInfoList: PlantFarmlandInfo[];
  orderInfoList: PlantOrderInfo[];
  privilegeTime: number;
  days: number;
}

const VISITORS = 4;
const MORE_VISITORS = 2;

const record = ({ type, code, amount }: Amount) => ({ type, code, amount });
const cropOf = (seed: number) => CROPS[seed - 1] ?? refuse(ErrorCode.NOT_FOUND);

/** The visitors of a day, from the first or from a later one on. */
function visitorsOf({ days }: Field, count: number, first = 0): PlantOrderInfo[] {
  return Array.from({ length: count }, (_, index) => {
    const at = first + index;
    const quality = ((days + at) % 5) + 1;
    const asked = [fruits(quality, 4 + quality), ...(at % 2 ? [fruits(1, 6)] : [])].join();
    const paid = `0_0_${20_000 * quality},${['2_1701_2', '0_1_30', '2_1102_40'][at % 3]}`;
    const order = { orderId: days * 10 + at + 1, quality };
    return { ...order, costItem: amountsOf(asked).map(record), rewards: amountsOf(paid).map(record) };
  });
}

function soilOf({ farmlandInfoList: soils }: Field, index: number): PlantFarmlandInfo {
  const known = soils.find((soil) => soil.index === index);
  if (known) return known;
  const soil = { index, seed: 0, nextRipeTime: 0, produceTimes: 0 };
  soils.push(soil);
  return soil;
}

function sow(field: Field, index: number, seed: number, ripeTime: number): PlantFarmlandInfo {
  return Object.assign(soilOf(field, index), { seed, nextRipeTime: ripeTime, produceTimes: 0 });
}

function hurry(field: Field, index: number, minutes: number): PlantFarmlandInfo {
  const soil = soilOf(field, index);
  if (!soil.seed) refuse('这里没有作物');
  soil.nextRipeTime -= minutes * MINUTE_MS;
  return soil;
}

const isPrivileged = ({ privilegeTime }: Field, player: Player) => privilegeTime > player.world.now();

export default feature<Field, PlantCommands>({
  module: Idx.MODULE,
  state: () => {
    const field = { fruitMap: {}, farmlandInfoList: [], orderInfoList: [], privilegeTime: 0, days: 1 };
    return { ...field, orderInfoList: visitorsOf(field, VISITORS) };
  },
  stages: {
    veteran(field, player) {
      const now = player.world.now();
      for (const [at, amount] of [64, 38, 21, 9, 3].entries()) player.give(fruits(at + 1, amount));
      player.give([2, 3, 4].map((crop) => items(seedItemOf(crop), 6 - crop)));
      const grown = [1, 1.2, 1, 0.7, 0.45, 0.1];
      for (const [at, share] of grown.entries()) {
        const seed = at + 1;
        sow(field, seed, seed, now + (1 - share) * cropOf(seed).minutes * MINUTE_MS - 1);
      }
    },
  },
  newDay(field, player) {
    field.days++;
    field.orderInfoList = visitorsOf(field, VISITORS + (isPrivileged(field, player) ? MORE_VISITORS : 0));
  },
  holds: {
    PLANT_FRUIT: {
      change({ fruitMap }, code, amount) {
        const left = (fruitMap[code] ?? 0) + amount;
        if (left < 0) return null;
        fruitMap[code] = left;
        return left;
      },
    },
  },
  answers: {
    [Idx.SOW](field, { farmlandIndex2Seed }, player) {
      const sown = Object.entries(farmlandIndex2Seed).map(([index, seed]) => ({ index: Number(index), seed }));
      if (sown.length === 0 || sown.some(({ index }) => soilOf(field, index).seed)) refuse('这里已经种下');
      const costs = player.take(sown.flatMap(({ seed }) => (isFree(seed) ? [] : items(seedItemOf(seed), 1))));
      player.tell('SOW', sown.length);
      const now = player.world.now();
      const plantFarmlandInfos = sown.map(({ index, seed }) =>
        sow(field, index, seed, now + cropOf(seed).minutes * MINUTE_MS),
      );
      return { plantFarmlandInfos, costs };
    },
    [Idx.HARVEST](field, { farmlandIndexs }, player) {
      const soils = farmlandIndexs.map((index) => soilOf(field, index));
      if (soils.some(({ seed, nextRipeTime }) => !seed || nextRipeTime > player.world.now())) refuse('还没有成熟');
      const bonus = isPrivileged(field, player) ? 1 : 0;
      const harvest = soils.flatMap(({ seed }) => amountsOf(fruits(seed, cropOf(seed).yields + bonus)));
      for (const soil of soils) soil.seed = 0;
      player.tell('HARVEST', soils.length);
      return { rewardResults: player.give(harvest) };
    },
    [Idx.REFRESH_ORDER]: ({ orderInfoList }) => orderInfoList,
    [Idx.GET_ORDER_INFO]: ({ orderInfoList }) => orderInfoList,
    [Idx.COMMIT_ORDER]({ orderInfoList }, { orderId }, player) {
      const order = orderInfoList.find((each) => isSameId(each.orderId, orderId)) ?? refuse(ErrorCode.NOT_FOUND);
      if (order.finish) refuse('已经交付');
      const costs = player.take(order.costItem);
      order.finish = true;
      return { rewardResults: player.give(order.rewards), costs };
    },
    [Idx.ORDER_PRIVILEGE]: (field, _args, player) =>
      placeOrder(player, PlantValueConfigLO.PRIVILEGE_CHARGE_ID, () => {
        field.privilegeTime = player.world.now() + PlantValueConfigLO.PRIVILEGE_DAYS * DAY_MS;
        // A player who renews the privilege on its last day has these visitors already.
        if (field.orderInfoList.length === VISITORS)
          field.orderInfoList.push(...visitorsOf(field, MORE_VISITORS, VISITORS));
        player.push(Idx.MODULE, Idx.PushFinishCharge, player.give(PlantValueConfigLO.ACTIVE_PRIVILEGE_REWARDS));
      }),
    [Idx.DECOMPOSITION](_field, { fruit2Amount }, player) {
      const given = Object.entries(fruit2Amount).flatMap(([crop, amount]) => amountsOf(fruits(Number(crop), amount)));
      const pieces = given.reduce((sum, { amount }) => sum + amount, 0);
      return { costs: player.take(given), rewards: player.give(`0_0_${500 * pieces}`) };
    },
    [Idx.SPEED_UP](field, { index, itemBaseId, num }, player) {
      const { costs, minutes } = spendHourglasses(player, itemBaseId, num, soilOf(field, index).nextRipeTime);
      return { plantFarmlandInfoVo: hurry(field, index, minutes), costs };
    },
    [Idx.USE_GOLD_TO_SPEED_UP](field, { index, amount }, player) {
      const costs = player.take('0_1_1', amount);
      return { plantFarmlandInfoVo: hurry(field, index, amount), costs };
    },
  },
});
