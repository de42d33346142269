import { UnitState } from '../../sim/data/UnitState';
import type { BattleRoom } from '../base/BattleRoom';
import { StateMgrBase } from '../states/StateMgrBase';
import { CHDeathState } from './CHDeathState';

/** The states of units in the idle battle. */
export class CHStateMgr extends StateMgrBase {
  constructor(room: BattleRoom) {
    super(room);
    this.register(UnitState.DEATH, CHDeathState);
  }
}
