import type { HangCommands, HangVo } from '#battle/modes/hang/records';
import { hostSources } from '#framework/core/hostSources';
import { HangModuleIdx as Idx } from '#net/protocol/HangModuleIdx';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { HangConfigValueLO as Values } from '#tables/hang/HangConfigValueLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { battleInitInfo } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, merged } from '../game/records';
import { MINUTE_MS } from '../game/WorldClock';
import { ANGER_BLOCK, LATE_BLOCK } from '../tables/hang/mainLine';
import { dropGear } from './equip';
import { dropSoul } from './equipment';
import { kindOf } from './item';
import { baseVoOf } from './player';
import { skipTrunkPast } from './task';

interface MainLine extends Omit<HangVo, 'offlineRewards'> {
  /** When the player was last seen fighting. */
  seenAt: number;
}

/** Things that monsters carry, the rare ones last. */
const LOOT = [1001, 1104, 1101, 1104, 1102, 1002, 1103];
/** What the monsters of late blocks carry: it raises souls, moves, equipment, meridians and friendships. */
const LATE_LOOT = [7401, 1921, 1801, 1821, 14001, 1503];
const LATE_LOOT_AMOUNT = 3;
/** What ten minutes away bring besides. Who has come to late blocks no longer uses up the first two things. */
const FINDS = '2_1104_1,2_1102_1';
const LATE_FINDS = '2_1921_1,2_1503_1';
/** Items that are worth some idle time, with the kind of idle reward that they bring. */
const YIELD_TYPES: Record<string, string> = { HANG_EXP: 'EXP', HANG_COIN: 'CURRENCY', HANG_ITEM: 'ITEM' };

const nextBlock = ({ blocksId }: MainLine) =>
  blocksId ? HangBlocksSettingLO.get(HangBlocksSettingLO.get(blocksId)?.nextId ?? 0) : HangBlocksSettingLO.getDefault();

const isLate = ({ blocksId }: MainLine) => blocksId >= LATE_BLOCK;

/** What the last block that was passed yields in that time, with what cards and immortals add to it. */
function yieldOf(state: MainLine, player: Player, minutes: number): Amount[] {
  const block = HangBlocksSettingLO.get(state.blocksId) ?? HangBlocksSettingLO.getDefault();
  const share = 1 + player.privilege('HANG_REWARD');
  const things = [
    ...amountsOf(block?.idleEnemyReward, Math.floor((minutes * 60) / Values.IDLE_SETTLE_TIME)),
    ...amountsOf(isLate(state) ? LATE_FINDS : FINDS, Math.floor(minutes / 10)),
  ];
  return things
    .filter(({ amount }) => amount > 0)
    .map((thing) => ({ ...thing, amount: Math.floor(thing.amount * share) }));
}

/** A client that has slept on an open line was away too: its next login pays for that. */
function noteTimeAway(state: MainLine, player: Player, longestPause = 0): void {
  const now = player.world.now();
  const minutes = Math.floor((now - state.seenAt) / MINUTE_MS);
  if (minutes > longestPause) state.offlineIdleMinute += minutes;
  state.seenAt = now;
}

function offlineYield(state: MainLine, player: Player): Amount[] {
  const longest = Values.MAX_OFFLINE_IDLE_MINUTE + player.privilege('HANG_TIME_ADD');
  return yieldOf(state, player, Math.min(state.offlineIdleMinute, longest));
}

const sweepYield = (state: MainLine, player: Player) => yieldOf(state, player, 60 * Values.SWEEP_REWARD_HOURS);
const voOf = ({ seenAt, ...state }: MainLine, player: Player): HangVo => ({
  ...state,
  offlineRewards: offlineYield({ ...state, seenAt }, player),
});

/** Experience from each monster, coins from most, and now and then a thing. A leader has all of it. */
function dropsOf(state: MainLine, player: Player, elite: boolean): Amount[] {
  const { random } = hostSources;
  const drops = yieldOf(state, player, elite ? 3 : 1).filter(({ type }) => type === 'EXP' || elite || random() < 0.6);
  const loot = isLate(state) ? LATE_LOOT : LOOT;
  const code = loot[Math.floor(random() ** 2 * loot.length)] ?? 0;
  const amount = isLate(state) ? LATE_LOOT_AMOUNT : 1;
  return elite || random() < 0.15 ? [...drops, { type: 'ITEM', code, amount }] : drops;
}

export default feature<MainLine, HangCommands>({
  module: Idx.MODULE,
  state: (player) => ({
    blocksId: 0,
    drawChapterIds: [],
    sweepTimes: 0,
    buySweepTimes: 0,
    offlineIdleMinute: 0,
    seenAt: player.world.now(),
  }),
  loginData(state, player) {
    noteTimeAway(state, player);
    return voOf(state, player);
  },
  stages: {
    veteran(state, player) {
      Object.assign(state, { blocksId: 36, drawChapterIds: [10] });
      player.tellReached('HANG_BLOCK', state.blocksId);
      skipTrunkPast(player, state.blocksId);
    },
    /** After `veteran`: eight bosses wait who are no match for the player. */
    farBehind(state) {
      state.blocksId = 28;
    },
    /** The next boss is the last of the first chapter. */
    chapterEnd(state) {
      Object.assign(state, { blocksId: 9, drawChapterIds: [] });
    },
    away(state) {
      state.offlineIdleMinute = 150;
    },
  },
  newDay(state) {
    state.sweepTimes = state.buySweepTimes = 0;
  },
  battles: {
    HANG(state, { isWin }, player) {
      const block = nextBlock(state);
      if (!isWin || !block) return { rewardResult: [] };
      state.blocksId = block.id;
      player.tellReached('HANG_BLOCK', block.id);
      return { rewardResult: player.give(block.firstReward) };
    },
  },
  answers: {
    [Idx.COOMAND_ATTACK_BOSS](state, _args, player) {
      const { id, fighterSettingId } = nextBlock(state) ?? refuse('已通关全部关卡');
      player.tellReached('HANG_BLOCK_FOUGHT', id);
      const attacker = playerFighter(player);
      const [hero] = attacker.units;
      if (id === ANGER_BLOCK) hero.values = { ...hero.values, ANGER: BattleConfigValueLO.ANGER_SKILL_COST };
      const battle = { type: 'HANG', attacker, defender: monsterFighter(fighterSettingId) };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    [Idx.COMMAND_GET_INFO]: (state, _args, player) => voOf(state, player),
    [Idx.IDLE]: () => null,
    [Idx.SWITCH_CHAPTER]: () => null,
    [Idx.KILL_IDLE_MONSTER](state, { checkParam }, player) {
      noteTimeAway(state, player, Values.MINI_OFFLINE_IDLE_MINUTE);
      player.tell('KILL_MONSTER');
      const gear = dropGear(player, nextBlock(state)?.id ?? state.blocksId);
      return [...player.give(dropsOf(state, player, checkParam.elite)), ...gear, ...dropSoul(player)];
    },
    [Idx.COMMAND_DRAW_CHAPTER](state, { blockId }, player) {
      const block = HangBlocksSettingLO.get(blockId);
      if (!block || blockId > state.blocksId || state.drawChapterIds.includes(blockId)) refuse(ErrorCode.FAILED);
      state.drawChapterIds.push(blockId);
      return player.give(HangChapterSettingLO.get(block.chapter)?.chapterReward);
    },
    [Idx.VIEW_AVG_OFFLINE_IDLE_REWARD]: (state, _args, player) => yieldOf(state, player, 60),
    [Idx.DRAW_OFFLINE_IDLE_REWARD](state, _args, player) {
      const rewardResult = player.give(offlineYield(state, player));
      state.offlineIdleMinute = 0;
      return { rewardResult };
    },
    [Idx.DRAW_AD_IDLE_REWARD]: (state, _args, player) => player.give(yieldOf(state, player, 30)),
    [Idx.DRAW_ITEM_IDLE_REWARD](state, { itemId, amount }, player) {
      const kind = kindOf(player, itemId);
      const { useType, useContent } = ItemConfigLO.get(kind) ?? refuse(ErrorCode.NOT_FOUND);
      // At the last level experience is of no use, so incense brings coins.
      const isForCoins = useType === 'HANG_EXP' && !LevelSettingLO.has(baseVoOf(player).level + 1);
      const wanted = YIELD_TYPES[isForCoins ? 'HANG_COIN' : useType];
      const things = yieldOf(state, player, Number(useContent)).filter(({ type }) => type === (wanted ?? type));
      return player.trade(`2_${kind}_1`, things, amount);
    },
    [Idx.GET_SWEEP_REWARD]: (state, _args, player) => sweepYield(state, player),
    [Idx.BUY_SWEEP_TIMES](state, { times }, player) {
      const prices = amountsOf(Values.BUY_SWEEP_COST);
      const listed = prices.slice(state.buySweepTimes, state.buySweepTimes + times);
      // Beyond the listed prices the last one stays.
      const costs = player.take(merged([...listed, ...amountsOf(prices.slice(-1), times - listed.length)]));
      state.buySweepTimes += times;
      return costs;
    },
    [Idx.DRAW_SWEEP_REWARD](state, _args, player) {
      state.sweepTimes++;
      player.tell('SWEEP');
      return player.give(sweepYield(state, player));
    },
  },
});
