import { App } from '#framework/App';
import { BitOper } from '#framework/core/BitOper';
import { UnitState } from '../../sim/data/UnitState';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { ActorStateBase } from './ActorStateBase';

/** Keeps the state bits of a unit, and an object for each state that shows it. */
export class UnitStateComp extends ActorComponent<BattleActorBase> {
  private readonly shown = new Map<number, ActorStateBase>();

  get currentState(): BitOper {
    return this.actor.data.state;
  }

  isDie(): boolean {
    return this.currentState.has(UnitState.DEATH);
  }

  /** True if hits don't interrupt the unit. */
  isBaTi(): boolean {
    return this.currentState.has(UnitState.IMMUNE_BREAK);
  }

  addUnitState(bits: number): void {
    this.currentState.addState(bits);
    if (bits === UnitState.STUN) this.actor.pops?.playPopState('XuanYun');
    this.enter(bits);
  }

  removeState(bits: number): void {
    this.currentState.state &= ~bits;
    this.leave(bits);
  }

  /** Sets all bits at once. Those of dead units don't change. */
  setState(bits: number): void {
    const before = this.currentState.state;
    if (this.isDie() || bits === before) return;
    this.currentState.setState(bits);
    this.enter(bits & ~before);
    this.leave(before & ~bits);
  }

  protected override onActive(isActive: boolean): void {
    for (const state of this.shown.values()) {
      if (isActive) state.resume();
      else state.stop();
    }
  }

  protected override onClear(): void {
    for (const state of this.shown.values()) this.poolMgr.recover(state);
    this.shown.clear();
  }

  /** Death replaces all other states. */
  private enter(bits: number): void {
    new BitOper(bits & UnitState.DEATH || bits).forEach((bit) => {
      if (this.shown.has(bit)) return;
      const state = this.room.stateMgr.getStateIns(bit, this.actor);
      this.shown.set(bit, state);
      state.active?.(bit);
    });
  }

  private leave(bits: number): void {
    new BitOper(bits).forEach((bit) => {
      const state = this.shown.get(bit);
      if (!state && App.config?.isDebug) App.log.log('Battle-->移出了一个没有的状态state:', bit);
      this.shown.delete(bit);
      this.poolMgr.recover(state);
    });
  }
}
