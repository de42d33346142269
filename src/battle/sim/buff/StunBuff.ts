import { SHActionState } from '../core/SHActionState';
import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRecord } from '../data/BattleRecords';
import { UnitState } from '../data/UnitState';
import type { SHUnit } from '../unit/SHUnit';
import type { SHBuffState } from './SHBuffState';
import { StateBuff } from './StateBuff';

/** Interrupts the unit. The interruption is credited to the martial art that brought the buff. */
export class StunBuff extends StateBuff {
  constructor() {
    super(UnitState.STUN);
  }

  override addBuff0(caster: SHUnit, target: SHUnit, state: SHBuffState, context: SHBattleContext): BuffRecord {
    if (context.maId !== null && !target.hasUnitState(UnitState.STUN)) caster.fighter?.breakSkill(context.maId);
    const record = super.addBuff0(caster, target, state, context);
    target.changeActionState(SHActionState.IDLE);
    return record;
  }
}
