import type { FurnaceCommands, SmeltLog, SmeltRecord } from '#features/homestead/furnace/records';
import { FurnaceModuleIdx as Idx } from '#net/protocol/FurnaceModuleIdx';
import { RewardTypeCode } from '#tables/core/RewardTypeCode';
import { ElixirConfigLO } from '#tables/home/ElixirConfigLO';
import { ElixirInstallationConfigLO } from '#tables/home/ElixirInstallationConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { spendHourglasses } from '../game/hourglasses';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, items, merged } from '../game/records';
import { MINUTE_MS } from '../game/WorldClock';
import { staffBonusOf } from '../homestead/estate';
import { FURNACE } from '../tables/home/buildings';
import installation from './installation';

interface Furnace {
  elixiSmeltInfo: SmeltRecord | null;
  activeElixirIds: number[];
  records: SmeltLog[];
}

const rowOf = (id: number) => ElixirConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
const houseOf = (player: Player) =>
  player.stateOf(installation).buildings.find(({ baseId }) => baseId === FURNACE) ?? refuse('丹房尚未建成');

function batchMsOf({ elixirId, installationLv }: Pick<SmeltRecord, 'elixirId' | 'installationLv'>): number {
  const saved = ElixirInstallationConfigLO.get(installationLv)?.shortenMinutes ?? 0;
  return rowOf(elixirId).smeltMinutes * MINUTE_MS * (1 - saved);
}

/** The batches as they stand now. */
function settled({ elixiSmeltInfo: smelt }: Furnace, player: Player): SmeltRecord {
  if (!smelt) return refuse('炉中无丹');
  const batchMs = batchMsOf(smelt);
  const left = Math.max(0, Math.ceil((smelt.finishTime - player.world.now()) / batchMs));
  smelt.finishAmount = smelt.amount - Math.min(smelt.amount, left);
  smelt.singleEndTime = smelt.finishTime - Math.max(0, left - 1) * batchMs;
  return smelt;
}

function light(player: Player, elixirId: number, amount: number, installationLv: number): SmeltRecord {
  const smelt = { elixirId, amount, finishAmount: 0, collectAmount: 0, installationLv };
  const [now, batchMs] = [player.world.now(), batchMsOf(smelt)];
  return { ...smelt, finishTime: now + amount * batchMs, singleEndTime: now + batchMs };
}

/** What this many batches have yielded: the recipe's amounts in turn, and more with companions at work. */
function elixirsOf({ elixirId, collectAmount }: SmeltRecord, batches: number, player: Player): Amount[] {
  const { produceReward, amount = [1] } = rowOf(elixirId);
  const yields = Array.from({ length: batches }, (_, at) => amount[(collectAmount + at) % amount.length] ?? 1);
  const sum = yields.reduce((total, each) => total + each, 0);
  return sum > 0 ? amountsOf(produceReward, Math.round(sum * (1 + staffBonusOf(player, houseOf(player))))) : [];
}

function note({ records }: Furnace, { elixirId }: SmeltRecord, time: number, things: readonly Amount[]): SmeltLog {
  const rewardStr = things.map(({ type, code, amount }) => `${RewardTypeCode[type as never]}_${code}_${amount}`).join();
  const log = { elixirId, time, rewardStr };
  records.push(log);
  return log;
}

export default feature<Furnace, FurnaceCommands>({
  module: Idx.MODULE,
  state: () => ({ elixiSmeltInfo: null, activeElixirIds: [], records: [] }),
  stages: {
    veteran(furnace, player) {
      furnace.activeElixirIds = [1, 2, 4];
      const smelt = light(player, 4, 5, 8);
      const agoMs = 2.4 * batchMsOf(smelt);
      furnace.elixiSmeltInfo = { ...smelt, finishTime: smelt.finishTime - agoMs };
      settled(furnace, player);
      const now = player.world.now();
      note(furnace, { ...smelt, elixirId: 1 }, now - 26 * 60 * MINUTE_MS, [items(1001, 12)]);
      note(furnace, { ...smelt, elixirId: 2 }, now - 3 * 60 * MINUTE_MS, [items(1002, 6)]);
    },
    coldFurnace(furnace) {
      furnace.elixiSmeltInfo = null;
    },
  },
  answers: {
    [Idx.ACTIVE](furnace, { elixirId }, player) {
      if (furnace.activeElixirIds.includes(elixirId)) refuse('丹方已经激活');
      const costs = player.take(rowOf(elixirId).activeCosts);
      furnace.activeElixirIds.push(elixirId);
      return { costs };
    },
    [Idx.SMELT](furnace, { elixirId, amount }, player) {
      if (furnace.elixiSmeltInfo || amount < 1) refuse('炉中还有丹药');
      const costs = player.take(rowOf(elixirId).costItems, amount);
      furnace.elixiSmeltInfo = light(player, elixirId, amount, houseOf(player).level);
      return { elixiSmeltInfo: furnace.elixiSmeltInfo, costs };
    },
    [Idx.COLLECT](furnace, _args, player) {
      const smelt = settled(furnace, player);
      const batches = smelt.finishAmount - smelt.collectAmount;
      if (batches === 0) refuse('还没有炼成');
      const things = elixirsOf(smelt, batches, player);
      smelt.collectAmount = smelt.finishAmount;
      player.tell('SMELT', batches);
      if (smelt.collectAmount === smelt.amount) furnace.elixiSmeltInfo = null;
      return { rewardResults: player.give(things), record: note(furnace, smelt, player.world.now(), things) };
    },
    [Idx.CANCEL](furnace, _args, player) {
      const smelt = settled(furnace, player);
      const batches = smelt.finishAmount - smelt.collectAmount;
      const elixirs = elixirsOf(smelt, batches, player);
      const materials = amountsOf(rowOf(smelt.elixirId).costItems, smelt.amount - smelt.finishAmount);
      furnace.elixiSmeltInfo = null;
      if (batches > 0) player.tell('SMELT', batches);
      const record = elixirs.length > 0 ? note(furnace, smelt, player.world.now(), elixirs) : null;
      return { rewardResults: player.give(merged([...elixirs, ...materials])), record };
    },
    [Idx.USE_ITEM_TO_SPEED_UP](furnace, { itemBaseId, num }, player) {
      const smelt = settled(furnace, player);
      const { costs, minutes } = spendHourglasses(player, itemBaseId, num, smelt.finishTime);
      smelt.finishTime -= minutes * MINUTE_MS;
      return { elixiSmeltInfo: settled(furnace, player), costs };
    },
    [Idx.USE_GOLD_TO_SPEED_UP](furnace, { amount }, player) {
      const smelt = settled(furnace, player);
      const costs = player.take('0_1_1', amount);
      smelt.finishTime -= amount * MINUTE_MS;
      return { elixiSmeltInfo: settled(furnace, player), costs };
    },
    [Idx.GET_MODULE_INFO]: (furnace) => furnace,
  },
});
