import type { Id } from '../core/sameId';
import type { BattleRecord } from '../data/BattleRecords';
import type { InitEffectRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { SHInitEffect } from './SHInitEffect';

/** One run of a start effect. */
export interface StartRun {
  unit: SHUnit;
  /** The row's content. */
  content: string;
  /** The martial art to which the effect belongs, if any. */
  maId: Id | null;
  row: InitEffectRow;
  /** The effect, given as the source of its buffs. */
  effect: StartEffect;
}

/** A start effect described by one function. If this returns no record, a plain one is reported. */
export class StartEffect extends SHInitEffect<string> {
  constructor(private readonly run: (run: StartRun) => BattleRecord | void) {
    super();
  }

  override decodeContent(row: InitEffectRow): string {
    return row.content;
  }

  override exec0(_caster: SHUnit, unit: SHUnit, row: InitEffectRow, content: string, maId: Id | null): BattleRecord {
    return this.run({ unit, content, maId, row, effect: this }) ?? this.initRecord(unit, row);
  }
}

/** Repeats until the unit leaves the battle, without regard to haste. */
export function every(unit: SHUnit, ms: number, step: () => void): void {
  unit.timer.loop(ms, unit, step, null, false, false, unit);
}
