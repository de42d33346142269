import type { UiSettingType } from '#main/opening/UiSettingType';
import { listedLevel } from './levels';

/** A menu of the main screen. With ".STORAGE" a box opens a drawer of buttons instead of a window of tabs. */
type Placement = `${UiSettingType}` | `${UiSettingType}.STORAGE` | 'More';

/** The condition that never holds: "敬请期待". */
export const CLOSED = 'CLOSED';

/** One function of the game: its UI setting, its place in a box and its unlock are made of this. */
export interface SampleFunction {
  id: string;
  /** "window|tab" when its tab has a title of its own. */
  title: string;
  /** The name of its icon in `@iconify-json/game-icons`. */
  emblem?: string;
  type?: Placement;
  /**
   * Its place among its neighbours in a menu, drawer or tab bar; 100 when left out. In the drawer of events each hundred
   * is a group: festivals, draws, trials, games of chance, and what goes on every day. Five fill a row.
   */
  sort?: number;
  /** The player level that opens it. A function that `levels.ts` lists has its level from there. */
  level?: number;
  /** A row of `ConditionSettingLO`, in place of a level. */
  condition?: string;
  /** The storage box that holds it, after the children that the box names itself. */
  box?: string;
  storageBoxData?: string[];
  /** Whether its opening is celebrated. It then has to be in the bottom bar, or directly in the box of one there. */
  unlock?: boolean;
  effectUrl?: string;
  linkRedPointID?: string;
  /** Copper and gold when left out. */
  currencyTypes?: string[];
}

export function ui(id: string, title: string, options: Omit<SampleFunction, 'id' | 'title'> = {}): SampleFunction {
  return { id, title, level: listedLevel(id), ...options };
}

export function conditionOf({ condition, level }: Pick<SampleFunction, 'condition' | 'level'>): string {
  return condition ?? (level ? `LEVEL_${level}` : '');
}
