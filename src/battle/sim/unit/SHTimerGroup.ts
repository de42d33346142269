import type { SHUnit } from './SHUnit';

/** A caller of its own on the clock, acting for its unit: what is scheduled through it can be dropped together. */
export class SHTimerGroup {
  readonly _$_nx_caller: SHUnit;

  constructor(unit: SHUnit) {
    this._$_nx_caller = unit;
  }
}
