import { RankType } from '#features/ranking/RankType';
import type { SeasonTimes, SeekOpponent, SeekRecord, SeekWayCommands } from '#features/seekWay/records';
import { clamp } from '#framework/core/numbers';
import { SeekWayModuleIdx as Idx } from '#net/protocol/SeekWayModuleIdx';
import { SeekWayAttackConfigLO } from '#tables/seekWay/SeekWayAttackConfigLO';
import { SeekWayRankConfigLO } from '#tables/seekWay/SeekWayRankConfigLO';
import { SeekWayRefreshConfigLO } from '#tables/seekWay/SeekWayRefreshConfigLO';
import { SeekWayScoreRewardConfigLO } from '#tables/seekWay/SeekWayScoreRewardConfigLO';
import { SeekWayValueConfigLO as Value } from '#tables/seekWay/SeekWayValueConfigLO';
import { isOpenFor } from '../functions/isOpenFor';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { Ladder, type LadderRecord, REVENGE, type Rival } from '../ranking/ladder';
import { GROUP_OF_REALM, GROUPS, SEEK_POINTS } from '../tables/seekWay/season';
import {
  endOf,
  nextSeason,
  rivalsOf,
  type Season,
  seasonOf,
  seekGroupOf,
  startFor,
  timesOf,
} from '../tournament/season';
import { beginKingBattle, kingEvents, takePlaceReward } from './kingBattle';
import { mailUnclaimed, refundAttempts } from './mail';
import { baseVoOf } from './player';

const OPPONENTS = 3;
const SERVERS = [1, 2, 3];
const WIN_REWARDS = `3_${SEEK_POINTS}_20,0_0_8000`;
const LOSS_REWARDS = `3_${SEEK_POINTS}_5`;
const START_SCORE = 1000;
/** How long somebody who was beaten thinks of revenge. */
const GRUDGE_MS = 4 * MINUTE_MS;

interface Attempts {
  dailyAttackTimes: number;
  dailyBuyAttackTimes: number;
  dailyRefreshTimes: number;
  dailyBuyRefreshTimes: number;
  weekAttackTimes: number;
}

interface SeekWay extends Attempts {
  /** The number of the latest plan: events that were planned before a season was moved are void. */
  plan: number;
  opponents: Rival[];
  scoreRewards: number[];
  drawRankReward: boolean;
}

const NO_ATTEMPTS = { dailyAttackTimes: 0, dailyBuyAttackTimes: 0, dailyRefreshTimes: 0, dailyBuyRefreshTimes: 0 };

const ladder = new Ladder({
  rankType: RankType.SEEK_WAY,
  battleType: 'SEEK_WAY',
  top: 2900,
  start: START_SCORE,
  // Beating a better player wins more.
  stakes: (own, rival) => clamp(30 + Math.round((rival - own) / 20), 10, 50),
  subOf: seekGroupOf,
  subKeys: () => GROUPS.map((_, index) => index + 1),
  rivals: (player, sub) => rivalsOf(player, Number(sub)),
});

function sentOpponent(player: Player, { member, score }: Rival): SeekOpponent {
  const { id, name, fight, role } = member;
  const [leader] = member.fighter().units;
  const model = Number(leader.unitModelInfo?.model ?? 0);
  return {
    id,
    name,
    fight,
    obtainScore: ladder.stakesOf(ladder.scoreOf(player), score),
    lineupshow: { unitModelInfoMap: { 1: { unitType: 'PLAYER', model } }, playerInfo: { roleId: role } },
  };
}

function sentRecord(player: Player, record: LadderRecord): SeekRecord {
  const { isAttack, isWin, score, rivalScore, gain, time, reportAddress: reportId } = record;
  const own = { ...baseVoOf(player), before: score, change: gain };
  const rival = { ...record.rival.baseVo, before: rivalScore, change: -gain };
  const [attacker, defender] = isAttack ? [own, rival] : [rival, own];
  return {
    attackId: attacker.id,
    attackName: attacker.name,
    aIcon: attacker.icon,
    aIconOutLine: attacker.iconOutLine,
    attackScore: attacker.before,
    attackChangeScore: attacker.change,
    attackWin: isWin === isAttack,
    defendId: defender.id,
    defendName: defender.name,
    dIcon: defender.icon,
    dIconOutLine: defender.iconOutLine,
    defendScore: defender.before,
    defendChangeScore: defender.change,
    reportId,
    time,
  };
}

function deal(state: SeekWay, player: Player): SeekOpponent[] {
  state.opponents = ladder.opponents(player, OPPONENTS);
  return state.opponents.map((rival) => sentOpponent(player, rival));
}

/** The price of one more challenge of the day after this many bought ones. */
const priceOf = (bought: number) =>
  (SeekWayAttackConfigLO.get(bought + 1) ?? SeekWayAttackConfigLO.getLast())?.costItems;

const isIn = (part: 'attack' | 'decided', player: Player) => {
  const { challengeStartTime, challengeEndTime } = timesOf(seasonOf(player));
  const now = player.world.now();
  return part === 'decided' ? now >= challengeEndTime : now >= challengeStartTime && now < challengeEndTime;
};

const sentTimes = (season: Season): SeasonTimes => ({
  ...timesOf(season),
  serverIds: SERVERS,
  boundary2Group: GROUP_OF_REALM,
});

/** The rewards of the score that the player has earned and not taken. */
const scoresDue = ({ scoreRewards }: SeekWay, player: Player) =>
  SeekWayScoreRewardConfigLO.getMulti(['group'], [seekGroupOf(player)]).filter(
    ({ id, score }) => score < ladder.scoreOf(player) && !scoreRewards.includes(id),
  );

/** Gives the reward for the final score, once, when the challenges are over. */
function takeRankReward(state: SeekWay, player: Player): Things {
  const band = SeekWayRankConfigLO.getAll().find(({ id }) => id <= ladder.scoreOf(player));
  if (state.drawRankReward || !band || !isIn('decided', player)) return undefined;
  state.drawRankReward = true;
  return band.rewards;
}

/** The scores' bar goes with the last challenge, the rest with the season: what nobody has taken then comes by mail. */
function payUnclaimed(state: SeekWay, player: Player): void {
  if (!isOpenFor('SEEK_WAY', player) || !isIn('decided', player)) return;
  const due = scoresDue(state, player);
  state.scoreRewards.push(...due.map(({ id }) => id));
  mailUnclaimed(player, '问道积分奖励', due);
  if (endOf(seasonOf(player)) > player.world.now()) return;
  const forPlaces = [{ rewards: takeRankReward(state, player) }, { rewards: takePlaceReward(player) }];
  mailUnclaimed(player, '问道赛季奖励', forPlaces);
}

/** Waits for what the season does next. */
function goOn(player: Player): void {
  const state = player.stateOf(seekWay);
  const plan = ++state.plan;
  const now = player.world.now();
  const season = seasonOf(player);
  const next = nextSeason(season);
  payUnclaimed(state, player);
  const events: { time: number; run?(): void }[] = [
    { time: timesOf(season).challengeEndTime },
    ...kingEvents(player),
    { time: endOf(season) },
    { time: next.startTime, run: () => beginSeason(player, next) },
  ];
  const event = events.find(({ time }) => time > now);
  if (!event) return;
  player.world.at(event.time, () => {
    if (state.plan !== plan) return;
    event.run?.();
    goOn(player);
  });
}

function beginSeason(player: Player, season: Season): void {
  const state = player.stateOf(seekWay);
  ladder.newSeason(player);
  Object.assign(seasonOf(player), { formerGroup: seasonOf(player).group, group: undefined, ...season });
  Object.assign(state, { ...NO_ATTEMPTS, opponents: [], scoreRewards: [], drawRankReward: false });
  player.push(Idx.MODULE, Idx.PUSH_ACTIVITY_START, sentTimes(season));
}

/** For testers: the next season begins at once. */
export function startSeason(player: Player): void {
  beginSeason(player, { number: seasonOf(player).number + 1, startTime: player.world.now() });
  goOn(player);
}

/** For testers: a part of the season runs now, a phase of the king battle too. */
export function moveSeason(player: Player, part: string): void {
  const season = seasonOf(player);
  season.startTime = startFor(part, 0, player.world.now());
  player.push(Idx.MODULE, Idx.PUSH_ACTIVITY_START, sentTimes(season));
  if (timesOf(season).endTime <= player.world.now()) beginKingBattle(player);
  goOn(player);
}

/** A stage that begins in a part of the season. */
const inPart =
  (part: string, minutes = 0, number = 2) =>
  (_state: SeekWay, player: Player): void => {
    Object.assign(seasonOf(player), { number, startTime: startFor(part, minutes, player.world.now()) });
  };

const seekWay = feature<SeekWay, SeekWayCommands>({
  module: Idx.MODULE,
  state(player) {
    // Planned only now, as the player's other stages may still move the season.
    player.world.at(player.world.now(), () => goOn(player));
    return {
      ...NO_ATTEMPTS,
      weekAttackTimes: 0,
      plan: 0,
      opponents: [],
      scoreRewards: [],
      drawRankReward: false,
    };
  },
  loginData: (_state, player) => ({ activityInfo: sentTimes(seasonOf(player)) }),
  stages: {
    veteran(state, player) {
      ladder.setScore(player, 1340);
      for (const [index, { member }] of ladder.opponents(player, 6).entries()) {
        const record =
          index % 3 === 2 ? ladder.attack(member.id, player, index > 3) : ladder.remember(member.id, player, index < 4);
        record.time -= (6 - index) * 7 * HOUR_MS;
      }
      state.weekAttackTimes = 8;
      state.dailyAttackTimes = 2;
      state.scoreRewards = SeekWayScoreRewardConfigLO.getMulti(['group'], [seekGroupOf(player)])
        .slice(0, 2)
        .map(({ id }) => id);
    },
    /** The first season, before its challenges: these begin in two minutes. */
    seekWayPreview(state, player) {
      inPart('ATTACK', -2, 1)(state, player);
      ladder.forget(player);
      state.scoreRewards = [];
    },
    seekWayTired(state) {
      state.dailyAttackTimes = Value.DAILY_FREE_CHALLENGE_TIMES;
    },
    /** The scores still count for two minutes. */
    seekWayLastFights: inPart('RANK', -2),
    seekWayRank: inPart('RANK', 60),
    seekWayOver: inPart('CLEAR', 60),
    kingBattleStart: inPart('PREPARE', -1),
    kingBattleBets: inPart('PREPARE_END', 1),
    kingBattleFirst: inPart('KING_BATTLE_256', 7),
    kingBattleMiddle: inPart('KING_BATTLE_1', 2),
    kingBattleFinal: inPart('KING_BATTLE_5', 2),
    kingBattleEnd: inPart('STOP', 60),
  },
  fiveOClock(state, player) {
    const { dailyBuyAttackTimes: bought, dailyAttackTimes } = state;
    const left = Value.DAILY_FREE_CHALLENGE_TIMES + bought - dailyAttackTimes;
    refundAttempts(player, '问道', { bought, left }, priceOf);
    Object.assign(state, NO_ATTEMPTS);
    if (new Date(player.world.now()).getDay() === 1) state.weekAttackTimes = 0;
  },
  answers: {
    [Idx.GET_MODULE_INFO](state, _args, player) {
      const { plan: _plan, opponents, ...info } = state;
      const isOpen = isIn('attack', player);
      if (isOpen && opponents.length === 0) deal(state, player);
      const records = ladder.recordsOfWeek(player).slice(0, Value.BATTLE_RECORD_LIMIT);
      const sent = (ofAttacks: boolean) =>
        records.filter(({ isAttack }) => isAttack === ofAttacks).map((record) => sentRecord(player, record));
      return {
        ...info,
        score: ladder.scoreOf(player),
        group: seekGroupOf(player),
        attackRecord: sent(true),
        defendRecord: sent(false),
        mirrorPlayerVos: isOpen ? state.opponents.map((rival) => sentOpponent(player, rival)) : [],
      };
    },
    [Idx.REFRESH_OPPONENT](state, _args, player) {
      if (state.dailyRefreshTimes >= Value.DAILY_REFRESH_TIMES + state.dailyBuyRefreshTimes)
        refuse('已达到最大刷新次数');
      state.dailyRefreshTimes++;
      return { seekWayOpponentInfoVos: deal(state, player) };
    },
    [Idx.ATTACK_MIRROR](state, { opponentId }, player) {
      if (!isIn('attack', player)) refuse('挑战阶段已经结束');
      const left = Value.DAILY_FREE_CHALLENGE_TIMES + state.dailyBuyAttackTimes - state.dailyAttackTimes;
      if (left <= 0) refuse('挑战次数不足');
      const rival =
        state.opponents.find(({ member }) => member.id === `${opponentId}`) ?? refuse('对手已经离去，请换一批');
      const { report, record } = ladder.fight(player, rival.member.id);
      state.dailyAttackTimes++;
      state.weekAttackTimes++;
      player.tell('SEEK_WAY_FIGHT');
      if (record.isWin) {
        player.world.at(record.time + GRUDGE_MS, () => {
          if (!isIn('attack', player)) return;
          const attack = sentRecord(player, ladder.attack(rival.member.id, player, false, REVENGE));
          player.push(Idx.MODULE, Idx.PUSH_BE_ATTACK_RECORD, attack);
        });
      }
      return {
        arenaBattleResult: {
          score: record.gain,
          defendScore: -record.gain,
          record: sentRecord(player, record),
          seekWayOpponentInfoVos: deal(state, player),
        },
        battleReport: report,
        rewardResults: player.give(record.isWin ? WIN_REWARDS : LOSS_REWARDS),
      };
    },
    [Idx.DRAW_SCORE_REWARD](state, { scoreRewardId }, player) {
      const row = scoresDue(state, player).find(({ id }) => id === scoreRewardId) ?? refuse('暂无可领取的奖励');
      state.scoreRewards.push(scoreRewardId);
      return player.give(row.rewards);
    },
    [Idx.BUY_ATTACK_TIMES](state, { times }, player) {
      if (!isIn('attack', player)) refuse('挑战阶段已经结束');
      if (state.dailyBuyAttackTimes + times > Value.MAX_BUY_ATTACK_TIMES) refuse('已达到最大购买次数');
      const costItemResults = player.take(priceOf(state.dailyBuyAttackTimes), times);
      state.dailyBuyAttackTimes += times;
      return { costItemResults };
    },
    [Idx.BUY_CHALLENGE_TIMES](state, { times }, player) {
      if (!isIn('attack', player)) refuse('挑战阶段已经结束');
      if (state.dailyBuyRefreshTimes + times > Value.MAX_BUY_REFRESH_TIMES) refuse('已达到最大刷新次数');
      const price = SeekWayRefreshConfigLO.get(state.dailyBuyRefreshTimes + 1) ?? SeekWayRefreshConfigLO.getLast();
      const costItemResults = player.take(price?.costItems, times);
      state.dailyBuyRefreshTimes += times;
      return { costItemResults };
    },
    [Idx.DRAW_RANK_REWARD](state, _args, player) {
      return player.give(takeRankReward(state, player) ?? refuse('暂无可领取的奖励'));
    },
  },
});

export default seekWay;
