import type {
  FightingDay,
  FightingInfo,
  FightingRecord,
  FightingSeason,
  GroupFightingCommands,
  StageChange,
  WorshipEntry,
} from '#features/groupFighting/records';
import { type Stage, stageOf } from '#features/groupFighting/stages';
import { RankType } from '#features/ranking/RankType';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { Schedule } from '#framework/time/Schedule';
import { GroupFightingModuleIdx as Idx } from '#net/protocol/GroupFightingModuleIdx';
import { GroupFightingAttackConfigLO } from '#tables/groupFighting/GroupFightingAttackConfigLO';
import { GroupFightingGloryRankConfigLO } from '#tables/groupFighting/GroupFightingGloryRankConfigLO';
import { GroupFightingStageConfigLO } from '#tables/groupFighting/GroupFightingStageConfigLO';
import { GroupFightingValueConfigLO as Value } from '#tables/groupFighting/GroupFightingValueConfigLO';
import { GroupFightingWinConfigLO } from '#tables/groupFighting/GroupFightingWinConfigLO';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { DAY_MS, HOUR_MS, MINUTE_MS, nextHour } from '../game/WorldClock';
import { defineRanking, standingsOf } from '../ranking/boards';
import { honoursSince } from '../ranking/honours';
import { Ladder, type LadderRecord, REVENGE, stepOfPast } from '../ranking/ladder';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { mailUnclaimed, sendMail } from './mail';
import { baseVoOf } from './player';

const SEASON_START = '0 0 5 ? * 1';
const SEASON_END = '0 0 22 ? * 0';
const WORSHIP_REWARDS = '0_1_20,0_0_10000';
/** How often others worship the best three of a season. */
const WORSHIPPED = [268, 143, 97];
/** How long somebody who was beaten thinks of revenge. */
const GRUDGE_MS = 5 * MINUTE_MS;

const ladder = new Ladder({
  rankType: RankType.GROUP_FIGHTING_GLORY,
  battleType: 'GROUP_FIGHTING',
  top: 2600,
  start: 0,
  stakes: 40,
});

/** A stage for each hundred of the score; the last one has no end. */
function stageAt(score: number): Stage {
  const rows = GroupFightingStageConfigLO.getAll();
  return rows[Math.min(rows.length - 1, Math.floor(score / Value.UP_STAGE_SCORE))] as Stage;
}

defineRanking(RankType.GROUP_FIGHTING, {
  standings(player) {
    const { entries, own } = standingsOf(player, RankType.GROUP_FIGHTING_GLORY);
    const staged = entries.map((entry) => ({ ...entry, value: stageAt(entry.value).id }));
    return { entries: staged, own: own && staged[entries.indexOf(own)] };
  },
});

interface Fighting extends FightingDay {
  season: FightingSeason;
  /** 0 before the first battle. */
  historyStage: number;
  stageRewards: number[];
  worships: Id[];
  opponent: Id | undefined;
  change: StageChange | null;
}

const seasonAt = (now: number): FightingSeason => {
  const endTime = Schedule.next(SEASON_END, now);
  return { startTime: Schedule.previous(SEASON_START, endTime), endTime };
};

const NOTHING_TODAY = () => ({ winTimes: 0, attackTimes: 0, dailyWinDraws: [], dailyAttackDraws: [] });

/** The boxes of the day that are reached and not opened, for victories and for challenges. */
const winsDue = ({ winTimes, dailyWinDraws }: Fighting) =>
  GroupFightingWinConfigLO.getAll().filter(({ id }) => id <= winTimes && !dailyWinDraws.includes(id));
const attacksDue = ({ attackTimes, dailyAttackDraws }: Fighting) =>
  GroupFightingAttackConfigLO.getAll().filter(({ id }) => id <= attackTimes && !dailyAttackDraws.includes(id));

function standing(state: Fighting, player: Player) {
  const score = ladder.scoreOf(player);
  const stage = stageAt(score);
  const integral = score - Value.UP_STAGE_SCORE * (stage.level - 1);
  return { stage: state.historyStage ? stage.id : null, integral };
}

function infoOf(state: Fighting, player: Player): FightingInfo {
  const { season, opponent: _, change: __, ...own } = state;
  return { info: season, player: { ...own, ...standing(state, player) } };
}

function sent(player: Player, record: LadderRecord): FightingRecord {
  const { isAttack, isWin, rival, gain, time, reportAddress, rank, newRank } = record;
  const isAtTop = stageAt(record.score + gain) === GroupFightingStageConfigLO.getLast();
  const [attack, defend] = isAttack ? [baseVoOf(player), rival.baseVo] : [rival.baseVo, baseVoOf(player)];
  return {
    attack,
    defend,
    attackWin: isWin === isAttack,
    changeRank: isAtTop && newRank !== rank ? newRank : -1,
    scoreChange: gain,
    time,
    battleReportUrl: reportAddress,
  };
}

function isInSeason({ season }: Fighting, player: Player): boolean {
  const now = player.world.now();
  return now >= season.startTime && now < season.endTime;
}

/** Somebody attacks the player for a better stage. */
function attacked(state: Fighting, player: Player, rivalId: Id): void {
  if (!isInSeason(state, player)) return;
  const before = stageAt(ladder.scoreOf(player));
  ladder.attack(rivalId, player, false, REVENGE);
  const stage = stageAt(ladder.scoreOf(player));
  if (stage.level < before.level) state.change = { gloryDrown: stage.id };
  player.push(Idx.MODULE, Idx.PUSH_GLORY_DROWN, null);
}

/** Pays the season and announces the next one. */
function endSeason(state: Fighting, player: Player): void {
  if (state.historyStage) {
    const stage = stageAt(ladder.scoreOf(player));
    const paid = GroupFightingStageConfigLO.getAll()
      .filter(({ level, endRewardList }) => level <= stage.level && endRewardList?.list.length)
      .at(-1);
    // The lowest stages earn nothing.
    if (paid) {
      sendMail(player, {
        title: '论剑台赛季奖励',
        content: `本赛季论剑，少侠止步${stage.name}。剑不必急着归鞘，彩头先收下。`,
        rewards: paid.endRewardList,
      });
    }
    mailPlaceReward(player, {
      type: RankType.GROUP_FIGHTING_GLORY,
      rows: GroupFightingGloryRankConfigLO.getAll().map(({ id: rank, rewardList: rewards }) => ({ rank, rewards })),
      title: '论剑台荣耀奖励',
      greeting: '本赛季论剑台，少侠名列',
    });
    state.change = { lastStage: stage.id };
  }
  const half = Math.floor(ladder.scoreOf(player) / 2);
  ladder.newSeason(player);
  ladder.setScore(player, half);
  state.season = seasonAt(player.world.now());
  state.worships = [];
  state.opponent = undefined;
  player.push(Idx.MODULE, Idx.PUSH_ACTIVITY_START, state.season);
  awaitEnd(state, player);
}

function awaitEnd(state: Fighting, player: Player): void {
  const { season } = state;
  player.world.at(season.endTime, () => {
    if (state.season === season) endSeason(state, player);
  });
}

/** The best, and how often they were worshipped: also by all who play. */
function worshipTop(player: Player): WorshipEntry[] {
  const { world } = player;
  const { season } = player.stateOf(groupFighting);
  const worships = world.allPlayers().flatMap((each) => each.stateOf(groupFighting).worships);
  const { entries } = standingsOf(player, RankType.GROUP_FIGHTING_GLORY);
  return WORSHIPPED.flatMap((most, place) => {
    const playerBaseVo = entries[place]?.playerVo;
    if (!playerBaseVo) return [];
    const byReal = worships.filter((id) => isSameId(id, playerBaseVo.id)).length;
    return { playerBaseVo, worshipNum: honoursSince(season.startTime, world.now(), most) + byReal };
  });
}

const groupFighting = feature<Fighting, GroupFightingCommands>({
  module: Idx.MODULE,
  state(player) {
    const state: Fighting = {
      ...NOTHING_TODAY(),
      season: seasonAt(player.world.now()),
      historyStage: 0,
      stageRewards: [],
      worships: [],
      opponent: undefined,
      change: null,
    };
    awaitEnd(state, player);
    return state;
  },
  loginData: infoOf,
  stages: {
    veteran(state, player) {
      ladder.setScore(player, 1270);
      // The three attacks among them are those that the day counts.
      const now = player.world.now();
      const step = stepOfPast(Math.max(state.season.startTime, nextHour(now, 0) - DAY_MS), now, 5, 2 * HOUR_MS);
      for (const [index, { member }] of ladder.opponents(player, 5).entries()) {
        const record =
          index % 3 === 1 ? ladder.attack(member.id, player, index > 2) : ladder.remember(member.id, player, index < 3);
        record.time -= (5 - index) * step;
      }
      ladder.setScore(player, 1270);
      const stage = stageAt(1270);
      state.historyStage = stage.id;
      state.stageRewards = GroupFightingStageConfigLO.getAll()
        .filter(({ bigStage }) => bigStage < stage.bigStage)
        .map(({ id }) => id);
      state.attackTimes = 3;
      state.winTimes = 2;
      state.dailyWinDraws = [1];
      state.dailyAttackDraws = [1];
      player.tell('GROUP_FIGHTING', 3);
    },
    /** Others have beaten the player, who was away. */
    fightingFallen(state, player) {
      ladder.setScore(player, 1170);
      state.change = { gloryDrown: stageAt(1170).id };
    },
    /** A new season, of which the player hasn't been told yet. */
    fightingNewSeason(state, player) {
      ladder.setScore(player, 900);
      state.change = { lastStage: stageAt(1800).id };
      state.season.startTime = player.world.now() - HOUR_MS;
    },
    /** The season begins in two minutes. */
    fightingSoon(state, player) {
      state.season.startTime = player.world.now() + 2 * MINUTE_MS;
    },
    /** A victory leads to the last stage. */
    fightingNearTop(_state, player) {
      ladder.setScore(player, 1780);
    },
    /** The player is among those who fight for places alone. */
    fightingTop(_state, player) {
      ladder.setScore(player, 2100);
    },
  },
  newDay(state, player) {
    const unclaimed = [...winsDue(state), ...attacksDue(state)].map(({ rewardList }) => ({ rewards: rewardList }));
    mailUnclaimed(player, '论剑台每日奖励', unclaimed);
    Object.assign(state, NOTHING_TODAY());
  },
  answers: {
    [Idx.INFO]: (state, _args, player) => infoOf(state, player),
    [Idx.ENTER]: () => null,
    [Idx.REFRESH](state, _args, player) {
      if (!isInSeason(state, player)) refuse('赛季已结束');
      const { member } = ladder.opponents(player, 1)[0] ?? refuse('暂无对手，请稍后再试');
      state.opponent = member.id;
      return { id: member.id, score: member.fight, roleId: member.role };
    },
    [Idx.ATTACK](state, _args, player) {
      if (!isInSeason(state, player)) refuse('赛季已结束');
      if (state.attackTimes >= Value.ATTACK_FREE_TIMES + Value.ATTACK_TIMES) refuse('今日已无挑战次数');
      const opponent = state.opponent ?? refuse('对手已经离去，请重新匹配');
      const costItemResults = state.attackTimes < Value.ATTACK_FREE_TIMES ? [] : player.take(Value.COST_ITEMS);
      state.opponent = undefined;
      const { report, record } = ladder.fight(player, opponent);
      const stage = stageAt(ladder.scoreOf(player));
      state.attackTimes++;
      if (record.isWin) {
        state.winTimes++;
        player.world.at(player.world.now() + GRUDGE_MS, () => attacked(state, player, record.rival.id));
      }
      if (stage.level > (stageOf(state.historyStage)?.level ?? 0)) state.historyStage = stage.id;
      player.tell('GROUP_FIGHTING');
      const { integral } = standing(state, player);
      return { reportVo: sent(player, record), stage: stage.id, integral, battleReports: report, costItemResults };
    },
    [Idx.GET_BATTLE_RESULT]: (_state, _args, player) => ladder.records(player).map((record) => sent(player, record)),
    [Idx.DRAW_STATE_REWARD](state, { stages }, player) {
      const highest = stageOf(state.historyStage)?.level ?? 0;
      const rows = stages.flatMap((id) => stageOf(id) ?? []);
      const isDue = rows.every(({ id, level }) => level <= highest && !state.stageRewards.includes(id));
      if (rows.length === 0 || !isDue) refuse('暂无可领取的奖励');
      state.stageRewards = [...state.stageRewards, ...rows.map(({ id }) => id)];
      const rewards = rows.flatMap(({ rewardList }) => player.give(rewardList));
      return { rewards, stageRewards: state.stageRewards };
    },
    [Idx.DRAW_DAILY_REWARD](state, { wins, attacks }, player) {
      const rows = [
        ...winsDue(state).filter(({ id }) => wins.includes(id)),
        ...attacksDue(state).filter(({ id }) => attacks.includes(id)),
      ];
      if (rows.length === 0 || rows.length < wins.length + attacks.length) refuse('暂无可领取的奖励');
      state.dailyWinDraws = [...state.dailyWinDraws, ...wins];
      state.dailyAttackDraws = [...state.dailyAttackDraws, ...attacks];
      const { winTimes, attackTimes, dailyWinDraws, dailyAttackDraws } = state;
      const rewards = rows.flatMap(({ rewardList }) => player.give(rewardList));
      return { rewards, winTimes, attackTimes, dailyWinDraws, dailyAttackDraws };
    },
    [Idx.WORSHIP_TOP]: (_state, _args, player) => worshipTop(player),
    [Idx.WORSHIP](state, { targetId }, player) {
      if (hasId(state.worships, targetId)) refuse('已经膜拜过了');
      state.worships = [...state.worships, targetId];
      return player.give(WORSHIP_REWARDS);
    },
    [Idx.STAGE_CHANGE](state) {
      const { change } = state;
      state.change = null;
      return change;
    },
  },
});

export default groupFighting;
