import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import type { BattleRecord, DeathRecord, MoveRecord, UnitReport } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { BattleUnitType } from '../data/BattleUnitType';
import { UnitState } from '../data/UnitState';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHFighter } from './SHFighter';
import { SHTimerGroup } from './SHTimerGroup';
import { SHUnitBody } from './SHUnitBody';
import type { SHUnitInitData } from './SHUnitInitData';

const REGENERATION_MS = 5000;

/** One fighter on the field. */
export class SHUnit extends SHUnitBody {
  /** Towards larger x. */
  face = false;
  healVal = 0;
  damage = 0;
  endureDamgeVal = 0;
  dodgeBodyTimes = 0;
  /** Skills of others that it has interrupted. */
  breakSkillTimes = 0;
  normalDamage = 0;
  normalTimes = 0;
  moveSpeedX = 0;
  /** The end of its cast and of its being hit; an interruption drops them. */
  readonly _singleTimer = new SHTimerGroup(this);
  hitCooldownTime = 0;
  buildDieReport = false;
  /** Deaths that it caused and that are told when its cast ends. */
  deathReports: DeathRecord[] = [];
  /** While others hear of its death: the record, and the list in which it waits to be told. */
  waitingDeath: { record: DeathRecord; list: BattleRecord[] } | null = null;
  autoReleaseAngerSkill = true;
  traumaAdd = false;
  /** Ids of the units that share its damage. */
  shareDamageUnits: string[] = [];
  localTime = 0;
  dodgeTime = 0;
  /** While true its moves are not told. */
  isStopUpdateMove = false;
  private readonly moveRecord: MoveRecord = {
    type: BattleReportType.MOVE,
    owner: '',
    time: 0,
    pointX: 0,
    pointY: 0,
    face: false,
    costTime: 1,
  };

  override onAwake(
    scene: SHBattleScene,
    id: string,
    build: SHUnitInitData,
    isAttack: boolean,
    fighter: SHFighter | null,
  ): void {
    this.battleScene = scene;
    this.timer = scene.timer;
    this.id = id;
    this.isAttack = isAttack;
    this.fighter = fighter;
    this.data.init(build);
    this.actionState = SHActionState.IDLE;
    this.stateMap.clear();
    this.deathReports = [];
    this.shareDamageUnits = [];
    this.autoReleaseAngerSkill = true;
    this.buildDieReport = this.traumaAdd = this.isStopUpdateMove = this.face = false;
    this.healVal = this.damage = this.endureDamgeVal = this.normalDamage = this.normalTimes = 0;
    this.dodgeBodyTimes = this.breakSkillTimes = this.moveSpeedX = this.hitCooldownTime = 0;
    this.localTime = this.dodgeTime = 0;
    this.point.reset();
    if (this.data.type !== BattleUnitType.PARTNER) this.initTimeRecover();
  }

  override onEnable(): void {
    this.on(SHEventType.POSITION_CHANGE, this, this.onUnitPosChange);
  }

  override onDispose(): void {
    const death = this.createDieReport();
    if (death) this.battleScene.addReport(death);
    this.timer.clearAll(this._singleTimer);
    this.hitCooldownTime = 0;
    this.data.disposeObj();
    this.fighter = null;
  }

  /** Back to the scene's pool. */
  recover(): void {
    this.recoverHitCooldownActive();
    this.battleScene.pool.recover(this);
  }

  /** A hit keeps the unit from acting for `ms`. `caster`: who is credited. True when that interrupted it. */
  flagHitCooldownActive(caster: SHUnit | null, ms: number, isReported: boolean): boolean {
    if (this.isAttack && this.battleScene.battleMode.canMove) return false;
    if (this.hasUnitState(UnitState.IMMUNE_BREAK)) return false;
    if (this.actionState !== SHActionState.MOVE && this.skills.curSkill?.lo.notBeBreak) return false;
    if (caster) caster.breakSkillTimes++;
    this.timer.clearAll(this._singleTimer);
    this.skills.beBreak();
    this.skills.clearPlaySkill();
    const byPartner = caster?.data.type === BattleUnitType.PARTNER;
    this.setHitCooldownActive(byPartner ? SHActionState.PARTNER_HIT : SHActionState.BE_HIT, isReported);
    this.hitCooldownTime = Math.max(ms, this.hitCooldownTime);
    this.timer.once(ms, this._singleTimer, this.recoverHitCooldownActive, null, false);
    return true;
  }

  setHitCooldownActive(state: SHActionState, isReported: boolean): void {
    if (this.actionState === SHActionState.PARTNER_HIT) return;
    this.actionState = state;
    if (!isReported) return;
    this.battleScene.addReport({
      type: BattleReportType.BE_BREAK_SKILL,
      owner: this.id,
      time: this.battleScene.execTime,
    });
  }

  recoverHitCooldownActive(): void {
    this.hitCooldownTime = 0;
    const isHit = this.actionState === SHActionState.BE_HIT || this.actionState === SHActionState.PARTNER_HIT;
    if (isHit) this.actionState = SHActionState.IDLE;
  }

  /** Healing above 0, else damage, that this unit did to others. */
  changeOtherHp(value: number): void {
    if (value > 0) this.healVal += value;
    else this.damage -= value;
  }

  endureDamage(value: number): void {
    this.endureDamgeVal -= value;
  }

  initTimeRecover(): void {
    const { type } = this.battleScene;
    // Not hasted: the first wait would otherwise depend on what the pooled unit was before.
    if (!((BattleConfigLO.get(type)?.maxTime ?? 0) > 0)) return;
    const handler = this.timer.loop(REGENERATION_MS, this, this.timeRecover, null, false, false, this);
    if (handler) handler.unitId = this.id;
  }

  timeRecover(): void {
    if (!(this.attrs.hp > 0)) return;
    const regeneration = this.attrs.getAttr('HP_REGEN');
    if (!(regeneration > 0)) return;
    const heal = this.attrs.hpMax * regeneration;
    const attrChange = this.attrs.modify(this, 'HP', heal, new SHBattleContext(), []);
    if (!attrChange) return;
    const time = this.battleScene.execTime;
    this.battleScene.addReport({ owner: this.id, time, type: BattleReportType.TIME_RECOVER, attrChange });
  }

  /** Without telling anybody. */
  moveTo(x: number, y: number): void {
    this.point.setTo(x, y);
  }

  getReport(): UnitReport {
    return { id: this.id, isAttack: this.isAttack, data: this.data.getReport() };
  }

  /** The record of its death, once a life. */
  createDieReport(): DeathRecord | null {
    if (this.buildDieReport || !this.isDie()) return null;
    this.buildDieReport = true;
    return this.getDieReport();
  }

  /** For a unit that comes back: whoever watches must have seen it die. */
  tellDeath(): void {
    const { waitingDeath, battleScene } = this;
    // Where the dead leave the field a told death would take it away. There it is forgotten, once the unit stands again.
    const isForgotten = battleScene.unitMgr.leavesWhenDead(this);
    if (!waitingDeath || (isForgotten && this.isDie())) return;
    const { record, list } = waitingDeath;
    this.waitingDeath = null;
    const at = list.indexOf(record);
    if (at < 0) return;
    list.splice(at, 1);
    if (!isForgotten) battleScene.addReport(record);
  }

  /** The deaths that it caused and that nobody has heard of yet. */
  tellVictims(): void {
    for (const death of this.deathReports.splice(0)) this.battleScene.addReport(death);
  }

  getDieReport(): DeathRecord {
    return { type: BattleReportType.DEATH, owner: this.id, time: this.battleScene.execTime };
  }

  private onUnitPosChange(): void {
    if (this.isStopUpdateMove) return;
    const { moveRecord, position } = this;
    moveRecord.owner = this.id;
    moveRecord.time = this.battleScene.execTime;
    moveRecord.pointX = position.x;
    moveRecord.pointY = position.y;
    moveRecord.face = this.face;
    this.battleScene.addReport(moveRecord);
  }
}
