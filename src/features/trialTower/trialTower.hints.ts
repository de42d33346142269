import type { Hints } from '#test/hints';
import { TowerModule } from './TowerModule';

export const hints: Hints = {
  holdings: () => ({ tower: TowerModule.ins.info }),
};
