import type { SHUnit } from './SHUnit';

/** A caller for the clock that stands for its unit, so that all calls made with it can be cancelled together. */
export class SHTimerGroup {
  readonly _$_nx_caller: SHUnit;

  constructor(unit: SHUnit) {
    this._$_nx_caller = unit;
  }
}
