import type {
  ArenaBattleResult,
  ArenaCommands,
  ArenaInfo,
  ArenaMirror,
  ArenaRecord,
} from '#features/crossArena/records';
import { rowsOfSeason } from '#features/crossArena/rowsOfSeason';
import { RankType } from '#features/ranking/RankType';
import type { Id } from '#framework/requests/Commands';
import { Schedule } from '#framework/time/Schedule';
import { ArenaModuleIdx as Idx } from '#net/protocol/ArenaModuleIdx';
import { CrossArenaAchieveConfigLO } from '#tables/arena/CrossArenaAchieveConfigLO';
import { CrossArenaGlobalSettingLO as Setting } from '#tables/arena/CrossArenaGlobalSettingLO';
import { CrossArenaRankRewardSettingLO } from '#tables/arena/CrossArenaRankRewardSettingLO';
import type { CastMember } from '../cast/CastMember';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { Ladder, type LadderRecord, REVENGE, stepOfPast } from '../ranking/ladder';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { ARENA_TRY } from '../tables/arena/arena';
import clientData from './clientData';
import { mailUnclaimed } from './mail';

const ladder = new Ladder({
  rankType: RankType.CROSS_ARENA,
  battleType: 'CROSS_ARENA',
  top: 3000,
  start: 750,
  stakes: 30,
});

const MIRRORS = 5;
const WIN_REWARDS = '3_1_60,0_0_6000';
const LOSS_REWARDS = '3_1_20';
/** How long somebody who was beaten thinks of revenge. */
const GRUDGE_MS = 3 * MINUTE_MS;

type Counts = Pick<
  ArenaInfo,
  'attackTimes' | 'weekAttackTimes' | 'dailyAttackTimes' | 'historyTimes' | 'winTimes' | 'historyWinTimes'
>;

interface Arena extends Counts {
  season: number;
  mirrors: ArenaMirror[];
  achieveTimes: number[];
  /** Records whose defeat has been answered. */
  avenged: Set<Id>;
  /** Ends the battle that the client fights now. */
  finish: ReturnType<Ladder['begin']>['finish'] | undefined;
}

const portrait = ({ id, name, icon, iconOutLine }: CastMember) => ({
  id,
  name,
  photoId: icon,
  photoFrameId: iconOutLine,
});

const dealt = (player: Player): ArenaMirror[] =>
  ladder.opponents(player, MIRRORS).map(({ member, score }) => ({ ...portrait(member), score, fight: member.fight }));

const sent = ({ id: uniqueId, rival, gain, isWin, time, reportAddress }: LadderRecord): ArenaRecord => ({
  ...portrait(rival),
  uniqueId,
  addScore: gain,
  win: isWin,
  time,
  reportId: reportAddress,
});

function infoOf(state: Arena, player: Player): ArenaInfo {
  const { season, mirrors, achieveTimes, avenged: _avenged, finish: _finish, ...counts } = state;
  const records = ladder.records(player);
  return {
    ...counts,
    season,
    endTime: Schedule.next(Setting.SEASON_END_CRON, player.world.now()),
    oldScore: ladder.scoreOf(player),
    changeScore: 0,
    rank: ladder.rankOf(player),
    mirrorPlayerVos: mirrors,
    achieveTimes,
    attackRecord: records.filter(({ isAttack }) => isAttack).map(sent),
    defendRecord: records.filter(({ isAttack }) => !isAttack).map(sent),
  };
}

function begin(state: Arena, rivalId: Id, player: Player) {
  const costItemResults = player.take(Setting.ATTACK_POINT_COST);
  const { battleInitInfo, finish } = ladder.begin(player, rivalId);
  state.finish = finish;
  return { battleInitInfo, costItemResults };
}

/** Counts a battle, and deals new opponents after it. */
function noted(state: Arena, record: LadderRecord, player: Player): ArenaBattleResult {
  for (const count of ['attackTimes', 'weekAttackTimes', 'dailyAttackTimes', 'historyTimes'] as const) state[count]++;
  if (record.isWin) {
    state.winTimes++;
    state.historyWinTimes++;
    player.world.at(record.time + GRUDGE_MS, () => attacked(player, record.rival));
  }
  player.tell('ARENA_FIGHT');
  state.mirrors = dealt(player);
  return { score: record.gain, arenaMirrorVos: state.mirrors, record: sent(record), rank: ladder.rankOf(player) };
}

function attacked(player: Player, rival: CastMember): void {
  const record = sent(ladder.attack(rival.id, player, false, REVENGE));
  player.push(Idx.MODULE, Idx.PUSH_BE_ATTACK_LOST, { record, curScore: ladder.scoreOf(player) });
}

function payPlaces(player: Player, season: number, when: string, column: 'dayRewardId' | 'rewardId'): void {
  const rows = rowsOfSeason(CrossArenaRankRewardSettingLO.getAll(), season, (row) => row.season);
  mailPlaceReward(player, {
    type: RankType.CROSS_ARENA,
    rows: rows.map((row) => ({ rank: row.rank, rewards: row[column] })),
    title: '英雄擂名次奖励',
    greeting: `${when}英雄擂，少侠名列`,
  });
}

/** The achievements for the week's challenges that the player has reached and not taken. */
function achievementsDue({ season, attackTimes, achieveTimes }: Arena) {
  return rowsOfSeason(CrossArenaAchieveConfigLO.getAll(), season, ({ reason }) => reason).filter(
    ({ challengeTimes }) => challengeTimes <= attackTimes && !achieveTimes.includes(challengeTimes),
  );
}

export default feature<Arena, ArenaCommands>({
  module: Idx.MODULE,
  state: () => ({
    season: 1,
    mirrors: [],
    attackTimes: 0,
    weekAttackTimes: 0,
    dailyAttackTimes: 0,
    historyTimes: 0,
    winTimes: 0,
    historyWinTimes: 0,
    achieveTimes: [],
    avenged: new Set(),
    finish: undefined,
  }),
  loginData: () => undefined,
  stages: {
    veteran(state, player) {
      ladder.setScore(player, 1500);
      const now = player.world.now();
      const step = stepOfPast(Schedule.previous(Setting.SEASON_START_CRON, now), now, 4, 5 * HOUR_MS);
      for (const [index, { member }] of ladder.opponents(player, 4).entries()) {
        const record =
          index % 2 ? ladder.attack(member.id, player, index > 1) : ladder.remember(member.id, player, true);
        record.time -= (4 - index) * step;
      }
      state.attackTimes = state.weekAttackTimes = state.historyTimes = 9;
      state.winTimes = state.historyWinTimes = 6;
      player.tell('ARENA_FIGHT', state.historyTimes);
      player.take(`4_${ARENA_TRY}_7`);
      player.stateOf(clientData).clientData['CHECK_LOG_RED_KEY'] = 'true';
    },
  },
  newDay(state, player) {
    const isNewWeek =
      Schedule.previous(Setting.SEASON_START_CRON, player.world.now()) > player.world.now() - DAY_MS / 2;
    state.dailyAttackTimes = 0;
    if (state.attackTimes > 0) payPlaces(player, state.season, '昨日', 'dayRewardId');
    if (!isNewWeek) return;
    if (state.attackTimes > 0) payPlaces(player, state.season, '上周', 'rewardId');
    mailUnclaimed(player, '英雄擂挑战奖励', achievementsDue(state));
    ladder.newSeason(player);
    Object.assign(state, { attackTimes: 0, weekAttackTimes: 0, winTimes: 0, achieveTimes: [] });
    state.season++;
    state.mirrors = [];
  },
  battles: {
    CROSS_ARENA(state, { isWin, upload }, player) {
      const { finish } = state;
      if (!finish) return {};
      state.finish = undefined;
      const arenaBattleResult = noted(state, finish(isWin, upload), player);
      return { arenaBattleResult, rewardResults: player.give(isWin ? WIN_REWARDS : LOSS_REWARDS) };
    },
  },
  answers: {
    [Idx.GET_INFO](state, _args, player) {
      if (state.mirrors.length === 0) state.mirrors = dealt(player);
      return infoOf(state, player);
    },
    [Idx.REFRESH_MIRROR](state, _args, player) {
      const costItemResults = player.take(Setting.BUY_REFRESH_TIME_COST);
      state.mirrors = dealt(player);
      return { arenaMirrorVos: state.mirrors, costItemResults };
    },
    [Idx.ATTACK_MIRROR](state, { mirrorId }, player) {
      const mirror = state.mirrors.find(({ id }) => id === mirrorId) ?? refuse('对手已经离去，请换一批');
      return begin(state, mirror.id, player);
    },
    [Idx.REVENGE](state, { targetId }, player) {
      const record = ladder.records(player).find(({ id }) => id === targetId) ?? refuse(ErrorCode.NOT_FOUND);
      if (state.avenged.has(record.id)) refuse('已经复仇过了');
      const begun = begin(state, record.rival.id, player);
      state.avenged.add(record.id);
      return begun;
    },
    [Idx.QUICK_BATTLE](state, { times }, player) {
      const costItemResults = player.take(Setting.ATTACK_POINT_COST, times);
      const results = Array.from({ length: times }, () => {
        const { id } = state.mirrors[0] ?? refuse(ErrorCode.NOT_FOUND);
        return noted(state, ladder.fight(player, id).record, player);
      });
      const rewards = results.map(({ record }) => (record?.win ? WIN_REWARDS : LOSS_REWARDS));
      return { arenaBattleResult: results, rewardResults: giveAll(player, rewards), costItemResults };
    },
    [Idx.DRAW_ACHIEVE_REWARD](state, { times }, player) {
      const due = achievementsDue(state).filter(({ challengeTimes }) => times.includes(challengeTimes));
      if (due.length === 0 || due.length < times.length) refuse('暂无可领取的奖励');
      state.achieveTimes.push(...times);
      return due.flatMap(({ rewards }) => player.give(rewards));
    },
  },
});
