import { BattleResult } from '#battle/sim/data/BattleResult';
import { RankType } from '#features/ranking/RankType';
import type { AbattoirCommands, AbattoirOpponent, AbattoirRecord } from '#features/slaughterhouse/records';
import { needOfStage } from '#features/slaughterhouse/stages';
import type { Id } from '#framework/requests/Commands';
import { Schedule } from '#framework/time/Schedule';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { AbattoirModuleIdx as Idx } from '#net/protocol/AbattoirModuleIdx';
import { AbattoirDailyRankRewardConfigLO } from '#tables/slaughterhouse/AbattoirDailyRankRewardConfigLO';
import { AbattoirRankStageRewardConfigLO } from '#tables/slaughterhouse/AbattoirRankStageRewardConfigLO';
import { AbattoirSeasonRankRewardConfigLO } from '#tables/slaughterhouse/AbattoirSeasonRankRewardConfigLO';
import { AbattoirTaskConfigLO } from '#tables/slaughterhouse/AbattoirTaskConfigLO';
import { AbattoirValueConfigLO as Value } from '#tables/slaughterhouse/AbattoirValueConfigLO';
import type { CastMember } from '../cast/CastMember';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { Ladder, type LadderRecord, type Rival, stepOfPast } from '../ranking/ladder';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { ABATTOIR_TRY } from '../tables/slaughterhouse/slaughterhouse';
import { mailUnclaimed } from './mail';
import { baseVoOf } from './player';
import { drawTasks, finishTasks, startTasks, taskInfos } from './task';

/** The ladder's scores only say who stands before whom. */
const ladder = new Ladder({
  rankType: RankType.ABATTOIR,
  battleType: 'ABATTOIR',
  top: 100_000,
  start: 0,
  stakes: 0,
  swaps: true,
});

const TASKS = 'ABATTOIR';
const SEASON = '0 0 0 ? * 1';
const WIN_REWARDS = '3_1_60,0_0_8000';
const SWEEP_REWARDS = '3_1_30,0_0_5000';
/** How long somebody who was beaten thinks of revenge. */
const GRUDGE_MS = 4 * MINUTE_MS;

interface Slaughterhouse {
  /** The best of the season; 0 before the first. */
  historyRank: number;
  dailyRefreshTimes: number;
  weekAttackTimes: number;
  rankStages: number[];
  opponents: Id[];
}

const NEW_SEASON = () => ({ historyRank: 0, weekAttackTimes: 0, rankStages: [], opponents: [] });

const opponentsFor = (player: Player) => ladder.around(player, Value.OPPONENT_SIZE).map(({ member }) => member.id);

function deal(state: Slaughterhouse, player: Player): void {
  state.opponents = opponentsFor(player);
}

/** The opponents on offer with their present places: somebody may have changed places since they were dealt. */
function offered(state: Slaughterhouse, player: Player): Rival[] {
  if (state.opponents.length === 0) deal(state, player);
  return ladder.rivals(player).filter(({ member }) => state.opponents.includes(member.id));
}

const sentOpponents = (state: Slaughterhouse, player: Player): AbattoirOpponent[] =>
  offered(state, player).map(({ rank, member }) => ({
    rank,
    id: member.id,
    fighterShowVo: { playerInfo: member.baseVo },
  }));

function sentRecord(self: PlayerBaseVo, { isAttack, isWin, rival, ...record }: LadderRecord): AbattoirRecord {
  const own = { player: { ...self, score: record.fight ?? self.score }, rank: record.rank };
  const other = { player: rival.baseVo, rank: record.rivalRank };
  const [attack, defend] = isAttack ? [own, other] : [other, own];
  return {
    attack: attack.player,
    defend: defend.player,
    attackRank: attack.rank,
    defendRank: defend.rank,
    result: (isWin === isAttack ? BattleResult.ATTACK : BattleResult.DEFEND).name,
    battleReportUrl: record.reportAddress,
  };
}

function noteBest(state: Slaughterhouse, player: Player): void {
  const rank = ladder.rankOf(player);
  if (rank) state.historyRank = Math.min(state.historyRank || rank, rank);
}

/** Somebody comes back for a place above their own, and gets it from whoever isn't stronger. */
function attacked(state: Slaughterhouse, player: Player, rival: CastMember): void {
  const own = ladder.rankOf(player);
  const { rank = 0 } = ladder.rivals(player).find(({ member }) => member === rival) ?? {};
  // A new season leaves the player without a place.
  if (!own || rank < own) return;
  const { fight } = player;
  ladder.attack(rival.id, player, fight > rival.fight).fight = fight;
  deal(state, player);
  player.push(Idx.MODULE, Idx.PUSH_BE_CHALLENGE, null);
}

function payPlaces(player: Player, when: string, rows: readonly { id: number; rewards?: Things }[]): void {
  mailPlaceReward(player, {
    type: RankType.ABATTOIR,
    rows: rows.map(({ id, rewards }) => ({ rank: id, rewards })),
    title: '修罗场名次奖励',
    greeting: `${when}修罗场，少侠名列`,
  });
}

/** The stages of the season that the player has reached and not been paid for. */
const stagesDue = ({ historyRank, rankStages }: Slaughterhouse) =>
  AbattoirRankStageRewardConfigLO.getAll().filter(
    (row) => historyRank > 0 && -historyRank >= needOfStage(row) && !rankStages.includes(row.id),
  );

function tasksDue(player: Player) {
  const tasks = taskInfos(player, TASKS);
  return AbattoirTaskConfigLO.getAll().filter(({ id }) => tasks[id]?.finish && !tasks[id].draw);
}

export default feature<Slaughterhouse, AbattoirCommands>({
  module: Idx.MODULE,
  state(player) {
    startTasks(player, TASKS, eventsOfTasks());
    return { ...NEW_SEASON(), dailyRefreshTimes: 0 };
  },
  loginData: () => undefined,
  stages: {
    veteran(state, player) {
      const rivals = ladder.rivals(player);
      // The player has come up from the foot, where nobody is stronger; one opponent came back in vain.
      const met = [54, 49, 52, 44, 39, 34, 30, 26, 22].flatMap((place) => rivals[place] ?? []);
      ladder.setScore(player, 1);
      const now = player.world.now();
      const step = stepOfPast(Schedule.previous(SEASON, now), now, met.length, 5 * HOUR_MS);
      for (const [index, { member, score }] of met.entries()) {
        const isAttack = score > ladder.scoreOf(player);
        ladder.remember(member.id, player, true, isAttack).time -= (met.length - index) * step;
      }
      noteBest(state, player);
      Object.assign(state, { weekAttackTimes: 8, dailyRefreshTimes: 2, rankStages: [9999, 51] });
      player.tell('ABATTOIR_FIGHT', 8);
      player.tell('ABATTOIR_SWEEP', 4);
      finishTasks(player, TASKS, [2]);
      player.take(`4_${ABATTOIR_TRY}_7`);
    },
    /** The player has never fought here. */
    slaughterNewcomer(state, player) {
      ladder.forget(player);
      Object.assign(state, NEW_SEASON());
    },
    /** The player is the fourth, with the podium in reach and no attempts left. */
    slaughterTop(state, player) {
      ladder.setScore(player, (ladder.rivals(player)[2]?.score ?? 0) - 1);
      Object.assign(state, { historyRank: 4, opponents: [] });
      player.take(`4_${ABATTOIR_TRY}_8`);
    },
  },
  newDay(state, player) {
    const isNewSeason = Schedule.previous(SEASON, player.world.now()) > player.world.now() - DAY_MS / 2;
    state.dailyRefreshTimes = 0;
    payPlaces(player, '昨日', AbattoirDailyRankRewardConfigLO.getAll());
    if (!isNewSeason) return;
    payPlaces(player, '上季', AbattoirSeasonRankRewardConfigLO.getAll());
    mailUnclaimed(player, '修罗场奖励', [...stagesDue(state), ...tasksDue(player)]);
    ladder.newSeason(player);
    Object.assign(state, NEW_SEASON());
    startTasks(player, TASKS, eventsOfTasks());
    player.push(Idx.MODULE, Idx.PUSH_SEASON_START, null);
  },
  answers: {
    [Idx.GET_MODULE_INFO]({ opponents: _, ...info }, _args, player) {
      const endTime = Schedule.next(SEASON, player.world.now());
      return { ...info, startTime: endTime - 7 * DAY_MS, endTime, tasks: taskInfos(player, TASKS) };
    },
    [Idx.GET_OPPONENT_INFO]: (state, _args, player) => sentOpponents(state, player),
    [Idx.REFRESH_OPPONENT](state, _args, player) {
      if (state.dailyRefreshTimes >= Value.REFRESH_LIMIT) refuse('刷新次数达到上限');
      const opponents = opponentsFor(player);
      // Near the top all who stand around the player are on offer already.
      if (opponents.every((id) => state.opponents.includes(id))) refuse('附近没有别的对手');
      const costItemResults = player.take(Value.REFRESH_COST);
      Object.assign(state, { dailyRefreshTimes: state.dailyRefreshTimes + 1, opponents });
      return { opponentInfos: sentOpponents(state, player), costItemResults };
    },
    [Idx.CHALLENGE_OPPONENT](state, { rank }, player) {
      const { member } =
        offered(state, player).find((each) => each.rank === rank) ?? refuse('对手名次已变，请重新挑战');
      const costItemResults = player.take(Value.CHALLENGE_COST);
      // A player who comes for the first time begins at the foot of the ladder.
      const isFirst = !ladder.rankOf(player);
      if (isFirst) ladder.setScore(player, 1);
      const { report, record } = ladder.fight(player, member.id);
      record.fight = player.fight;
      if (isFirst) record.rank = 0;
      state.weekAttackTimes++;
      player.tell('ABATTOIR_FIGHT');
      if (record.isWin) {
        player.tell('ABATTOIR_WIN');
        player.world.at(record.time + GRUDGE_MS, () => attacked(state, player, member));
        deal(state, player);
      }
      noteBest(state, player);
      return {
        curRank: ladder.rankOf(player),
        battleReport: report,
        rewardResults: record.isWin ? player.give(WIN_REWARDS) : [],
        opponentInfos: sentOpponents(state, player),
        costItemResults,
      };
    },
    [Idx.SWEEP](state, { times }, player) {
      const own = ladder.rankOf(player);
      if (!own || !offered(state, player).some(({ rank }) => rank > own)) refuse('只能速战名次低于自己的对手');
      const costItemResults = player.take(Value.CHALLENGE_COST, times);
      player.tell('ABATTOIR_SWEEP', times);
      return { rewardResults: player.give(SWEEP_REWARDS, times), costItemResults };
    },
    [Idx.VIEW_RECORDS](_state, _args, player) {
      const self = { ...baseVoOf(player) };
      return ladder
        .recordsOfWeek(player)
        .slice(0, Value.MAX_RECORD_SIZE)
        .map((record) => sentRecord(self, record))
        .reverse();
    },
    [Idx.DRAW_STAGE_REWARD](state, { rank: id }, player) {
      const row = stagesDue(state).find((stage) => stage.id === id) ?? refuse('暂无可领取的奖励');
      state.rankStages = [...state.rankStages, id];
      return player.give(row.rewards);
    },
    [Idx.DRAW_TASK_REWARD](_state, { taskId }, player) {
      const row = AbattoirTaskConfigLO.get(taskId) ?? refuse(ErrorCode.NOT_FOUND);
      drawTasks(player, TASKS, [taskId]);
      return player.give(row.rewards);
    },
  },
});

function eventsOfTasks() {
  return AbattoirTaskConfigLO.getAll().map(({ id, taskId }) => ({ id, eventId: taskId }));
}
