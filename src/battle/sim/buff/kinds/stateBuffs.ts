import { UnitState } from '../../data/UnitState';
import type { BuffHandlers } from '../buffHandlers';
import { StateBuff } from '../StateBuff';

/** Buffs that put their unit into a state. */
export const stateBuffs: BuffHandlers = {
  SILENCE: new StateBuff(UnitState.SILENCE),
};
