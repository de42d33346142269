import type { SHBuffState } from '../buff/SHBuffState';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import type { SHTempInfoKey } from './SHTempInfoKey';

/** What each fact holds. */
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

/** Facts about units, by unit and key. */
export class TempInfo {
  private readonly byUnit = new Map<SHUnit, Map<SHTempInfoKey, unknown>>();

  set<K extends SHTempInfoKey>(unit: SHUnit, key: K, value: Facts[K]): void {
    let facts = this.byUnit.get(unit);
    if (!facts) {
      facts = new Map();
      this.byUnit.set(unit, facts);
    }
    facts.set(key, value);
  }

  get<K extends SHTempInfoKey>(unit: SHUnit, key: K): Facts[K] | null {
    return (this.byUnit.get(unit)?.get(key) as Facts[K] | undefined) ?? null;
  }
}

export type FactOf<K extends SHTempInfoKey> = Facts[K];
