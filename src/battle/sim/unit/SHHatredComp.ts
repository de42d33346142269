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

/** ms for which a unit waits in place for a target that its skill does not reach. */
const PATIENCE_MS = 2000;

/** The AI of a unit: each step of the clock it dodges, casts or walks. */
export abstract class SHHatredComp extends SHUnitComp {
  _moveSpeed: readonly number[] = [0, 0];
  _isStop = false;
  _targetId: string | null = null;
  /** Speed that somebody gave it. */
  private ownSpeed: readonly number[] | null = null;
  /** Somebody paused it: being enabled does not set it going again. */
  private isPaused = false;
  /** ms since it last cast or had to walk. */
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

  /** Move speeds are written for the slow clock. */
  updateSpeed(): void {
    const factor = this.timer.frameRate / SHSceneTimer.slow_frameRate;
    const speed = this.owner.isAttack ? SHBattleConfig.PLAYER_MOVE_SPEED : SHBattleConfig.MONSTER_MOVE_SPEED;
    this._moveSpeed = this.ownSpeed ?? speed.map((length) => length * factor);
  }

  /** Steps in x and y, as long as the unit is in the battle. */
  setMoveSpeed(speed: readonly number[]): void {
    this._moveSpeed = this.ownSpeed = speed;
  }

  get target(): SHUnit | null {
    return this._targetId === null ? null : this.battleScene.unitMgr.getUnitById(this._targetId);
  }

  /** The present target while it can be fought, else a new one. */
  getTarget(): SHUnit | null {
    const { target } = this;
    if (target && !target.isDie() && target.attrs.hp > 0 && target.isAttack !== this.owner.isAttack) return target;
    const found = this.findTarget();
    this.setTarget(found);
    return found;
  }

  /** Turns to it. */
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

  /** The enemy next to the owner in x; of equal ones the first. */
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

  /** Notes when it did, so that the battle can be repeated. */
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

  /** Only from a target that is busy; with the body only from one within reach. */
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

  /** Whether the skill can be cast from here; it is then the unit's present one, and while units walk in any case. */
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

  /** Near enough to stop, yet the skill does not reach: the target mostly comes by itself. If not, both would stand for good. */
  private waitFor(target: SHUnit): void {
    this.waited += this.timer.frameRate;
    if (this.waited > PATIENCE_MS) this.walk(target, 0);
  }

  /** One step. `stopAt`: the distance in x at which it stays. False when the way is not worth a step. */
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

/** Whom the main roles and the monsters leave alone. */
function isNoTarget(unit: SHUnit): boolean {
  const { type } = unit.data;
  return (
    !(unit.attrs.hp > 0) ||
    type === BattleUnitType.PET ||
    type === BattleUnitType.PARTNER ||
    unit.hasUnitState(UnitState.UN_SELECT)
  );
}
