import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHSceneTimer } from '../core/SHSceneTimer';
import { BattleConst } from '../data/BattleConst';
import { BattleUnitType } from '../data/BattleUnitType';
import { Point2D } from '../data/Point2D';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { UnitState } from '../data/UnitState';
import { SHPassiveChainContext } from '../passive/SHPassiveChainContext';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import type { SHPassiveState } from '../passive/SHPassiveState';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from './SHUnit';
import { SHUnitComp } from './SHUnitComp';

/** How long a unit waits in place for a target out of its skill's reach, in ms. */
const PATIENCE_MS = 2000;

/** The AI of a unit. At each step of the clock the unit dodges, casts or walks. */
export abstract class SHHatredComp extends SHUnitComp {
  _moveSpeed: readonly number[] = [0, 0];
  _isStop = false;
  _targetId: string | null = null;
  /** The speed set for this unit, if any. */
  private ownSpeed: readonly number[] | null = null;
  /** True if the AI was paused. Enabling the component then doesn't start it again. */
  private isPaused = false;
  /** ms since the unit last cast a skill or had to walk. */
  private waited = 0;
  private readonly _velocity = new Point2D();

  override onStart(): void {
    this._targetId = null;
    this._isStop = this.isPaused = false;
    this.waited = 0;
    this.ownSpeed = null;
    this.updateSpeed();
    this.owner.on(SHEventType.START, this, this.startAction);
  }

  override onEnable(): void {
    this._isStop = this.isPaused;
    this.updateSpeed();
  }

  override onDisable(): void {
    this._isStop = true;
    this._targetId = null;
  }

  override onUpdate(): void {
    const { owner, battleScene } = this;
    if (this._isStop || !battleScene.active) return;
    if (owner.actionState !== SHActionState.RELEASE && owner.deathReports.length > 0) owner.tellVictims();
    if (!owner.canActon(SHActionState.IDLE)) {
      this.reportOwnDeath();
      return;
    }
    if (this.playAngerSkill()) return;
    const target = this.getTarget();
    if (!target) {
      battleScene.checkEnd();
      return;
    }
    if (!this.dodge(target)) this.castOrWalk(target);
  }

  private castOrWalk(target: SHUnit): void {
    const { owner, battleScene } = this;
    const skill = owner.skills.takeupSkill(target);
    const isInReach = skill !== null && this.isInReach(skill, target);
    if (isInReach && skill.play(target) !== false) {
      this.waited = 0;
      return;
    }
    if (!battleScene.battleMode.canMove || owner.hasUnitState(UnitState.IMMOBILIZE)) return;
    if (!isInReach && this.walk(target, owner.skills.getNormalSkill()?.range[0] ?? SHBattleConfig.MIN_DISTANCE)) {
      this.waited = 0;
    } else if (skill) this.waitFor(target);
  }

  pause(): void {
    this._isStop = this.isPaused = true;
    this.owner.off(SHEventType.START, this, this.startAction);
  }

  resume(): void {
    this._isStop = this.isPaused = false;
    this.owner.on(SHEventType.START, this, this.startAction);
  }

  startAction(unit: SHUnit): void {
    if (!this._isStop && unit === this.owner) this.onUpdate();
  }

  /** Adjusts the speed to the clock, as the speeds in the tables are for its slow steps. */
  updateSpeed(): void {
    const factor = this.timer.frameRate / SHSceneTimer.slow_frameRate;
    const speed = this.owner.isAttack ? SHBattleConfig.PLAYER_MOVE_SPEED : SHBattleConfig.MONSTER_MOVE_SPEED;
    this._moveSpeed = this.ownSpeed ?? speed.map((length) => length * factor);
  }

  /** Sets the steps in x and y for the rest of the battle. */
  setMoveSpeed(speed: readonly number[]): void {
    this._moveSpeed = this.ownSpeed = speed;
  }

  get target(): SHUnit | null {
    return this._targetId === null ? null : this.battleScene.unitMgr.getUnitById(this._targetId);
  }

  /** The present target if it can still be fought, or else a new one. */
  getTarget(): SHUnit | null {
    const { target } = this;
    if (target && !target.isDie() && target.attrs.hp > 0 && target.isAttack !== this.owner.isAttack) return target;
    const found = this.findTarget();
    this.setTarget(found);
    return found;
  }

  /** Sets the target and turns to it. */
  setTarget(unit: SHUnit | null): void {
    this.updateTarget(unit);
    if (unit) this.owner.face = this.owner.x < unit.x;
  }

  updateTarget(unit: SHUnit | null): void {
    this._targetId = unit?.id ?? null;
  }

  findTarget(): SHUnit | null {
    return this.nearestEnemy(isNoTarget);
  }

  /** The enemy nearest to the owner in x, or the first of several at the same distance. */
  protected nearestEnemy(isSkipped: (unit: SHUnit) => boolean): SHUnit | null {
    let nearest: SHUnit | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const unit of this.owner.getEnemies()) {
      if (unit.isDie() || isSkipped(unit)) continue;
      const distance = Math.abs(unit.x - this.owner.x);
      if (distance < least) {
        least = distance;
        nearest = unit;
      }
    }
    return nearest;
  }

  private reportOwnDeath(): void {
    const { owner, battleScene } = this;
    if (!owner.isDie()) return;
    const death = owner.createDieReport();
    if (death) battleScene.addReport(death);
    if (!owner.isAttack && battleScene.mainRole?.isDie()) battleScene.checkEnd();
  }

  /** Also notes the time, so that the battle can be repeated. */
  private playAngerSkill(): boolean {
    const { owner, battleScene } = this;
    const { releaseAngerSkill } = owner.skills;
    if (!releaseAngerSkill) return false;
    battleScene.angerManualInfos.push({
      manualTime: battleScene.execTime,
      gid: this.timer.getHandlerGid(),
      unitId: owner.id,
    });
    releaseAngerSkill.play();
    owner.skills.releaseAngerSkill = null;
    return true;
  }

  /** Does nothing while the target is free to act. A leap also requires the target within reach. */
  private dodge(target: SHUnit): boolean {
    const { dodgePassive, dodgeAndCastBuffSelfPassive } = this.owner.passives;
    if (!dodgePassive && !dodgeAndCastBuffSelfPassive) return false;
    const { actionState } = target;
    const isFree = actionState === SHActionState.IDLE || actionState === SHActionState.MOVE;
    if (isFree && target.canActon()) return false;
    const isInReach = Math.abs(this.owner.x - target.x) <= BattleConst.nearDis;
    return (isInReach && this.runDodge(dodgePassive, target)) || this.runDodge(dodgeAndCastBuffSelfPassive, target);
  }

  private runDodge(state: SHPassiveState | null, target: SHUnit): boolean {
    const { owner } = this;
    if (!state || state.isCD(this.battleScene.execTime)) return false;
    const context = new SHBattleContext();
    const chain = new SHPassiveChainContext();
    return SHPassiveMgr.execSinglePassive(owner, state, SHPassivePhase.EFFECT_DEFENCE, target, owner, context, chain);
  }

  /** True if the skill can be cast from here. It then becomes the present skill, and where units walk in any case. */
  private isInReach(skill: SHSkill, target: SHUnit): boolean {
    const { owner, battleScene } = this;
    const [reachX = 0, reachY = 0] = skill.range;
    const { canMove } = battleScene.battleMode;
    const reaches = canMove
      ? Math.abs(target.x - owner.x) <= reachX && Math.abs(target.y - owner.y) <= reachY
      : skill.selector.exec().length > 0;
    if (reaches || canMove) owner.skills.updateSkill(skill);
    return reaches;
  }

  /** Called when the unit has stopped but its skill doesn't reach. Walks on later if the target doesn't come closer. */
  private waitFor(target: SHUnit): void {
    this.waited += this.timer.frameRate;
    if (this.waited > PATIENCE_MS) this.walk(target, 0);
  }

  /** Makes one step. `stopAt`: the distance in x at which the unit stops. False if the remaining way is too short. */
  private walk(target: SHUnit, stopAt: number): boolean {
    const { owner, _velocity: velocity } = this;
    velocity.setTo(target.position.x - owner.position.x, target.position.y - owner.position.y).normalize();
    if (Math.abs(owner.x - target.x) < stopAt) velocity.x = 0;
    if (owner.y === target.y) velocity.y = 0;
    const [speedX = 0, speedY = 0] = this._moveSpeed;
    const x = velocity.x * speedX;
    const y = velocity.y * speedY;
    if (Math.abs(x) <= 1 && Math.abs(y) <= 1) return false;
    owner.face = x >= 0;
    owner.pos(owner.x + x, owner.y + y);
    return true;
  }
}

/** True for units that main roles and monsters don't attack. */
function isNoTarget(unit: SHUnit): boolean {
  const { type } = unit.data;
  return (
    !(unit.attrs.hp > 0) ||
    type === BattleUnitType.PET ||
    type === BattleUnitType.PARTNER ||
    unit.hasUnitState(UnitState.UN_SELECT)
  );
}
