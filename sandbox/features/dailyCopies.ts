import type { DailyCopiesCommands, DailyCopiesInfo } from '#features/dailyCopies/records';
import { DailySingleModuleIdx as Idx } from '#net/protocol/DailySingleModuleIdx';
import { DailySingleChapterLO } from '#tables/dailyCopies/DailySingleChapterLO';
import { DailySingleSweepConfigLO } from '#tables/dailyCopies/DailySingleSweepConfigLO';
import { DailySingleTimesConfigLO } from '#tables/dailyCopies/DailySingleTimesConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { namedMonster } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { CHAPTERS, KINDS } from '../tables/dailyCopies/copies';

interface Copies extends DailyCopiesInfo {
  passSet: number[];
  /** The chapter that is being fought. */
  attacked?: number;
}

const chapterOf = (id: number) => DailySingleChapterLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
/** The first chapters of a kind. */
const firstOf = (kind: number, count: number) =>
  CHAPTERS.flatMap(({ id, type, index }) => (type === kind && index < count ? id : []));

export default feature<Copies, DailyCopiesCommands>({
  module: Idx.MODULE,
  state: () => ({
    passSet: [],
    times: Object.fromEntries(KINDS.map(({ id }) => [id, { times: 0, buyTimes: 0 }])),
    dailySweepTimes: 0,
    playBuffSweepTimes: 0,
  }),
  loginData: ({ attacked: _, ...info }) => info,
  stages: {
    veteran(state) {
      state.passSet = [...firstOf(1, 30), ...firstOf(2, 5)];
    },
    copiesCleared(state) {
      state.passSet = DailySingleChapterLO.getAll().map(({ id }) => id);
    },
  },
  newDay(state) {
    Object.assign(state, { dailySweepTimes: 0, playBuffSweepTimes: 0 });
  },
  answers: {
    [Idx.COMMAND_ENTER](state, { chapter }) {
      const { preChapter } = chapterOf(chapter);
      return bare(!preChapter || state.passSet.includes(preChapter) ? 0 : ErrorCode.FAILED);
    },
    [Idx.COMMAND_ATTACK](state, { chapter }, player) {
      const { enemy, name, type } = chapterOf(chapter);
      const costs = player.take(DailySingleTimesConfigLO.get(type)?.attackCost);
      state.attacked = chapter;
      player.tell('COPIES_ATTACK');
      const battle = { type: 'DAILY_SINGLE', attacker: playerFighter(player), defender: namedMonster(enemy, name) };
      return { battleInitInfo: battleInitInfo(player.world, battle), costs };
    },
    [Idx.COMMAND_SWEEP](state, { chapter, viewAd }, player) {
      if (!state.passSet.includes(chapter)) refuse('尚未通关');
      const { reward } = chapterOf(chapter);
      const { dailySweepTimes = 0, playBuffSweepTimes = 0 } = state;
      player.tell('COPIES_SWEEP');
      if (playBuffSweepTimes < player.privilege('DAILY_SINGLE_FREE_SWEEP')) {
        state.playBuffSweepTimes = playBuffSweepTimes + 1;
        return { rewardResults: player.give(reward) };
      }
      const row = DailySingleSweepConfigLO.get(dailySweepTimes + 1);
      if (!row && !viewAd) refuse('今日次数已用完');
      const costs = viewAd ? [] : player.take(row?.sweepCost);
      state.dailySweepTimes = dailySweepTimes + 1;
      return { rewardResults: player.give(reward), costs };
    },
  },
  battles: {
    DAILY_SINGLE(state, { isWin }, player) {
      const { attacked } = state;
      if (!isWin || !attacked) return { rewardResults: [] };
      const isFirst = !state.passSet.includes(attacked);
      if (isFirst) state.passSet.push(attacked);
      return { rewardResults: isFirst ? player.give(chapterOf(attacked).firstReward) : [] };
    },
  },
});
