import { Plot } from '../guides/plots';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { END_OF_ROAD, opening } from '../tasks/road';
import { ANGER_BLOCK, BLOCKS, type Block, SWEEP_LEVEL, WALLS } from './mainLine';

interface Lesson {
  text: string;
  template: string;
  plotId: number;
}

/** The lessons, by the block against whose boss they are taught. */
const LESSONS: Record<number, Lesson> = {
  [ANGER_BLOCK]: { text: '挑战首领，施放怒气绝技', template: 'BattleAngerGuide', plotId: Plot.ANGER },
  6: { text: '挑战首领，切换倍速', template: 'BattleAddSpeedGuide', plotId: Plot.SPEED },
};

/** Among the tasks of a level the boss comes last. */
const LAST = 90;

const toBoss = (plotId?: number) => ({ template: 'HangBattleBossGuide', ...(plotId && { plotId }) });

function pass({ id, chapter, step, level }: Block): TrunkPlan {
  return {
    level: WALLS[id]?.level ?? level,
    order: LAST,
    isAtAnyLevel: true,
    text: `通关主线${chapter}-${step}`,
    counts: `HANG_BLOCK:${id}`,
    go: 'MAINLINE_PASS_ENTER',
    guide: level <= END_OF_ROAD ? toBoss(id === 1 ? Plot.FIRST_BOSS : undefined) : undefined,
  };
}

/** A task to fight the boss of a block: it counts whether won or lost. */
function attempt(block: Block): TrunkPlan {
  return { ...pass(block), text: `挑战${block.chapter}-${block.step}的首领`, counts: `HANG_BLOCK_FOUGHT:${block.id}` };
}

/** The tasks of a lesson: the hand leads into the battle, and there to one of its buttons. */
function lesson(block: Block, { text, template, plotId }: Lesson): TrunkPlan[] {
  return [
    { ...attempt(block), isSilent: true, guide: toBoss(plotId) },
    { ...pass(block), text, counts: 'NORMAL', guide: { template } },
  ];
}

/** A wall is tried right after the boss before it; the tasks between that and its pass make the player stronger. */
const bosses = BLOCKS.flatMap((block, index) => {
  const [before, taught] = [BLOCKS[index - 1], LESSONS[block.id]];
  return [
    ...(before && WALLS[block.id] ? [{ ...attempt(block), level: before.level }] : []),
    ...(taught ? lesson(block, taught) : []),
    pass(block),
  ];
});

export const trunk: TrunkPlan[] = [
  { level: 1, text: '击败5名敌人', counts: 'KILL_MONSTER', complete: 5, isHide: true, guide: toBoss(Plot.FAREWELL) },
  opening(SWEEP_LEVEL, '挂机加速'),
  {
    level: SWEEP_LEVEL,
    order: 2,
    text: '使用1次挂机加速',
    counts: 'SWEEP',
    go: 'HANG_SWEEP',
    guide: { template: 'HangSweepGuide', plotId: Plot.SWEEP },
  },
  ...bosses,
];

export const daily: DailyPlan[] = [
  { text: '击败100名敌人', counts: 'KILL_MONSTER', complete: 100, go: 'MAIN_ENTER' },
  { text: '使用1次挂机加速', counts: 'SWEEP', go: 'HANG_SWEEP' },
];

export const weekly: DailyPlan[] = [
  { text: '击败2000名敌人', counts: 'KILL_MONSTER', complete: 2000, go: 'MAIN_ENTER' },
];
