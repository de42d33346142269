import { SEASON_STATES, type SeasonStateName } from '#features/groupArena/GroupArenaState';
import { promotionOf } from '#features/groupArena/promotion';
import type {
  GroupArenaCommands,
  LeagueInfo,
  LeagueOpponent,
  LeagueRecord,
  LeagueSeason,
} from '#features/groupArena/records';
import { RankType } from '#features/ranking/RankType';
import { Schedule } from '#framework/time/Schedule';
import { GroupArenaModuleIdx as Idx } from '#net/protocol/GroupArenaModuleIdx';
import { GroupArenaLevelConfigLO } from '#tables/groupArena/GroupArenaLevelConfigLO';
import { GroupArenaLevelDailyRewardConfigLO } from '#tables/groupArena/GroupArenaLevelDailyRewardConfigLO';
import { GroupArenaLevelSettlementRewardConfigLO } from '#tables/groupArena/GroupArenaLevelSettlementRewardConfigLO';
import { GroupArenaMatchRuleConfigLO } from '#tables/groupArena/GroupArenaMatchRuleConfigLO';
import { GroupArenaTaskConfigLO } from '#tables/groupArena/GroupArenaTaskConfigLO';
import { GroupArenaValueConfigLO as Value } from '#tables/groupArena/GroupArenaValueConfigLO';
import type { CastMember } from '../cast/CastMember';
import { CAST, FELLOWS } from '../cast/cast';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { defineRanking, standingsOf } from '../ranking/boards';
import { Ladder, type LadderRecord, REVENGE, type Rival } from '../ranking/ladder';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { LEAGUE_CARD, LEVELS } from '../tables/groupArena/league';
import { amountOf, fillUp } from './item';
import { mailUnclaimed, sendMail } from './mail';
import { baseVoOf } from './player';
import { drawTasks, startTasks, taskInfos } from './task';

const TASKS = 'GROUP_ARENA';
const SEASON_START = '0 0 0 ? * 1';
const WORSHIP_REWARDS = '0_1_50,3_1_50';
const CARDS_A_DAY = 5;
const OPPONENTS = 3;
/** When the day's places are paid. */
const PAY_HOUR = 23;
/** How many further players fill a group beside the cast. */
const FELLOWS_A_GROUP = 24;
/** How long somebody who was beaten thinks of revenge. */
const GRUDGE_MS = 4 * MINUTE_MS;

/** Hours from Monday's beginning to the end of each state. */
const ENDS: Readonly<Record<SeasonStateName, number>> = {
  QUALIFICATION: 1,
  GROUP: 2,
  ARENA: 7 * 24 - 3,
  SETTLEMENT: 6 * 24 + PAY_HOUR,
  STOP: 7 * 24,
};
const STATES = Object.keys(SEASON_STATES) as SeasonStateName[];

interface League {
  level: number;
  /** By how many levels the next season moves the player. */
  promotion: -1 | 0 | 1;
  number: number;
  start: number;
  /** The number of the latest plan: events that were planned before a season was moved are void. */
  plan: number;
  opponents: Rival[];
  refresh: number;
  worship: number;
  challengeTimes: number;
  /** The cards of the day have been given. */
  hasCards: boolean;
  /** Those of them that are left: bought ones are used last. */
  freeCards: number;
}

/** The players of a level: each has a group of its own. */
function groupOf(level: number): CastMember[] {
  const cast = CAST.filter((_, place) => place % LEVELS.length === LEVELS.length - level);
  const fellows = FELLOWS.slice((level - 1) * FELLOWS_A_GROUP, level * FELLOWS_A_GROUP);
  return [...cast, ...fellows].sort((a, b) => b.level - a.level);
}

const ladder: Ladder = new Ladder({
  rankType: RankType.GROUP_ARENA,
  battleType: 'GROUP_ARENA',
  top: 900,
  start: 0,
  stakes: 0,
  subOf: (player) => player.stateOf(groupArena).level,
  subKeys: () => LEVELS,
  rivals: (_player, sub) => groupOf(Number(sub) || 1),
  // A player who is beaten at home loses half of what the attacker wins.
  rivalGain: ({ isAttack, gain }) => (isAttack ? -Math.ceil(gain / 2) : -2 * gain),
});

/** The ranking of the players of the highest level. */
defineRanking(RankType.GROUP_ARENA_SUPREME, {
  standings: (player) => standingsOf(player, RankType.GROUP_ARENA, LEVELS.length),
});

const endOf = ({ start }: League, state: SeasonStateName) => start + ENDS[state] * HOUR_MS;

function seasonOf(league: League, player: Player): LeagueSeason {
  const now = player.world.now();
  return {
    state: STATES.find((state) => now < endOf(league, state)) ?? 'STOP',
    season: league.number,
    qualificationEndTime: endOf(league, 'QUALIFICATION'),
    groupEndTime: endOf(league, 'GROUP'),
    arenaEndTime: endOf(league, 'ARENA'),
    settlementEndTime: endOf(league, 'SETTLEMENT'),
    stopEndTime: endOf(league, 'STOP'),
  };
}

const isFighting = (league: League, player: Player) => seasonOf(league, player).state === 'ARENA';

function deal(league: League, player: Player): LeagueOpponent[] {
  league.opponents = ladder.opponents(player, OPPONENTS);
  return sentOpponents(league);
}

function sentOpponents({ opponents }: League): LeagueOpponent[] {
  return opponents.map(({ member }, index) => {
    const { id, name, fight } = member;
    return { id: index + 1, mirror: { id, name, fight, mirrorFighter: member.fighter() } };
  });
}

function drawnBoxes(player: Player): number[] {
  return Object.values(taskInfos(player, TASKS)).flatMap(({ taskId, draw }) => (draw ? Number(taskId) : []));
}

function infoOf(league: League, player: Player): LeagueInfo {
  const { level, refresh, worship, challengeTimes } = league;
  if (league.opponents.length === 0 && isFighting(league, player)) deal(league, player);
  return {
    level,
    integral: ladder.scoreOf(player),
    challengeTimes,
    weekAttackTimes: challengeTimes,
    worship,
    refresh,
    join: true,
    drawTasks: drawnBoxes(player),
    opponents: Object.fromEntries(sentOpponents(league).map((opponent) => [opponent.id, opponent])),
    globalVo: seasonOf(league, player),
  };
}

function sentRecord(
  player: Player,
  { isAttack, isWin, rival, gain, rivalGain, reportAddress }: LadderRecord,
): LeagueRecord {
  const own = baseVoOf(player);
  const [attack, defend] = isAttack ? [own, rival.baseVo] : [rival.baseVo, own];
  const [attackIntegral, defendIntegral] = isAttack ? [gain, rivalGain] : [rivalGain, gain];
  const result = isWin === isAttack ? 'ATTACK' : 'DEFEND';
  return { attack, defend, result, attackIntegral, defendIntegral, battleReportUrl: reportAddress };
}

/** The day's cards, as soon as the player takes part. */
function giveCards(league: League, player: Player): void {
  if (league.hasCards) return;
  league.hasCards = true;
  const owned = amountOf(player, LEAGUE_CARD);
  fillUp(player, LEAGUE_CARD, owned - Math.min(owned, league.freeCards) + CARDS_A_DAY);
  league.freeCards = CARDS_A_DAY;
}

/** Waits for the end of the state that runs now. */
function goOn(league: League, player: Player): void {
  const plan = ++league.plan;
  const { state } = seasonOf(league, player);
  player.world.at(endOf(league, state), () => {
    if (league.plan !== plan) return;
    if (state === 'ARENA') league.opponents = [];
    if (state === 'SETTLEMENT') settle(league, player);
    if (state === 'STOP') beginSeason(league, player);
    goOn(league, player);
    player.push(Idx.MODULE, Idx.PUSH_GROUP_ARENA_STATE_CHANGE, null);
  });
}

/** Pays what the place in the level has earned, for players who have fought this week. */
function payDay(league: League, player: Player): void {
  if (league.challengeTimes === 0) return;
  mailPlaceReward(player, {
    type: RankType.GROUP_ARENA,
    sub: league.level,
    rows: GroupArenaLevelDailyRewardConfigLO.getMulti(['level'], [league.level]),
    title: '群英会每日奖励',
    greeting: '今日群英会，少侠名列',
  });
}

/** Pays the last day and the level, and decides in which one the player goes on. */
function settle(league: League, player: Player): void {
  const { level, challengeTimes } = league;
  if (challengeTimes === 0) return;
  payDay(league, player);
  const row = GroupArenaLevelSettlementRewardConfigLO.getAll().find((each) => each.level === level);
  sendMail(player, {
    title: '群英会赛季奖励',
    content: '本周群英会落幕，酒还温着。少侠的彩头，随信奉上。',
    rewards: row?.rewards,
  });
  const { entries, own } = standingsOf(player, RankType.GROUP_ARENA, level);
  const way = promotionOf(own?.rank ?? 0, entries.length, GroupArenaLevelConfigLO.get(level));
  if (way) league.promotion = way === 'up' ? 1 : -1;
}

function beginSeason(league: League, player: Player): void {
  if (league.promotion) player.push(Idx.MODULE, Idx.PUSH_PROMOTION_OR_DOWN, null);
  league.level += league.promotion;
  league.promotion = 0;
  mailUnclaimed(player, '群英会宝箱', boxesDue(player));
  ladder.newSeason(player);
  Object.assign(league, { number: league.number + 1, start: endOf(league, 'STOP'), worship: 0, challengeTimes: 0 });
  startTasks(player, TASKS, boxTasks());
}

const boxTasks = () => GroupArenaTaskConfigLO.getAll().map(({ id, taskEventId }) => ({ id, eventId: taskEventId }));

/** The boxes of the week that the player has earned and not opened. */
function boxesDue(player: Player) {
  const boxes = taskInfos(player, TASKS);
  return GroupArenaTaskConfigLO.getAll().filter(({ id }) => boxes[id]?.finish && !boxes[id].draw);
}

/** One of the group attacks the player and takes points. */
export function attackInLeague(player: Player, rivalId?: string, lost = REVENGE.lost): void {
  const league = player.stateOf(groupArena);
  const rival = rivalId ?? ladder.opponents(player, 1)[0]?.member.id;
  if (!rival || !isFighting(league, player)) return;
  const record = ladder.attack(rival, player, false, { won: 0, lost });
  player.push(Idx.MODULE, Idx.PUSH_CHALLENGE_RECORD, sentRecord(player, record));
}

/** A stage in which that state ends in two minutes. */
const nearEndOf =
  (state: SeasonStateName) =>
  (league: League, player: Player): void => {
    league.start = player.world.now() + 2 * MINUTE_MS - ENDS[state] * HOUR_MS;
  };

const groupArena = feature<League, GroupArenaCommands>({
  module: Idx.MODULE,
  state(player) {
    const league: League = {
      level: 1,
      promotion: 0,
      number: 1,
      start: Schedule.previous(SEASON_START, player.world.now()),
      plan: 0,
      opponents: [],
      refresh: 0,
      worship: 0,
      challengeTimes: 0,
      hasCards: false,
      freeCards: 0,
    };
    startTasks(player, TASKS, boxTasks());
    // Planned only now, as the player's other stages may still move the season.
    player.world.at(player.world.now(), () => goOn(league, player));
    // The season's last day is paid when it is settled.
    player.world.daily(PAY_HOUR, () => isFighting(league, player) && payDay(league, player));
    return league;
  },
  loginData: () => undefined,
  stages: {
    veteran(league, player) {
      league.level = 3;
      ladder.setScore(player, 480);
      for (const [index, { member }] of ladder.opponents(player, 5).entries()) {
        if (index % 3 === 2) ladder.attack(member.id, player, index > 3, REVENGE);
        else ladder.remember(member.id, player, index < 4, true, { won: 20, lost: 0 });
      }
      league.challengeTimes = 7;
      player.tell(TASKS, league.challengeTimes);
      player.give(`2_${LEAGUE_CARD}_2`);
      Object.assign(league, { hasCards: true, freeCards: 2 });
    },
    leagueQualification: nearEndOf('QUALIFICATION'),
    leagueGrouping: nearEndOf('GROUP'),
    leagueLastFights: nearEndOf('ARENA'),
    leagueSettlement: nearEndOf('SETTLEMENT'),
    leagueStop: nearEndOf('STOP'),
    leagueFirst(_league, player) {
      ladder.setScore(player, 1000);
    },
    /** The next challenge unlocks skipping. */
    leagueNearSkip(league) {
      league.challengeTimes = Value.GROUP_ARENA_IGNORE_TIMES - 1;
    },
  },
  newDay(league) {
    league.refresh = 0;
    league.hasCards = false;
  },
  answers: {
    [Idx.GET_INFO](league, _args, player) {
      giveCards(league, player);
      return infoOf(league, player);
    },
    [Idx.MATCH_OPPONENTS](league, _args, player) {
      if (!isFighting(league, player)) refuse('现在不可更换对手');
      if (league.refresh >= Value.TOTAL_REFRESH) refuse('今日刷新次数已达上限');
      const costItemResults = league.refresh < Value.FREE_REFRESH ? [] : player.take(Value.REFRESH_COSTS);
      league.refresh++;
      return { opponentVos: deal(league, player), costItemResults };
    },
    [Idx.CHALLENGE](league, { opponentId }, player) {
      if (!isFighting(league, player)) refuse('对战阶段已经结束');
      const slot = league.opponents.findIndex(({ member }) => member.id === `${opponentId}`);
      const rival = league.opponents[slot] ?? refuse('对手已经离去，请换一批');
      const costItemResults = player.take(Value.CHALLENGE_COSTS);
      const { winIntegral: won = 0, loseIntegral: lost = 0 } = GroupArenaMatchRuleConfigLO.get(slot + 1) ?? {};
      const { report, record } = ladder.fight(player, rival.member.id, { won, lost: 0 });
      league.challengeTimes++;
      league.freeCards = Math.max(0, league.freeCards - 1);
      player.tell(TASKS);
      if (record.isWin) {
        // The weakest opponent on offer takes back less, or beating them would bring nobody on.
        const revenge = Math.max(REVENGE.lost, lost);
        player.world.at(record.time + GRUDGE_MS, () => attackInLeague(player, rival.member.id, revenge));
      }
      return { battleReport: report, newOpponentVos: deal(league, player), costItemResults };
    },
    [Idx.GET_RECORDS]: (_league, _args, player) => ladder.records(player).map((record) => sentRecord(player, record)),
    [Idx.DRAW_TASK_REWARD](_league, _args, player) {
      const due = boxesDue(player);
      const ids = due.map(({ id }) => id);
      drawTasks(player, TASKS, ids);
      return due.flatMap(({ rewards }) => player.give(rewards));
    },
    [Idx.WORSHIP](league, _args, player) {
      if (league.worship >= Value.WORSHIP_LIMIT) refuse('本周已膜拜过');
      league.worship++;
      return player.give(WORSHIP_REWARDS);
    },
  },
});

export default groupArena;
