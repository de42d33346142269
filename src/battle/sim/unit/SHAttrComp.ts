import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { SHBuffEffectType } from '../buff/SHBuffEffectType';
import { SHActionState } from '../core/SHActionState';
import type { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import type { SHSceneTimer } from '../core/SHSceneTimer';
import { simLog } from '../core/simLog';
import type { AttrChange, BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { BattleType } from '../data/BattleType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { UnitState } from '../data/UnitState';
import { SHAttrCalc } from './SHAttrCalc';
import type { SHUnit } from './SHUnit';
import { SHUnitComp } from './SHUnitComp';

/** The present attributes of one unit, kept within their limits. A missing attribute is 0. */
export class SHAttrComp extends SHUnitComp {
  /** Battle time until which the unit gains no anger. */
  nextObtainAngerTime = 0;
  /** True if the unit was already revived. */
  reviveFlag = false;
  /** The discount on the MP cost of the next skill, as a share. */
  derateMp = 0;
  private _originAttr: Record<string, number> = {};

  override add(owner: SHUnit, timer: SHSceneTimer): void {
    super.add(owner, timer);
    this.reviveFlag = false;
    this.derateMp = 0;
    this.begin();
  }

  /**
   * Stores the present attributes as those of the start. A unit starts with full MP, and its HP is also its maximum if
   * there is none in its data.
   */
  begin(): void {
    this._originAttr = { ...this.attr };
    if (this.hp > 0 && this.hpMax < 1) this.attr.HP_MAX = this.hp;
    if (this.mp > 0) this.attr.MP_MAX = this.mp;
    else this.attr.MP = this.attr.MP_MAX = SHBattleConfig.DEFAULT_MP_MAX;
  }

  init(): void {
    this.nextObtainAngerTime = 0;
  }

  get attr(): Record<string, number> {
    return this.owner.data.attr;
  }

  get hp(): number {
    return this.attr.HP ?? 0;
  }

  get hpMax(): number {
    return this.attr.HP_MAX ?? 0;
  }

  get mp(): number {
    return this.attr.MP ?? 0;
  }

  get mpMax(): number {
    return this.attr.MP_MAX ?? 0;
  }

  get anger(): number {
    return this.attr.ANGER ?? 0;
  }

  get hpPer(): number {
    return this.hp / this.hpMax;
  }

  get mpPer(): number {
    return this.mp / this.mpMax;
  }

  getAttr(name: string): number {
    return this.attr[name] ?? 0;
  }

  /** The value at the start of the battle. */
  getOriginAttr(name: string): number {
    return this._originAttr[name] ?? 0;
  }

  /** Changes this unit by the rules of `SHAttrCalc.modifySingleAttr`. */
  modify(
    source: SHUnit | null,
    name: string,
    amount: number,
    context: SHBattleContext,
    reports: BattleRecord[],
  ): AttrChange | null {
    return SHAttrCalc.modifySingleAttr(source, this.owner, name, amount, context, reports);
  }

  /** Changes the attribute directly, without shields, bans and statistics. */
  changeVal(name: string, delta: number): void {
    if (Number.isNaN(delta)) {
      simLog.error('changeVal is NaN:property:', name);
      return;
    }
    if (name === 'HP') this.changeHP(delta);
    else if (name === 'MP') this.changeMP(delta);
    else if (name === 'ANGER') this.changeAnger(delta);
    else if (name === 'HASTE') this.changeHaste(delta);
    else {
      this.attr[name] = this.getAttr(name) + delta;
      if (name === 'HP_MAX' && this.hp > this.hpMax) this.attr.HP = this.hpMax;
    }
    if (name !== 'ANGER' || !this.owner.autoReleaseAngerSkill) return;
    if (this.anger >= BattleConfigValueLO.ANGER_SKILL_COST) this.battleScene.unitActionAngerSkill(this.owner);
  }

  update(changes: Readonly<Record<string, number>>): void {
    if (!this.enable) return;
    for (const [name, delta] of Object.entries(changes)) {
      if (name === 'HP') this.changeHP(delta);
      else if (name === 'MP') this.changeMP(delta);
      else if (name === 'ANGER') this.changeAnger(delta);
      else this.attr[name] = this.getAttr(name) + delta;
    }
  }

  /** True if the change counts as damage or healing. HP can fall below 0. */
  changeHP(delta: number): boolean {
    const { owner, battleScene } = this;
    if (Number.isNaN(delta)) {
      simLog.error('changeHP is NaN:val:', delta);
      this.timer.hasError = true;
      return false;
    }
    if (delta < 0 && owner.hasUnitState(UnitState.IMMOBI_DAMAGE)) {
      return battleScene.type === BattleType.HANG_MONSTER.name;
    }
    if (!this.enable || delta === 0) return false;
    this.attr.HP = Math.min(this.hp + delta, this.hpMax);
    if (this.hp > 0) return true;
    if (!owner.isAttack && battleScene.battleMode.battleMoleType === SHBattleMoleType._1VN) {
      owner.addUnitState(UnitState.DEATH);
      battleScene.event(SHEventType.ON_UNIT_EMPTYHP, this);
    } else if (!owner.hasUnitState(UnitState.DEATH)) owner.addUnitState(UnitState.DEATH);
    return true;
  }

  changeMP(delta: number): void {
    if (!this.enable || !delta) return;
    this.attr.MP = Math.max(0, Math.min(this.mp + delta, this.mpMax));
  }

  changeAnger(delta: number): void {
    if (!this.enable || !delta) return;
    const { ANGER_MAX } = this.attr;
    const anger = this.anger + delta;
    this.attr.ANGER = Math.max(0, ANGER_MAX ? Math.min(anger, ANGER_MAX) : anger);
  }

  /** Also adjusts the remaining waiting times of the unit. */
  changeHaste(delta: number): void {
    this.attr.HASTE = this.getAttr('HASTE') + delta;
    this.timer.fixUnitHandler(this.owner.formula.HASTE(this.attr.HASTE), this.owner.id);
  }

  /** Pays for a skill, with the discounts of buffs and start effects. */
  skillCostMP(amount: number): void {
    let reduction = this.derateMp;
    for (const state of this.owner.getBuffStateByEffectType(SHBuffEffectType.REDUCE_MP_COST_PER)) {
      reduction += Number(state.contentObj) || 0;
    }
    this.derateMp = 0;
    this.changeMP(-amount * (1 - reduction));
  }

  derateMpCostPer(share: number): void {
    this.derateMp += share;
  }

  setHP(hp: number): void {
    if (!this.enable) return;
    this.attr.HP = hp;
    if (hp > 0) return;
    this.owner.states.addState(UnitState.DEATH);
    this.battleScene.event(SHEventType.DIE, this.owner);
    this.battleScene.event(SHEventType.ON_UNIT_EMPTYHP, this);
  }

  setMP(mp: number): void {
    if (this.enable) this.attr.MP = mp;
  }

  /** Works once a battle. */
  revive(hp?: number): void {
    if (this.reviveFlag) return;
    this.reviveFlag = true;
    this.tianCan(hp);
    this.reportRevival();
  }

  /** Revives the unit any number of times, without a record. */
  tianCan(hp?: number): void {
    const { owner } = this;
    owner.removeUnitState(UnitState.DEATH);
    owner.tellDeath();
    owner.changeActionState(SHActionState.IDLE);
    this.attr.HP = hp || 1;
    owner.buildDieReport = false;
    owner.data.initPoint.setTo(owner.x, owner.y);
  }

  tianCanRevive(): void {
    this.owner.data.initPoint.setTo(this.owner.x, this.owner.y);
    this.reportRevival();
  }

  private reportRevival(): void {
    const { owner, battleScene } = this;
    battleScene.addReport({
      owner: owner.id,
      type: BattleReportType.REVIVE,
      time: battleScene.execTime,
      hp: this.hp,
      unit: owner.getReport(),
    });
  }
}
