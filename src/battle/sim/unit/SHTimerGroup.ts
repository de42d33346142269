import type { SHUnit } from './SHUnit';

/** Schedules calls for one unit, and can cancel them together. */
export class SHTimerGroup {
  readonly _$_nx_caller: SHUnit;

  constructor(unit: SHUnit) {
    this._$_nx_caller = unit;
  }
}
