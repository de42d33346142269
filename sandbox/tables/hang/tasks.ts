import { Plot } from '../guides/plots';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { END_OF_ROAD, opening } from '../tasks/road';
import { BLOCKS, type Block, SWEEP_LEVEL, WALLS } from './mainLine';

interface Lesson {
  text: string;
  template: string;
  plotId: number;
}

/** By the block against whose boss they are taught. */
const LESSONS: Record<number, Lesson> = {
  3: { text: '挑战首领，施放怒气绝技', template: 'BattleAngerGuide', plotId: Plot.ANGER },
  6: { text: '挑战首领，切换倍速', template: 'BattleAddSpeedGuide', plotId: Plot.SPEED },
};

/** The boss comes after all else of its level. */
const LAST = 90;

const toBoss = (plotId?: number) => ({ template: 'HangBattleBossGuide', ...(plotId && { plotId }) });

function pass({ id, chapter, step, level }: Block): TrunkPlan {
  return {
    level: WALLS[id]?.level ?? level,
    order: LAST,
    isAtAnyLevel: true,
    text: `通关主线${chapter}-${step}`,
    counts: 'HANG_BLOCK',
    complete: id,
    go: 'MAIN_ENTER',
    guide: toBoss(id === 1 ? Plot.FIRST_BOSS : undefined),
  };
}

/** Right after the boss before it. Won or lost, it counts, and the tasks that follow make the player stronger. */
function attempt(block: Block, before: Block): TrunkPlan {
  const text = `挑战${block.chapter}-${block.step}的首领`;
  return { ...pass(block), level: before.level, order: LAST + 1, text, counts: 'HANG_BLOCK_FOUGHT' };
}

/** The hand leads into the battle, and there to a button of it. */
function lesson(block: Block, { text, template, plotId }: Lesson): TrunkPlan[] {
  const common = { ...pass(block), text };
  return [
    { ...common, counts: 'HANG_BLOCK_FOUGHT', isSilent: true, guide: toBoss(plotId) },
    { ...common, counts: 'NORMAL', complete: 1, guide: { template } },
  ];
}

const bosses = BLOCKS.filter(({ level }) => level <= END_OF_ROAD).flatMap((block, index) => {
  const [before, taught] = [BLOCKS[index - 1], LESSONS[block.id]];
  return [
    ...(before && WALLS[block.id] ? [attempt(block, before)] : []),
    ...(taught ? lesson(block, taught) : []),
    pass(block),
  ];
});

export const trunk: TrunkPlan[] = [
  { level: 1, text: '击败5名山贼', counts: 'KILL_MONSTER', complete: 5, isHide: true, guide: toBoss(Plot.FAREWELL) },
  opening(SWEEP_LEVEL, '挂机加速'),
  {
    level: SWEEP_LEVEL,
    order: 2,
    text: '使用1次挂机加速',
    counts: 'SWEEP',
    go: 'MAIN_ENTER',
    guide: toBoss(Plot.SWEEP),
  },
  ...bosses,
];

export const daily: DailyPlan[] = [
  { text: '击败100名敌人', counts: 'KILL_MONSTER', complete: 100, go: 'MAIN_ENTER' },
  { text: '使用1次挂机加速', counts: 'SWEEP', go: 'MAIN_ENTER' },
];

export const weekly: DailyPlan[] = [
  { text: '击败2000名敌人', counts: 'KILL_MONSTER', complete: 2000, go: 'MAIN_ENTER' },
];
