import { hostConsole } from '#framework/core/hostConsole';
import { FormulaLO } from '#tables/attribute/FormulaLO';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { ElementLvConfigLO } from '#tables/battle/ElementLvConfigLO';
import type { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import { BattleConst } from '../data/BattleConst';
import { BattleUnitType } from '../data/BattleUnitType';
import { UnitState } from '../data/UnitState';
import {
  BLOCK_DAMAGE_Data,
  CD_REDUCE_Data,
  CLIQUE_DAMAGE_Data,
  CRIT_DAMAGE_Data,
  DAMAGE_BOOST_Data,
  DARTS_DAMAGE_Data,
  DEFAULT_EFFECT_Data,
  DOT_DAMAGE_Data,
  ENERGY_REGEN_Data,
  EXTRA_DAMAGE_Data,
  evaluate,
  HIT_RECOVER_Data,
  MP_LINEAR_Data,
  PASSIVE_FORMUA_DAMAGE_Data,
  SKILL_DAMAGE_Data,
  SKILL_HEAL_Data,
  THORNS_DAMAGE_Data,
} from './formulaInputs';
import { ofTarget, SHChanceFormulas } from './SHChanceFormulas';
import type { SHUnit } from './SHUnit';

/** The first coefficient is a factor, and the second an amount to add. */
export type Coefficients = readonly number[];

/** Inputs of "BATTLE:BASE_DAMAGE" that are always set here. Others are read by their names. */
const SKILL_DAMAGE_FORMULA_KEYS: ReadonlySet<string> = new Set([
  'ATTACK',
  'D_DEFEND',
  'DEF_PEN',
  'SKILL_EFFECT',
  'SKILL_EFFECT_2',
  'DAMAGE_BOOST',
  'D_DAMAGE_REDUCE',
  'EFFECT$STIFLE',
  'EFFECT$CRIT_DAMAGE',
  'EFFECT$CLIQUE',
  'EFFECT$DAMAGE_BOOST',
  'D_RESISTANCE',
]);

/**
 * Computes damage, healing, costs and times from the owner's attributes. The calculations are in the formulas of the
 * tables, and this class provides their inputs.
 */
export class SHFormulaComp extends SHChanceFormulas {
  /** The effect attribute that raises the coefficient of the owner's skills. */
  static readonly SKILL_EFFECT_NAME = 'SKILL_EFFECT';

  /** Base damage of one hit, including the critical bonus. */
  BASE_DAMAGE(
    coefficients: Coefficients,
    target: SHUnit,
    isPvp: boolean,
    isPhysical: boolean,
    isCritical: boolean,
    context: SHBattleContext,
  ): number {
    const attack = this.withBonus('ATTACK', context);
    return this.BASE_DAMAGE_BY_ATTACK(coefficients, target, isPvp, isPhysical, isCritical, context, attack);
  }

  BASE_DAMAGE_BY_ATTACK(
    coefficients: Coefficients,
    target: SHUnit,
    isPvp: boolean,
    isPhysical: boolean,
    isCritical: boolean,
    context: SHBattleContext,
    attack: number,
  ): number {
    if (this.owner.hasUnitState(UnitState.WEAK)) return 0;
    const inputs = SKILL_DAMAGE_Data;
    for (const name of FormulaLO.get('BATTLE:BASE_DAMAGE')?.content?.getFormulaKeys() ?? []) {
      if (!SKILL_DAMAGE_FORMULA_KEYS.has(name)) inputs[name] = this.inputByName(name, target, context);
    }
    inputs.ATTACK = attack;
    inputs.D_DEFEND = ofTarget('DEFEND', target, context);
    inputs.DEF_PEN = this.withBonus('DEF_PEN', context);
    inputs.SKILL_EFFECT = this.skillEffect(coefficients, context);
    inputs.SKILL_EFFECT_2 = coefficients[1] ?? 0;
    inputs.EFFECT$STIFLE = this.STIFLE(target);
    inputs.EFFECT$CRIT_DAMAGE = isCritical ? this.CRIT_DAMAGE(target, 0, context) : 0;
    inputs.EFFECT$CLIQUE = this.CLIQUE_DAMAGE(target, 0, context);
    inputs.D_RESISTANCE = target.getAttr('RESISTANCE');
    inputs.EFFECT$DAMAGE_BOOST = this.DAMAGE_BOOST(target, context, isPvp, isPhysical);
    let damage = evaluate('BATTLE:BASE_DAMAGE', inputs);
    if (this.owner.data.type === BattleUnitType.PARTNER) {
      damage *= Math.max(0.1, 1 + this.attr('XIAKE_BOOST') - target.getAttr('UN_XIAKE_BOOST'));
    }
    if (BattleConst.LOG) {
      const skillId = context.skillContext?.skill.skillId;
      hostConsole.log('技能基础伤害:', skillId, this.owner.id, target.id, damage, { ...inputs });
    }
    return damage;
  }

  DAMAGE_BOOST(target: SHUnit, context: SHBattleContext, isPvp: boolean, isPhysical: boolean): number {
    DAMAGE_BOOST_Data.DAMAGE_BOOST = this.withBonus('DAMAGE_BOOST', context);
    DAMAGE_BOOST_Data.D_DAMAGE_REDUCE = ofTarget('DAMAGE_REDUCE', target, context);
    DAMAGE_BOOST_Data.PHYS_DAMAGE = isPhysical ? this.withBonus('PHYS_DAMAGE', context) : 0;
    DAMAGE_BOOST_Data.D_PHYS_RESIST = isPhysical ? ofTarget('PHYS_RESIST', target, context) : 0;
    DAMAGE_BOOST_Data.SPELL_DAMAGE = isPhysical ? 0 : this.withBonus('SPELL_DAMAGE', context);
    DAMAGE_BOOST_Data.D_MAGIC_RESIST = isPhysical ? 0 : ofTarget('MAGIC_RESIST', target, context);
    DAMAGE_BOOST_Data.ARENA_BOOST = isPvp ? this.withBonus('ARENA_BOOST', context) : 0;
    DAMAGE_BOOST_Data.ARENA_REDUCE = isPvp ? ofTarget('ARENA_REDUCE', target, context) : 0;
    DAMAGE_BOOST_Data.PVE_BOOST = isPvp ? 0 : this.withBonus('PVE_BOOST', context);
    DAMAGE_BOOST_Data.PVE_REDUCE = isPvp ? 0 : ofTarget('PVE_REDUCE', target, context);
    return evaluate('EFFECT:DAMAGE_BOOST', DAMAGE_BOOST_Data);
  }

  /** The bonus of the skill's kind of martial art. 0 for skills without one. */
  CLIQUE_DAMAGE(target: SHUnit, base: number, context: SHBattleContext): number {
    const type = context.skillContext?.skill.maType;
    if (!type) return 0;
    CLIQUE_DAMAGE_Data.BASE_DAMAGE = base;
    CLIQUE_DAMAGE_Data.CLIQUE = this.withBonus(type, context);
    CLIQUE_DAMAGE_Data.D_UN_CLIQUE = target.getAttr(`UN_${type}`);
    return evaluate('EFFECT:CLIQUE', CLIQUE_DAMAGE_Data);
  }

  /** Evaluates a formula whose inputs are plain attributes. Throws if it uses another formula. */
  defaultEffect(key: string, target: SHUnit, context: SHBattleContext): number {
    for (const name of FormulaLO.get(key)?.content?.getFormulaKeys() ?? []) {
      if (name.startsWith('EFFECT$')) throw new Error(`${name} not support`);
      DEFAULT_EFFECT_Data[name] = name.startsWith('D_') ? target.getAttr(name) : this.withBonus(name, context);
    }
    return evaluate(key, DEFAULT_EFFECT_Data);
  }

  /** With a base of 0 it returns only the bonus. */
  CRIT_DAMAGE(target: SHUnit, base: number, context: SHBattleContext): number {
    CRIT_DAMAGE_Data.BASE_DAMAGE = base;
    CRIT_DAMAGE_Data.CRIT_DAMAGE = this.withBonus('CRIT_DAMAGE', context);
    CRIT_DAMAGE_Data.D_CRITDMG_RESIST = target.getAttr('CRITDMG_RESIST');
    return evaluate('EFFECT:CRIT_DAMAGE', CRIT_DAMAGE_Data);
  }

  /** The remaining damage after a block. */
  BLOCK_DAMAGE(target: SHUnit, base: number): number {
    BLOCK_DAMAGE_Data.BASE_DAMAGE = base;
    BLOCK_DAMAGE_Data.D_BLOCK_VALUE = target.getAttr('BLOCK_VALUE');
    BLOCK_DAMAGE_Data.ACC_VALUE = this.attr('ACC_VALUE');
    return evaluate('BATTLE:BLOCK_DAMAGE', BLOCK_DAMAGE_Data);
  }

  /** Final damage of a skill's hit. `damage` already includes the critical bonus. */
  SKILL_DAMAGE(
    _isCritical: boolean,
    isBlocked: boolean,
    target: SHUnit,
    damage: number,
    context: SHBattleContext,
  ): number {
    let final = damage;
    if (isBlocked) {
      final = this.BLOCK_DAMAGE(target, damage);
      context.addTempInfo(target, SHTempInfoKey.BLOCK_DAMAGE, damage - final);
    }
    final += context.skillContext?.extraDamage ?? 0;
    context.skillDamage = final;
    return final;
  }

  /** Final damage of a hidden weapon. */
  DARTS_DAMAGE(
    isCritical: boolean,
    isBlocked: boolean,
    target: SHUnit,
    damage: number,
    context: SHBattleContext,
  ): number {
    const final = isCritical ? this.CRIT_DAMAGE(target, damage, context) : damage;
    return isBlocked ? this.BLOCK_DAMAGE(target, final) : final;
  }

  SKILL_HEAL(coefficients: Coefficients, target: SHUnit, context: SHBattleContext): number {
    SKILL_HEAL_Data.ATTACK = this.attr('ATTACK');
    SKILL_HEAL_Data.D_HEAL_BONUS = target.getAttr('HEAL_BONUS');
    SKILL_HEAL_Data.SKILL_EFFECT = this.skillEffect(coefficients, context);
    SKILL_HEAL_Data.SKILL_EFFECT_2 = coefficients[1] ?? 0;
    return evaluate('BATTLE:BASE_HEAL', SKILL_HEAL_Data);
  }

  /** The damage to an attacker by the owner's thorns. */
  THORNS_DAMAGE(damage: number, attacker: SHUnit): number {
    attacker.battleScene.event(SHEventType.THORNS_DAMAGE, attacker, this.owner);
    THORNS_DAMAGE_Data.BASE_DAMAGE = damage;
    THORNS_DAMAGE_Data.THORNS_DAMAGE = this.attr('THORNS_DAMAGE');
    THORNS_DAMAGE_Data.D_THORNS_RESIST = attacker.getAttr('THORNS_RESIST');
    return evaluate('BATTLE:THORNS_DAMAGE', THORNS_DAMAGE_Data);
  }

  EXTRA_DAMAGE(target: SHUnit, base: number, context: SHBattleContext): number {
    if (this.owner.hasUnitState(UnitState.WEAK)) return 0;
    this.battleScene.event(SHEventType.EXTRA_DAMAGE, this.owner, target, context);
    EXTRA_DAMAGE_Data.BASE_DAMAGE = base;
    EXTRA_DAMAGE_Data.EXTRA_DAMAGE = this.withBonus('EXTRA_DAMAGE', context);
    EXTRA_DAMAGE_Data.D_EXTRA_RESIST = target.getAttr('EXTRA_RESIST');
    return evaluate('BATTLE:EXTRA_DAMAGE', EXTRA_DAMAGE_Data);
  }

  /** One tick of damage over time. */
  BLEED_DAMAGE(target: SHUnit, coefficient: number, context: SHBattleContext): number {
    DOT_DAMAGE_Data.ATTACK = this.attr('ATTACK');
    DOT_DAMAGE_Data.DOT_COEF = coefficient;
    DOT_DAMAGE_Data.DOT = this.withBonus('DOT', context);
    DOT_DAMAGE_Data.UN_DOT = target.getAttr('UN_DOT');
    return evaluate('BATTLE:DOT_DAMAGE', DOT_DAMAGE_Data);
  }

  /** Damage over time after resistance, never more than before. */
  calDotDmage(damage: number, target: SHUnit, context: SHBattleContext): number {
    return damage * (1 + Math.min(this.withBonus('DOT', context) - target.getAttr('UN_DOT'), 0));
  }

  /** HP that the owner regains from a hit. */
  HIT_RECOVER(target: SHUnit, damage: number): number {
    HIT_RECOVER_Data.ATTACK = damage;
    HIT_RECOVER_Data.LIFE_HIT = this.attr('LIFE_HIT');
    HIT_RECOVER_Data.HEAL_BONUS = this.attr('HEAL_BONUS');
    HIT_RECOVER_Data.D_KNOCKBACK_RESIST = target.getAttr('KNOCKBACK_RESIST');
    return evaluate('BATTLE:HIT_RECOVER', HIT_RECOVER_Data);
  }

  /** Cooldown in ms of skills that are not normal ones. */
  CD_REDUCE(cd: number): number {
    CD_REDUCE_Data.BASE_COOLDOWN = cd;
    CD_REDUCE_Data.CD_REDUCE = this.attr('CD_REDUCE');
    return evaluate('BATTLE:SKILL_COOLDOWN', CD_REDUCE_Data);
  }

  NORMAL_CD(cd: number): number {
    return cd;
  }

  /** MP gained. */
  ENERGY_REGEN(base: number): number {
    ENERGY_REGEN_Data.BASE_REGEN = base;
    ENERGY_REGEN_Data.ENERGY_REGEN = this.attr('ENERGY_REGEN');
    return evaluate('BATTLE:ENERGY_REGEN', ENERGY_REGEN_Data);
  }

  /** Strength of a cast that cost less MP than usual. */
  MP_LINEAR(cost: number, standard: number): number {
    return this.strength('BATTLE:MP_LINEAR', cost, standard);
  }

  /** Strength of a cast that cost the usual MP or more. */
  MP_UN_LINEAR(cost: number, standard: number): number {
    return this.strength('BATTLE:MP_UN_LINEAR', cost, standard);
  }

  /** Element damage of the present section. Requires a cast. */
  ELEMENT_DAMAGE(target: SHUnit, coefficient: number, element: string, context: SHBattleContext): number {
    if (this.owner.hasUnitState(UnitState.WEAK)) return 0;
    context.addTempInfo(target, SHTempInfoKey.ELEMENT_DAMAGE_NAME, element);
    const { skillContext } = context;
    const info = skillContext?.skill.maSkillInfo;
    const level = (info?.gemstoneInfos ?? []).reduce((sum, gemstone) => sum + gemstone.lv, 0);
    DARTS_DAMAGE_Data.ATTACK = this.attr('ATTACK');
    DARTS_DAMAGE_Data.ELEMENT_VAL = info?.attrs?.[element] ?? 0;
    DARTS_DAMAGE_Data.A_ELEMENT_RESIST = this.attr(`UN_${element}_REDUCE`);
    DARTS_DAMAGE_Data.D_ELEMENT_RESIST = target.getAttr(`UN_${element}`);
    DARTS_DAMAGE_Data.A_EL_BOOST = this.attr(`${element}_BOOST`);
    DARTS_DAMAGE_Data.D_UN_EL_BOOST = target.getAttr(`UN_${element}_BOOST`);
    DARTS_DAMAGE_Data.A = ElementLvConfigLO.get(level)?.conversionRate ?? 0;
    DARTS_DAMAGE_Data.B = BattleConfigValueLO.ELEMENT_COEFFICIENTS?.get(element) ?? 0;
    DARTS_DAMAGE_Data.C = coefficient;
    const whole = evaluate('BATTLE:ELEMENT_DAMAGE', DARTS_DAMAGE_Data);
    const share = skillContext?.per ?? 1;
    if (BattleConst.LOG) {
      const art = skillContext?.skill.maConfigLo?.name;
      hostConsole.log(`ELEMENT_DAMAGE_${art}_${element}`, whole, share, whole * share, this.battleScene.execTime);
    }
    return whole * share;
  }

  PASSIVE_FORMUA_DAMAGE(target: SHUnit, coefficient: number, damage: number): number {
    for (const name of ['ATTACK', 'HP', 'HP_MAX', 'MP', 'MP_MAX', 'ANGER'] as const) {
      PASSIVE_FORMUA_DAMAGE_Data[name] = this.attr(name);
    }
    PASSIVE_FORMUA_DAMAGE_Data.HP_PER = this.owner.attrs.hpPer;
    PASSIVE_FORMUA_DAMAGE_Data.D_DEFEND = target.getAttr('DEFEND');
    PASSIVE_FORMUA_DAMAGE_Data.COEF = coefficient;
    PASSIVE_FORMUA_DAMAGE_Data.DAMAGE = damage;
    return evaluate('PASSIVE:EXTRA_DAMAGE', PASSIVE_FORMUA_DAMAGE_Data);
  }

  ANGER_HEAL(value: number): number {
    return Math.max(0, value * (1 + this.attr('ANGER_BONUS')));
  }

  /** The speed factor of the unit's waiting times. */
  HASTE(haste: number): number {
    const factor = Math.max(0.5, 1 + haste);
    return Number.isFinite(factor) ? factor : 1;
  }

  private strength(key: string, cost: number, standard: number): number {
    MP_LINEAR_Data.COST_MP = cost;
    MP_LINEAR_Data.STANDARD_MP = standard;
    return evaluate(key, MP_LINEAR_Data);
  }

  private skillEffect(coefficients: Coefficients, context: SHBattleContext): number {
    return (coefficients[0] ?? 0) + context.getEffectValue(this.owner, SHFormulaComp.SKILL_EFFECT_NAME);
  }

  private inputByName(name: string, target: SHUnit, context: SHBattleContext): number {
    if (name.startsWith('EFFECT$')) return this.defaultEffect(name.replace('$', ':'), target, context);
    return name.startsWith('D_') ? target.getAttr(name) : this.withBonus(name, context);
  }
}
