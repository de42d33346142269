import type { SHSelector } from '../SHSelector';
import { SHAllEnemySelector } from './SHAllEnemySelector';
import { SHAroundSelector } from './SHAroundSelector';
import { SHBoxSelector } from './SHBoxSelector';
import { SHCircleSelector } from './SHCircleSelector';
import { SHFixedBoxSelector } from './SHFixedBoxSelector';
import { SHFriendsSelector } from './SHFriendsSelector';
import { SHNearestSelector } from './SHNearestSelector';
import { SHSelectableSelector } from './SHSelectableSelector';
import { SHSelfSelector } from './SHSelfSelector';

/** Target selectors by the type that the table of selectors writes. */
export const selectorKinds: Record<string, new () => SHSelector> = {
  ALL_ENEMY: SHAllEnemySelector,
  AROUND: SHAroundSelector,
  BOX: SHBoxSelector,
  CIRCLE: SHCircleSelector,
  FIXED_BOX: SHFixedBoxSelector,
  FRIENDS: SHFriendsSelector,
  NEAREST: SHNearestSelector,
  SELECTABLE: SHSelectableSelector,
  SELF: SHSelfSelector,
};
