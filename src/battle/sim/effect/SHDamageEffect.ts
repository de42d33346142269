import { hostConsole } from '#framework/core/hostConsole';
import { SHActionState } from '../core/SHActionState';
import type { SHBattleContext } from '../core/SHBattleContext';
import type { SHSkillContext } from '../core/SHSkillContext';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import { simLog } from '../core/simLog';
import { BattleConst } from '../data/BattleConst';
import type { AttrChange, BattleRecord, DamageRecord, UnitAttrChange } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { DamageState } from '../data/DamageState';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import type { SHEffectChain } from '../skill/SHEffectChain';
import { SHSkillHelper } from '../skill/SHSkillHelper';
import { SHAttrCalc } from '../unit/SHAttrCalc';
import type { Coefficients, SHFormulaComp } from '../unit/SHFormulaComp';
import type { SHUnit } from '../unit/SHUnit';
import { rollExtraDamage } from './rollExtraDamage';
import { type HitResult, MISS, SHSkillEffect } from './SHSkillEffect';

/** The elements of martial arts, in the order in which their damage is dealt and random numbers are drawn. */
export const ELEMENTS = ['BING', 'HUO', 'XUAN', 'DU'] as const;

/**
 * One hit of a skill. The server has the same order of random numbers and changes, so it must stay as it is. Other
 * kinds of damage override the methods from `getDamageConffiect` to `damageAfter`.
 */
export abstract class SHDamageEffect extends SHSkillEffect {
  override exec(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    return this.exe0(caster, target, chain, context);
  }

  /** Runs exactly one hit. */
  exe0(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    const cast = context.skillContext;
    if (!this.canHit(caster, target, chain, context) || !cast) return MISS;
    const { skill } = cast;
    const { formula } = caster;
    const coefficients = this.getDamageConffiect(this.owner, target, chain, context);
    const isPvp = SHSkillHelper.isPvp(this.owner);
    SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_START);
    if (caster.isAttack !== target.isAttack) {
      SHPassiveMgr.execSkillPassive(target, caster, target, context, SHPassivePhase.EFFECT_START_DEFENCE);
    }
    if (caster.actionState !== SHActionState.RELEASE) return MISS;
    const isCritical = formula.CRITICAL(target, context);
    const base = this.damageFormula(formula, coefficients, target, isPvp, context, isCritical) * skill.intensity;
    if (!formula.HIT_RATE(target, skill.intensity, context)) {
      context.addTempInfo(target, SHTempInfoKey.DODGE, true);
      context.addTempInfo(target, SHTempInfoKey.BASE_DAMAGE, -base * cast.per);
      this.passivesOfMiss(caster, target, chain, context);
      return { hit: false, valueReport: this.missReport(caster, target, chain) };
    }
    const isBlocked = formula.BLOCK(target, context);
    const damage = formula.SKILL_DAMAGE(isCritical, isBlocked, target, base, context);
    const state = this.markHit(caster, target, context, isCritical, isBlocked);
    const thorns = skill.isPhsy ? this.thorns(caster, target, damage) : 0;
    const share = this.hitShare(cast);
    const dealt = this.getDamage(caster, target, chain, context, damage) * share;
    this.stage(caster, target, context, dealt, thorns * share, base * share);
    const wasDead = target.isDie();
    const reports: BattleRecord[] = [];
    this.extraDamage(caster, target, context, base * share);
    this.elementDamage(context, formula, target);
    const changes = this.execPassive(caster, target, chain, context, reports, wasDead);
    return { hit: true, valueReport: this.hitReport(caster, target, chain, state, changes, reports) };
  }

  abstract getDamageConffiect(
    owner: SHUnit,
    target: SHUnit,
    chain: SHEffectChain,
    context: SHBattleContext,
  ): Coefficients;

  /** Computes the base damage. */
  damageFormula(
    formula: SHFormulaComp,
    coefficients: Coefficients,
    target: SHUnit,
    isPvp: boolean,
    context: SHBattleContext,
    isCritical: boolean,
  ): number {
    context.addTempInfo(this.owner, SHTempInfoKey.BE_CRITICAL, isCritical);
    const isPhysical = context.skillContext?.skill.isPhsy ?? false;
    return formula.BASE_DAMAGE(coefficients, target, isPvp, isPhysical, isCritical, context);
  }

  /** The damage after block, before it is multiplied by the section's share. */
  getDamage(
    _caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    _context: SHBattleContext,
    damage: number,
  ): number {
    return damage;
  }

  /** The share of the skill's damage for one hit. */
  protected hitShare(cast: SHSkillContext): number {
    return cast.per;
  }

  /** Applies the element damage of the skill's martial art at once. */
  elementDamage(context: SHBattleContext, formula: SHFormulaComp, target: SHUnit, share = 1): void {
    const attrs = context.skillContext?.skill.maSkillInfo?.attrs;
    if (!attrs) return;
    const caster = formula.owner;
    const elementDamage: Record<string, number> = {};
    const valueReports: BattleRecord[] = [];
    let attrChange: AttrChange = {};
    for (const element of ELEMENTS) {
      const amount = attrs[element] ? formula.ELEMENT_DAMAGE(target, 0, element, context) * share : 0;
      if (amount === 0) continue;
      const change = target.attrs.modify(caster, 'HP', -amount, context, valueReports);
      elementDamage[element] = Object.values(change ?? {}).reduce((sum, value) => sum + Math.min(value, 0), 0);
      attrChange = SHAttrCalc.mergeRecord(attrChange, change);
    }
    if (Object.keys(elementDamage).length === 0) return;
    this.battleScene.addReport({
      type: BattleReportType.ELEMENT_DAMAGE,
      casterId: caster.id,
      owner: target.id,
      time: this.battleScene.execTime,
      elementDamage,
      attrChange,
      valueReports,
    });
  }

  /** Runs the passives that change the computed hit, applies the hit, and runs the passives after it. */
  execPassive(
    caster: SHUnit,
    target: SHUnit,
    chain: SHEffectChain,
    context: SHBattleContext,
    reports: BattleRecord[],
    wasDead: boolean,
  ): UnitAttrChange {
    if (!wasDead) {
      SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_ADJUST);
      if (caster.isAttack !== target.isAttack) {
        SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_ADJUST_ENEMY);
      }
      SHPassiveMgr.execPassive(target, caster, target, context, SHPassivePhase.EFFECT_DEFENCE);
    }
    const pending = context.getValue(target, 'HP');
    if (BattleConst.LOG) {
      hostConsole.log('技能伤害:', context.skillContext?.skill.skillId, this.owner.id, target.id, pending);
    }
    const changes = SHAttrCalc.modifyAttr(caster, context, reports);
    if (!wasDead) SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_END);
    this.damageAfter(caster, target, chain, context, pending, changes, reports);
    return changes;
  }

  /** Called after the hit was applied, and also after a miss. `pending`: the HP change prepared for the target. */
  damageAfter(
    _caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    _context: SHBattleContext,
    _pending: number,
    _changes: UnitAttrChange,
    _reports: BattleRecord[],
  ): void {}

  /** False if the target is the caster itself. */
  protected canHit(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): boolean {
    if (!this.active) return false;
    if (caster !== target) return true;
    simLog.warn('自己不能攻击自己', context.skillContext?.skill.lo.id, chain.config?.id);
    return false;
  }

  /** Notes the result of the hit and returns its `DamageState` bits. */
  protected markHit(
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    isCritical: boolean,
    isBlocked: boolean,
  ): number {
    if (isCritical) {
      context.addTempInfo(target, SHTempInfoKey.BE_CRITICAL, true);
      context.addTempInfo(caster, SHTempInfoKey.CRITICAL, true);
    }
    return (isCritical ? DamageState.CRITICAL : DamageState.HIT) | (isBlocked ? DamageState.BLOCK : 0);
  }

  /** Decides by chance whether the target's thorns act, and returns their damage to the caster. */
  protected thorns(caster: SHUnit, target: SHUnit, damage: number): number {
    return this.battleScene.isHit(target.getAttr('THORNS')) ? target.formula.THORNS_DAMAGE(damage, caster) : 0;
  }

  /** Prepares damage, life steal and thorns, all multiplied by the section's share. */
  protected stage(
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    damage: number,
    thorns: number,
    base: number,
  ): void {
    context.addTempInfo(target, SHTempInfoKey.BASE_DAMAGE, -base);
    context.addValue(caster, 'HP', caster.formula.HIT_RECOVER(target, damage));
    context.addValue(target, 'HP', -damage);
    context.addValue(caster, 'HP', -thorns);
    context.addValue(target, 'HP', -damage * (context.skillContext as SHSkillContext).skillDamageAddition);
  }

  protected extraDamage(caster: SHUnit, target: SHUnit, context: SHBattleContext, base: number): void {
    rollExtraDamage(caster, target, base, context);
  }

  protected hitReport(
    caster: SHUnit,
    target: SHUnit,
    chain: SHEffectChain,
    state: number,
    changes: UnitAttrChange,
    valueReports: BattleRecord[],
    derateDamage = 0,
  ): DamageRecord {
    return {
      castId: caster.id,
      owner: target.id,
      type: BattleReportType.Damage,
      time: this.battleScene.execTime,
      effectId: chain.config?.id ?? '',
      state,
      id2AttrChange: changes,
      dodge: target.actionState === SHActionState.DODGE,
      valueReports,
      derateDamage,
    };
  }

  /** Runs the passives after a miss. Its record has no changes, so their changes of HP are reported separately. */
  protected passivesOfMiss(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): void {
    const changes = this.execPassive(caster, target, chain, context, [], target.isDie());
    const { battleScene } = this;
    for (const [owner, attrChange] of Object.entries(changes)) {
      if (!attrChange.HP && !attrChange.SHIELD) continue;
      const time = battleScene.execTime;
      battleScene.addReport({ type: BattleReportType.VALUE_REPORT, owner, time, attrChange, valueReports: null });
    }
  }

  protected missReport(caster: SHUnit, target: SHUnit, chain: SHEffectChain, derateDamage = 0): DamageRecord {
    const record = this.hitReport(caster, target, chain, DamageState.DODGE, {}, [], derateDamage);
    return { ...record, id2AttrChange: null, dodge: false, valueReports: null };
  }
}
