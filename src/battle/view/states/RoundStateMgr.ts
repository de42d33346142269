import { UnitState } from '../../sim/data/UnitState';
import type { BattleRoom } from '../base/BattleRoom';
import { RoundDeathState } from './RoundDeathState';
import { RoundStunState } from './RoundStunState';
import { StateMgrBase } from './StateMgrBase';

/** The states of units in all rooms except that of the idle battle. */
export class RoundStateMgr extends StateMgrBase {
  constructor(room: BattleRoom) {
    super(room);
    this.register(UnitState.DEATH, RoundDeathState);
    this.register(UnitState.STUN, RoundStunState);
  }
}
