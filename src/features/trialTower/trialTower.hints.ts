import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { TowerModule } from './TowerModule';

export const hints: Hints = {
  holdings: () => ({ tower: TowerModule.ins.info }),
  journeys: [
    journey('TOWER towerCleared', 'TowerEnterScene/startBtn'),
    journey('TOWER towerEnd', () => TowerModule.ins.updateDiff(), 'TowerEnterScene/startBtn'),
  ],
};
