import { groupOfDay } from '#features/runeBoss/groupOfDay';
import type { RuneBossCommands, RuneBossInfo } from '#features/runeBoss/records';
import type { Id } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { Schedule } from '#framework/time/Schedule';
import { RuneBossModuleIdx as Idx } from '#net/protocol/RuneBossModuleIdx';
import { RuneDungeonCrossBaseConfigLO } from '#tables/runeBoss/RuneDungeonCrossBaseConfigLO';
import { RuneDungeonCrossDamageConfigLO } from '#tables/runeBoss/RuneDungeonCrossDamageConfigLO';
import { RuneDungeonCrossValueConfigLO as Values } from '#tables/runeBoss/RuneDungeonCrossValueConfigLO';
import { RuneDungeonDailyRankConfigLO } from '#tables/runeBoss/RuneDungeonDailyRankConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { damageOf } from '../battles/damageOf';
import { type Fighter, namedMonster } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { DAY_MS, HOUR_MS } from '../game/WorldClock';
import { defineRanking } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { shareSince } from '../ranking/shareSince';
import { mailUnclaimed, refundAttempts } from './mail';

interface Day extends Required<RuneBossInfo> {
  /** The midnight with which the day began. */
  start: number;
}

/** How long the cast takes to do its best. */
const FIGHT_HOURS = 8;

const openDay = ({ world, serverOpenedAt }: Player) => Math.ceil((world.now() - serverOpenedAt) / DAY_MS);

const newDay = ({ world }: Player): Day => ({
  start: dayStartOf(world.now()),
  dailyAttackBossId: null,
  dailyDamage: 0,
  weeklyDamage: 0,
  dailyBuyTimes: 0,
  dailyAttackTimes: 0,
  damageDraws: [],
});

function checkHours({ world }: Player): void {
  const from = Schedule.previous(Values.START_CORN, world.now());
  if (Schedule.next(Values.SETTLE_CORN, from) <= world.now()) refuse('挑战时间已过无法发起挑战');
}

/** Takes one challenge of the day. */
function begin(day: Day, bossId: Id, player: Player): Fighter {
  checkHours(player);
  const boss = RuneDungeonCrossBaseConfigLO.get(bossId) ?? refuse(ErrorCode.NOT_FOUND);
  if (day.dailyAttackTimes >= Values.DAILY_FREE_TIMES + day.dailyBuyTimes) refuse('今日次数已用完');
  day.dailyAttackBossId = boss.id;
  day.dailyAttackTimes++;
  player.tell('RUNE_BOSS_ATTACK');
  return namedMonster(boss.monsterId, boss.name);
}

/** The chests that the damage has opened and nobody has taken. */
function chestsDue(day: Day, player: Player) {
  const group = groupOfDay(RuneDungeonCrossDamageConfigLO.getAll(), openDay(player));
  return RuneDungeonCrossDamageConfigLO.getMulti(['day'], [group]).filter(
    ({ id, damage }) => damage <= day.weeklyDamage && !day.damageDraws.includes(id),
  );
}

function credit(day: Day, damage: number): number {
  day.dailyDamage = Math.max(day.dailyDamage, damage);
  day.weeklyDamage += damage;
  return damage;
}

const runeBoss = feature<Day, RuneBossCommands>({
  module: Idx.MODULE,
  state: newDay,
  loginData: ({ start: _start, ...info }) => info,
  stages: {
    veteran(day) {
      Object.assign(day, { dailyAttackBossId: '1', dailyAttackTimes: 1 });
      credit(day, 1_180_000);
    },
    /** Both bosses of today can still be chosen. */
    runeBossChoice(day, player) {
      Object.assign(day, newDay(player));
    },
  },
  newDay(day, player) {
    const { dailyAttackBossId: bossId } = day;
    if (bossId) {
      const group = groupOfDay(RuneDungeonDailyRankConfigLO.getAll(), openDay(player));
      mailPlaceReward(player, {
        type: 'RUNE_DUNGEON_DAILY',
        rows: RuneDungeonDailyRankConfigLO.getMulti(['day', 'bossId'], [group, `${bossId}`]),
        title: '符阵首领放榜',
        greeting: '昨日破阵，少侠伤害名列',
      });
    }
    mailUnclaimed(player, '符阵宝箱', chestsDue(day, player));
    const { dailyBuyTimes: bought, dailyAttackTimes } = day;
    const left = Values.DAILY_FREE_TIMES + bought - dailyAttackTimes;
    refundAttempts(player, '符阵首领', { bought, left }, () => Values.BUY_CHALLENGE_ITEM_COST);
    Object.assign(day, newDay(player));
  },
  answers: {
    [Idx.ATTACK](day, { bossId }, player) {
      const defender = begin(day, bossId, player);
      const battle = { type: 'RUNE_DUNGEON_CROSS', attacker: playerFighter(player), defender };
      return { battleSettleVo: { battleInitInfo: battleInitInfo(player.world, battle) } };
    },
    [Idx.SWAP](day, { bossId }, player) {
      if (day.dailyAttackTimes === 0) refuse('当前未挑战过，不可扫荡');
      begin(day, bossId, player);
      return { damage: credit(day, day.dailyDamage) };
    },
    [Idx.BUY_CHALLENGE_ITEM](day, { amount }, player) {
      checkHours(player);
      if (day.dailyBuyTimes + amount > Values.BUY_CHALLENGE_ITEM_TIMES_LIMIT) refuse('今日购买达到上限');
      const costs = player.take(Values.BUY_CHALLENGE_ITEM_COST, amount);
      day.dailyBuyTimes += amount;
      return costs;
    },
    [Idx.ONE_KEY_DRAW_DAMAGE_REWARD](day, _args, player) {
      const due = chestsDue(day, player);
      if (due.length === 0) refuse('没有可领取的奖励');
      const ids = due.map(({ id }) => id);
      day.damageDraws.push(...ids);
      player.tellReached('RUNE_BOSS_REWARD', 1);
      const rewards = due.map((row) => row.rewards);
      return { rewardResult: giveAll(player, rewards), ids };
    },
  },
  battles: {
    RUNE_DUNGEON_CROSS(day, { upload }) {
      const damage = damageOf(upload.attackerUploadVo);
      // A battle of yesterday counts for nothing today.
      return day.dailyAttackTimes > 0 ? credit(day, damage) : damage;
    },
  },
});

defineRanking('RUNE_DUNGEON_DAILY', {
  // Counted from the beginning of the player's day: its places are paid when the next day has begun.
  top: (_sub, player) =>
    2_400_000 * shareSince(player.stateOf(runeBoss).start, player.world.now(), FIGHT_HOURS * HOUR_MS),
  own: (player) => player.stateOf(runeBoss).dailyDamage,
});

export default runeBoss;
