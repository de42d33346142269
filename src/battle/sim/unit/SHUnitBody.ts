import type { TimerArgs, TimerHandler, TimerMethod } from '#framework/core/TimerHandler';
import type { SHBuffComp } from '../buff/SHBuffComp';
import type { SHBuffState } from '../buff/SHBuffState';
import { SHActionState } from '../core/SHActionState';
import { SHEventType } from '../core/SHEventType';
import { SNode } from '../core/SNode';
import { BattleUnitType } from '../data/BattleUnitType';
import type { Point2D } from '../data/Point2D';
import { UnitState } from '../data/UnitState';
import type { SHPassiveComp } from '../passive/SHPassiveComp';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHSkillComp } from '../skill/SHSkillComp';
import type { SHAttrComp } from './SHAttrComp';
import type { SHFighter } from './SHFighter';
import type { SHFormulaComp } from './SHFormulaComp';
import type { SHHatredComp } from './SHHatredComp';
import type { SHMoveComp } from './SHMoveComp';
import type { SHStateComp } from './SHStateComp';
import type { SHUnit } from './SHUnit';
import { SHUnitFightData } from './SHUnitFightData';

/** The parts of a unit: its components, states, timing, buffs and shields. */
export abstract class SHUnitBody extends SNode {
  id = '';
  isAttack = false;
  battleScene!: SHBattleScene;
  readonly data = new SHUnitFightData();
  fighter: SHFighter | null = null;
  actionState: SHActionState = SHActionState.IDLE;
  /** The number of effects that set each state. */
  readonly stateMap = new Map<UnitState, number>();

  // The unit's components, set when it is built.
  attrs!: SHAttrComp;
  formula!: SHFormulaComp;
  moves!: SHMoveComp;
  states!: SHStateComp;
  passives!: SHPassiveComp;
  buffs!: SHBuffComp;
  skills!: SHSkillComp;
  ai: SHHatredComp | null = null;

  /** Companions and pets have the position of their player's unit. */
  override get position(): Point2D {
    const { type } = this.data;
    const isFollower = type === BattleUnitType.PARTNER || type === BattleUnitType.PET;
    return (isFollower ? this.fighter?.position : undefined) ?? this.point;
  }

  /** `UnitState` bits. */
  get state(): number {
    return this.data.state.state;
  }

  isDie(): boolean {
    return this.states.isDie();
  }

  isControl(): boolean {
    return this.hasUnitState(UnitState.STUN);
  }

  /** True if the unit can act now. With a state, only while it is in this state. */
  canActon(state?: SHActionState): boolean {
    return (
      (state === undefined || this.actionState === state) &&
      !this.isDie() &&
      !this.stateMap.has(UnitState.STUN) &&
      !this.stateMap.has(UnitState.DETER) &&
      !this.stateMap.has(UnitState.PETRIFY)
    );
  }

  changeActionState(state: SHActionState): void {
    this.actionState = state;
  }

  addUnitState(state: UnitState): void {
    this.stateMap.set(state, (this.stateMap.get(state) ?? 0) + 1);
    this.states.addState(state);
    const isCasting = this.actionState === SHActionState.SING || this.actionState === SHActionState.RELEASE;
    if (state === UnitState.STUN && isCasting) this.actionState = SHActionState.IDLE;
  }

  hasUnitState(state: UnitState): boolean {
    return this.stateMap.has(state);
  }

  /** True if no other effect sets this state. */
  removeUnitState(state: UnitState): boolean {
    const count = this.stateMap.get(state);
    if (count === undefined) return false;
    if (count > 1) {
      this.stateMap.set(state, count - 1);
      return false;
    }
    this.stateMap.delete(state);
    this.data.state.subState(state);
    return true;
  }

  immobilize(ms: number): void {
    this.addUnitState(UnitState.IMMOBILIZE);
    this.timer.once(ms, this, this.removeUnitState, [UnitState.IMMOBILIZE], false);
  }

  /** Schedules a call. The unit's haste shortens the delay. */
  timerOnce<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args> = null,
    cover = true,
  ): TimerHandler | undefined {
    return this.hasted(this.timer.once(delay, caller, method, args, cover, this));
  }

  /** Like `timerOnce`, but a delay of 0 also ends later in this step. */
  timerSoon<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args>,
  ): TimerHandler | undefined {
    return this.hasted(this.timer.soon(delay, caller, method, args, this));
  }

  /** Repeats a call. Haste only shortens the first delay. */
  timerLoop<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args> = null,
    cover = true,
    jumpFrame = false,
  ): TimerHandler | undefined {
    return this.hasted(this.timer.loop(delay, caller, method, args, cover, jumpFrame, this));
  }

  addBuffState(state: SHBuffState): void {
    this.buffs.buffStateMap.set(state.uuid, state);
  }

  removeBuffState(state: SHBuffState): void {
    this.buffs.buffStateMap.delete(state.uuid);
  }

  /** The buffs of this group, as named in their rows. */
  getBuffStateByGroup(group: string): SHBuffState[] {
    return this.buffs.filter((state) => state.configLO.group === group);
  }

  getBuffStateByTag(tag: string): SHBuffState[] {
    return this.buffs.filter((state) => state.configLO.tags?.includes(tag) ?? false);
  }

  getBuffStateByEffectType(type: string): SHBuffState[] {
    return this.buffs.filter((state) => state.configLO.effectType === type);
  }

  hasBuffTag(tag: string): boolean {
    return this.buffs.hasBuffTag(tag);
  }

  /** The number of buffs with this tag. Layers don't count separately. */
  getBuffLayer(tag: string): number {
    return this.getBuffStateByTag(tag).length;
  }

  hasBuffEffectType(type: string): boolean {
    return this.buffs.getBuffState(type) !== null;
  }

  addShield(uuid: number, amount: number): void {
    this.buffs.buff2Shield.set(uuid, amount);
    this.buffs.buff2MaxShield.set(uuid, amount);
    this.battleScene.event(SHEventType.ADD_SHIELD, this);
  }

  /** Removes the shield and returns its remaining strength. */
  removeShield(uuid: number): number {
    const rest = this.buffs.buff2Shield.get(uuid);
    if (rest === undefined) return 0;
    this.buffs.buff2Shield.delete(uuid);
    this.battleScene.event(SHEventType.REMOVE_SHIELD, this);
    return rest;
  }

  getAttr(name: string): number {
    return this.data.attr[name] ?? 0;
  }

  getFriends(): readonly SHUnit[] {
    const { unitMgr } = this.battleScene;
    return this.isAttack ? unitMgr.attackUnits : unitMgr.defenceUnits;
  }

  getEnemies(): readonly SHUnit[] {
    const { unitMgr } = this.battleScene;
    return this.isAttack ? unitMgr.defenceUnits : unitMgr.attackUnits;
  }

  private hasted(handler: TimerHandler | undefined): TimerHandler | undefined {
    if (!handler) return undefined;
    handler.unitId = this.id;
    this.timer.fixHandlerScale(handler, this.formula.HASTE(this.getAttr('HASTE')));
    return handler;
  }
}
