import type { UnitState } from '../../sim/data/UnitState';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { BattleRoom } from '../base/BattleRoom';
import { ActorStateBase } from './ActorStateBase';

/** Decides how a room shows each state of its units. */
export class StateMgrBase {
  private readonly classes = new Map<UnitState, typeof ActorStateBase>();

  constructor(private readonly room: BattleRoom) {}

  register(state: UnitState, cls: typeof ActorStateBase): void {
    this.classes.set(state, cls);
  }

  getStateIns(state: UnitState, actor: BattleActorBase): ActorStateBase {
    return this.room.poolMgr.get(this.classes.get(state) ?? ActorStateBase, actor);
  }
}
