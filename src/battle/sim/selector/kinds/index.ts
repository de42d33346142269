import type { SHSelector } from '../SHSelector';
import { SHAllEnemySelector } from './SHAllEnemySelector';

/** Target selectors by the type that the table of selectors writes. */
export const selectorKinds: Record<string, new () => SHSelector> = {
  ALL_ENEMY: SHAllEnemySelector,
};
