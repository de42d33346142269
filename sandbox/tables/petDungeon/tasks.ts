import { levelOf } from '../../functions/levels';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { byTaskBar, opening } from '../tasks/road';

const level = levelOf('PET_DUNGEON');

export const trunk: TrunkPlan[] = [
  opening(level, '侠客秘境'),
  {
    level,
    text: '踏入1次侠客秘境',
    counts: 'PET_DUNGEON_ENTRY',
    go: 'PET_DUNGEON',
    guide: { ...byTaskBar('PetDungeonScene/startBtn'), template: 'PetDungeonStartGuide' },
  },
];

export const daily: DailyPlan[] = [{ text: '踏入1次侠客秘境', counts: 'PET_DUNGEON_ENTRY', go: 'PET_DUNGEON' }];
