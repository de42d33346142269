import type { SHBuffState } from '../buff/SHBuffState';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import type { SHTempInfoKey } from './SHTempInfoKey';

/** The type of each fact's value. */
interface Facts {
  [SHTempInfoKey.INGORE_SHIELD]: boolean;
  [SHTempInfoKey.BE_CRITICAL]: boolean;
  [SHTempInfoKey.BASE_DAMAGE]: number;
  [SHTempInfoKey.DODGE]: boolean;
  [SHTempInfoKey.CRITICAL]: boolean;
  [SHTempInfoKey.SECTION]: number;
  [SHTempInfoKey.CUR_TIME]: number;
  [SHTempInfoKey.LAST_SECTION]: boolean;
  [SHTempInfoKey.DAMAGE]: number;
  [SHTempInfoKey.WAVE]: number;
  [SHTempInfoKey.ADD_DEBUFF]: BuffRow;
  [SHTempInfoKey.COST_MP]: number;
  [SHTempInfoKey.COST_SHIELD]: number;
  [SHTempInfoKey.COST_SHIELD_ID]: number;
  [SHTempInfoKey.BLOCK]: boolean;
  [SHTempInfoKey.EXTRA]: boolean;
  [SHTempInfoKey.HIT_RECOVER]: number;
  [SHTempInfoKey.SPLASH_DAMAGE_PRO]: number;
  [SHTempInfoKey.BLOCK_DAMAGE]: number;
  [SHTempInfoKey.BREAK_SHIELD]: boolean;
  [SHTempInfoKey.EXE]: boolean;
  [SHTempInfoKey.IGNORE_BLOCK]: boolean;
  [SHTempInfoKey.REMOVE_BUFF]: SHBuffState;
  [SHTempInfoKey.IGNORE_DODGE]: boolean;
  [SHTempInfoKey.ADD_BUFF]: SHBuffState[];
  [SHTempInfoKey.DODGE_BODY]: boolean;
  [SHTempInfoKey.ELEMENT_DAMAGE_NAME]: string;
  [SHTempInfoKey.ATTR_ADD]: string;
  [SHTempInfoKey.SPLASH_DAMAGE_TARGETS]: SHUnit[];
}

/**
 * Facts by unit and key. Each hit creates one of these for a handful of facts, so they are in a plain list, which is
 * fast: unit, key and value in turn.
 */
export class TempInfo {
  private readonly list: unknown[] = [];

  set<K extends SHTempInfoKey>(unit: SHUnit, key: K, value: Facts[K]): void {
    const at = this.indexOf(unit, key);
    if (at < 0) this.list.push(unit, key, value);
    else this.list[at] = value;
  }

  get<K extends SHTempInfoKey>(unit: SHUnit, key: K): Facts[K] | null {
    const at = this.indexOf(unit, key);
    return at < 0 ? null : (this.list[at] as Facts[K]);
  }

  /** Index of the value in the list. */
  private indexOf(unit: SHUnit, key: SHTempInfoKey): number {
    const { list } = this;
    for (let i = 0; i < list.length; i += 3) if (list[i] === unit && list[i + 1] === key) return i + 2;
    return -1;
  }
}

export type FactOf<K extends SHTempInfoKey> = Facts[K];
