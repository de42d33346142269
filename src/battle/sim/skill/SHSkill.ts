import { SHBuffEffectType } from '../buff/SHBuffEffectType';
import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHSkillContext } from '../core/SHSkillContext';
import { BattleConst } from '../data/BattleConst';
import { BattleReportType, SHMoveType } from '../data/BattleReportType';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { SkillPosType } from '../data/SkillEditorConfig';
import { UnitState } from '../data/UnitState';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import { SHAttrCalc } from '../unit/SHAttrCalc';
import type { SHAttrComp } from '../unit/SHAttrComp';
import type { SHUnit } from '../unit/SHUnit';
import { SHSkillHits } from './SHSkillHits';

/** Duration of one movement step in ms. */
const DASH_MS = 50;
const BACK_JUMP_MS = 5;

/**
 * The cast of a skill: movement, SING (which costs MP and starts the cooldown), release, hits and end. The order of
 * these steps decides the order of the random numbers, so it must be the same as on the server.
 */
export abstract class SHSkill extends SHSkillHits {
  /** Strength of the present cast, which depends on the MP spent. */
  intensity = 1;
  target: SHUnit | null = null;
  protected _curSelectUnits: SHUnit[] = [];

  override init(...args: Parameters<SHSkillHits['init']>): void {
    this.intensity = 1;
    this.target = null;
    this.face = false;
    this._curSelectUnits = [];
    this.specifiedTarget = [];
    this.dodgeUnit = [];
    super.init(...args);
  }

  /** Starts a cast on the targets of the selector. False if it finds none. */
  play(_target?: SHUnit | null): boolean | undefined {
    const { owner, skillCfg, battleScene } = this;
    this.specifiedTarget = [];
    owner.buffs.clearFollowSkillBuff();
    this._curSelectUnits = this.selector.exec();
    const [target] = this._curSelectUnits;
    if (!target) return false;
    this.target = target;
    this.face = owner.x < target.x;
    if (!owner.hasUnitState(UnitState.BIG_BOSS) && !battleScene.battleMode.canMove) {
      const distance = this.distance(target);
      const isNear = skillCfg.skillPos === SkillPosType.near;
      if (isNear ? distance > BattleConst.nearDis : distance < BattleConst.midDis) {
        this.startMove();
        return undefined;
      }
    }
    battleScene.event(SHEventType.PLAY_SKILL, owner);
    this.sing();
    return undefined;
  }

  /** Dashes to the target or jumps back from it. */
  startMove(): void {
    const { owner, target } = this;
    if (!target) return;
    const direction = target.x < owner.x ? -1 : 1;
    owner.moveSpeedX = this.isNearSkill ? direction : -2 * direction;
    owner.isStopUpdateMove = true;
    const distance = this.distance(target);
    if (this.isNearSkill ? distance <= BattleConst.nearDis : distance > BattleConst.midDis) {
      this.endMove();
      return;
    }
    this.reportMove();
    owner.changeActionState(SHActionState.MOVE);
    owner.timerLoop(this.moveMs, this, this.updateMove);
  }

  updateMove(): void {
    const { owner, target } = this;
    if (!target) return;
    const direction = target.x < owner.x ? -1 : 1;
    if (direction * owner.moveSpeedX <= 0 && this.distance(target) >= BattleConst.farDis) {
      this.endMove();
      this.play(target);
      return;
    }
    if (!owner.canActon(SHActionState.MOVE)) {
      // If the unit was stunned before the first step, the end of the stun doesn't free it.
      if (owner.actionState === SHActionState.MOVE) this.endMove();
      else this.stopMove();
      return;
    }
    owner.pos(owner.x + this.moveStep, owner.y);
    const distance = this.distance(target);
    if (this.isNearSkill ? distance <= BattleConst.nearDis : distance >= BattleConst.farDis) {
      this.endMove();
      this.play(target);
    } else this.reportMove();
  }

  /** True if the cast goes on. */
  sing(): boolean {
    const { owner, battleScene, lo } = this;
    if (!owner.active) return false;
    if (!owner.canActon(SHActionState.IDLE)) {
      owner.skills.clearPlaySkill();
      return false;
    }
    if (!this.selectAgain()) {
      owner.skills.clearPlaySkill();
      owner.changeActionState(SHActionState.IDLE);
      return false;
    }
    owner.changeActionState(SHActionState.SING);
    this.pauseForPartner();
    battleScene.event(SHEventType.SING, owner, this);
    if (this.specifiedTarget.length > 0) this._curSelectUnits = this.specifiedTarget;
    this.faceTarget();
    owner.moves.stop();
    const context = new SHBattleContext(this.newSkillContext(0));
    SHPassiveMgr.execPassive(owner, owner, owner, context, SHPassivePhase.SING);
    const gain = lo.addMp > 0 ? owner.formula.ENERGY_REGEN(lo.addMp) : lo.addMp;
    this.intensity = 1;
    const cost = lo.costMp > 0 && battleScene.battleMode.costMp ? this.skillCostMp(owner.attrs, context) : 0;
    SHAttrCalc.modifyOtherAttr(owner, owner, 'MP', gain, context);
    if (lo.addAnger > 0) {
      SHAttrCalc.modifyOtherAttr(owner, owner, 'ANGER', owner.formula.ANGER_HEAL(lo.addAnger), context);
    }
    this.startCd();
    if (owner.hasUnitState(UnitState.PIERCE_SKILL)) {
      this.pierce();
      return true;
    }
    if (lo.suspendTarget) this.holdTargets();
    this.reportSing();
    owner.timerOnce(this.skillCfg.singTime, this, this.release, [cost], false);
    if (owner.fighter && this.maConfigLo) owner.fighter.useSkill(this.maConfigLo.id);
    else owner.normalTimes++;
    return true;
  }

  /** Keeps the targets from acting. Interrupted casts are credited to the martial art. */
  private holdTargets(): void {
    const { owner, maConfigLo } = this;
    for (const unit of this._curSelectUnits) {
      const isBroken = unit.flagHitCooldownActive(owner, this.skillCfg.afterTime, true);
      if (isBroken && maConfigLo) owner.fighter?.breakSkill(maConfigLo.id);
    }
  }

  /** Spends the MP, which decides the cast's strength. Returns the amount. */
  skillCostMp(attrs: SHAttrComp, context: SHBattleContext): number {
    const { owner, lo } = this;
    const { formula, skills } = owner;
    SHPassiveMgr.execPassive(owner, owner, owner, context, SHPassivePhase.SING);
    const boost = attrs.getAttr('MP_CONSUME_BOOST') + context.getEffectValue(owner, 'MP_CONSUME_BOOST');
    const cost = boost > 0 ? Math.floor(this.costMp * (1 + boost)) : this.costMp;
    let spent = Math.min(cost, attrs.mp);
    if (owner.hasUnitState(UnitState.BAN_MP_CONSUME)) spent = 0;
    if (skills.costMpFree) spent = this.costMp;
    this.intensity =
      spent >= lo.standardMp ? formula.MP_UN_LINEAR(spent, lo.standardMp) : formula.MP_LINEAR(spent, lo.standardMp);
    if (skills.costMpFree) {
      skills.costMpFree = false;
      spent = 0;
    }
    attrs.skillCostMP(spent);
    this.battleScene.event(SHEventType.COST_MP, owner, spent);
    const restore = attrs.getAttr('MP_RESTORE');
    if (restore > 0) SHAttrCalc.modifyOtherAttr(owner, owner, 'MP', Math.floor(spent * restore), context);
    return spent;
  }

  release(cost: number): boolean {
    const { owner } = this;
    if (!owner.active) return false;
    if (!owner.canActon(SHActionState.SING)) {
      if (owner.actionState === SHActionState.RELEASE) owner.changeActionState(SHActionState.IDLE);
      return false;
    }
    if (this._curSelectUnits.length === 0) return false;
    owner.changeActionState(SHActionState.RELEASE);
    this.addReport(this.getReleaseReport(this._curSelectUnits));
    this.effect(cost);
    owner.skills.clearBeBreak();
    return true;
  }

  effect(cost: number): boolean {
    if (!this.owner.active || this._curSelectUnits.length === 0) return false;
    this.execEffect(cost);
    return true;
  }

  /** `elapsed`: ms since the start of the cast. */
  protected override newSkillContext(elapsed = this.skillCfg.singTime): SHSkillContext {
    const context = new SHSkillContext(this);
    context.endTime = this.execTime + this.skillCfg.afterTime - elapsed;
    return context;
  }

  protected get isNearSkill(): boolean {
    return this.skillCfg.skillPos === SkillPosType.near;
  }

  /** Selects the targets again. False if there are none. */
  protected selectAgain(): boolean {
    this.dodgeUnit = [];
    this._curSelectUnits = this.selector.exec();
    this.faceTarget();
    return this._curSelectUnits.length > 0;
  }

  protected faceTarget(): void {
    const [first] = this._curSelectUnits;
    if (first) this.owner.face = this.owner.x < first.x;
  }

  protected startCd(): void {
    const { formula } = this.owner;
    this.playTime = this.execTime + (this.isNormal ? formula.NORMAL_CD(this.cdTime) : formula.CD_REDUCE(this.cdTime));
  }

  protected reportSing(): void {
    this.addReport(this.getSingReport(this._curSelectUnits, this.owner.face, 0));
  }

  private get moveMs(): number {
    return this.isNearSkill ? DASH_MS : BACK_JUMP_MS;
  }

  private get moveStep(): number {
    return this.moveMs * this.owner.moveSpeedX * SHBattleConfig.cameraStartSpeed;
  }

  private distance(target: SHUnit): number {
    return Math.abs(this.owner.x - target.x);
  }

  private stopMove(): void {
    this.timer.clear(this, this.updateMove);
    this.owner.isStopUpdateMove = false;
  }

  private endMove(): void {
    this.stopMove();
    this.owner.changeActionState(SHActionState.IDLE);
  }

  /** Reports the end point of the next step. */
  private reportMove(): void {
    const { owner } = this;
    this.addReport({
      type: BattleReportType.SKILL_MOVE,
      owner: owner.id,
      time: this.execTime,
      costTime: this.moveMs,
      pointX: owner.x + this.moveStep,
      pointY: owner.y,
      face: owner.face,
      moveType: this.isNearSkill ? SHMoveType.DASH : SHMoveType.BACK_JUMP,
    });
  }

  /** Pauses the other units during the entrance of a companion. */
  private pauseForPartner(): void {
    const { owner, battleScene } = this;
    if (owner.data.type !== BattleUnitType.PARTNER) return;
    if (battleScene.battleMode.battleMoleType === SHBattleMoleType._1VN) return;
    battleScene.sceneTimePause(this.skillCfg.afterTime + SHBattleConfig.XIAKE_ENTER_TIME, owner);
  }

  /** Ends the cast after its SING record and removes the buff that causes this. */
  private pierce(): void {
    this.reportSing();
    const state = this.owner.buffs.getBuffState(SHBuffEffectType.PIERCE_SKILL);
    if (state) SHBuffMgr.removeBuff(this.owner, state, new SHBattleContext(), null);
  }
}
