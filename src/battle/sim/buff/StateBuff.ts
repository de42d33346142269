import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import { BuffAlterType } from '../data/BattleReportType';
import type { UnitState } from '../data/UnitState';
import type { SHUnit } from '../unit/SHUnit';
import { SHBuffEffect } from './SHBuffEffect';
import type { SHBuffState } from './SHBuffState';

/** Sets a state of the unit while it has the buff. With several such buffs the state ends with the last. */
export class StateBuff extends SHBuffEffect {
  constructor(protected readonly state: UnitState) {
    super();
  }

  override addBuff0(caster: SHUnit, target: SHUnit, state: SHBuffState, _context: SHBattleContext): BuffRecord {
    target.addUnitState(this.state);
    target.addBuffState(state);
    return { ...this.record(caster, target, state, BuffAlterType.ADD), addState: this.state };
  }

  override removeBuff0(target: SHUnit, state: SHBuffState, caster: SHUnit): BuffRecord {
    target.removeBuffState(state);
    const removeState = target.removeUnitState(this.state) ? this.state : 0;
    return { ...this.record(caster, target, state, BuffAlterType.REMOVE), removeState };
  }
}
