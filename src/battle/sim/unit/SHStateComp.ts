import { UnitState } from '../data/UnitState';
import { SHUnitComp } from './SHUnitComp';

/** The unit's state bits. The unit itself counts how many effects set each state. */
export class SHStateComp extends SHUnitComp {
  addState(state: UnitState): void {
    this.owner.data.state.addState(state);
  }

  isDie(): boolean {
    return this.owner.data.state.has(UnitState.DEATH);
  }
}
