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

/** One fighter of a battle. */
export class SHUnit extends SHUnitBody {
  /** True if the unit faces right. */
  face = false;
  healVal = 0;
  damage = 0;
  endureDamgeVal = 0;
  dodgeBodyTimes = 0;
  /** The number of casts by others that it has interrupted. */
  breakSkillTimes = 0;
  normalDamage = 0;
  normalTimes = 0;
  moveSpeedX = 0;
  /** Schedules the end of its cast and of its reaction to hits. An interruption cancels both. */
  readonly _singleTimer = new SHTimerGroup(this);
  hitCooldownTime = 0;
  buildDieReport = false;
  /** Deaths caused by this unit, to be reported at the end of its cast. */
  deathReports: DeathRecord[] = [];
  /** Set while passives react to the unit's death: its record, and the list for the report. */
  waitingDeath: { record: DeathRecord; list: BattleRecord[] } | null = null;
  autoReleaseAngerSkill = true;
  traumaAdd = false;
  /** Ids of the units that share its damage. */
  shareDamageUnits: string[] = [];
  localTime = 0;
  dodgeTime = 0;
  /** True while its moves aren't reported. */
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

  /** Returns the unit to the scene's pool. */
  recover(): void {
    this.recoverHitCooldownActive();
    this.battleScene.pool.recover(this);
  }

  /** Stops the unit for `ms` after a hit, credited to `caster`. True if this has interrupted it. */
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

  /** Counts what this unit did to others: healing is positive, and damage negative. */
  changeOtherHp(value: number): void {
    if (value > 0) this.healVal += value;
    else this.damage -= value;
  }

  endureDamage(value: number): void {
    this.endureDamgeVal -= value;
  }

  initTimeRecover(): void {
    const { type } = this.battleScene;
    // Without haste, as the first interval would otherwise use that of the reused unit's last battle.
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

  /** Moves the unit without a report. */
  moveTo(x: number, y: number): void {
    this.point.setTo(x, y);
  }

  getReport(): UnitReport {
    return { id: this.id, isAttack: this.isAttack, data: this.data.getReport() };
  }

  /** Creates the record of its death, only once per life. */
  createDieReport(): DeathRecord | null {
    if (this.buildDieReport || !this.isDie()) return null;
    this.buildDieReport = true;
    return this.getDieReport();
  }

  /** Reports the death of a unit before its revival, as it must be seen to die first. */
  tellDeath(): void {
    const { waitingDeath, battleScene } = this;
    // Where the dead leave the field, a reported death would remove the unit, so it is dropped once the unit is
    // revived.
    const isForgotten = battleScene.unitMgr.leavesWhenDead(this);
    if (!waitingDeath || (isForgotten && this.isDie())) return;
    const { record, list } = waitingDeath;
    this.waitingDeath = null;
    const at = list.indexOf(record);
    if (at < 0) return;
    list.splice(at, 1);
    if (!isForgotten) battleScene.addReport(record);
  }

  /** Reports the deaths caused by this unit that aren't reported yet. */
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
