import { hostConsole } from '#framework/core/hostConsole';
import { BattleConfigValueLO } from '#tables/BattleConfigValueLO';
import { ElementLvConfigLO } from '#tables/ElementLvConfigLO';
import { FormulaLO } from '#tables/FormulaLO';
import { SHActionState } from '../core/SHActionState';
import type { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import { simLog } from '../core/simLog';
import { BattleConst } from '../data/BattleConst';
import { BattleUnitType } from '../data/BattleUnitType';
import { UnitState } from '../data/UnitState';
import type { SHUnit } from './SHUnit';
import { SHUnitComp } from './SHUnitComp';

/** Names under which passives forbid the target's block and dodge for one calculation. */
const NO_BLOCK = `${SHTempInfoKey.IGNORE_BLOCK}`;
const NO_DODGE = `${SHTempInfoKey.IGNORE_DODGE}`;

/** The first coefficient scales, the second adds. */
export type Coefficients = readonly number[];
type Inputs = Record<string, number>;

/** Inputs of "BATTLE:BASE_DAMAGE" that are always filled here; further ones are read by their names. */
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
]);

/**
 * Turns the owner's attributes into the numbers of a battle. The arithmetic stands in the formulas; here they get
 * their inputs, by names that are fixed with them: `D_` belongs to the target, `A_` to the owner. The records of
 * inputs are reused, so a hit allocates nothing.
 */
export class SHFormulaComp extends SHUnitComp {
  /** The effect attribute that raises the coefficient of the owner's skills. */
  static readonly SKILL_EFFECT_NAME = 'SKILL_EFFECT';

  private readonly skillDamage: Inputs = {};
  /** For all others: none asks for a further one after its inputs were filled. */
  private readonly inputs: Inputs = {};

  /** Base damage of one hit, critical bonus included. */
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
    const inputs = this.skillDamage;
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
    const { inputs } = this;
    inputs.DAMAGE_BOOST = this.withBonus('DAMAGE_BOOST', context);
    inputs.D_DAMAGE_REDUCE = ofTarget('DAMAGE_REDUCE', target, context);
    inputs.PHYS_DAMAGE = isPhysical ? this.withBonus('PHYS_DAMAGE', context) : 0;
    inputs.D_PHYS_RESIST = isPhysical ? ofTarget('PHYS_RESIST', target, context) : 0;
    inputs.SPELL_DAMAGE = isPhysical ? 0 : this.withBonus('SPELL_DAMAGE', context);
    inputs.D_MAGIC_RESIST = isPhysical ? 0 : ofTarget('MAGIC_RESIST', target, context);
    inputs.ARENA_BOOST = isPvp ? this.withBonus('ARENA_BOOST', context) : 0;
    inputs.ARENA_REDUCE = isPvp ? ofTarget('ARENA_REDUCE', target, context) : 0;
    inputs.PVE_BOOST = isPvp ? 0 : this.withBonus('PVE_BOOST', context);
    inputs.PVE_REDUCE = isPvp ? 0 : ofTarget('PVE_REDUCE', target, context);
    return evaluate('EFFECT:DAMAGE_BOOST', inputs);
  }

  /** The advantage of the skill's kind of martial art; 0 for skills of none. */
  CLIQUE_DAMAGE(target: SHUnit, base: number, context: SHBattleContext): number {
    const type = context.skillContext?.skill.maType;
    if (!type) return 0;
    const { inputs } = this;
    inputs.BASE_DAMAGE = base;
    inputs.CLIQUE = this.withBonus(type, context);
    inputs.D_UN_CLIQUE = target.getAttr(`UN_${type}`);
    return evaluate('EFFECT:CLIQUE', inputs);
  }

  /** A formula whose inputs are plain attributes. One that reads another formula is an error. */
  defaultEffect(key: string, target: SHUnit, context: SHBattleContext): number {
    const { inputs } = this;
    for (const name of FormulaLO.get(key)?.content?.getFormulaKeys() ?? []) {
      if (name.startsWith('EFFECT$')) throw new Error(`${name} not support`);
      inputs[name] = name.startsWith('D_') ? target.getAttr(name) : this.withBonus(name, context);
    }
    return evaluate(key, inputs);
  }

  /** With a base of 0: the bonus alone. */
  CRIT_DAMAGE(target: SHUnit, base: number, context: SHBattleContext): number {
    const { inputs } = this;
    inputs.BASE_DAMAGE = base;
    inputs.CRIT_DAMAGE = this.withBonus('CRIT_DAMAGE', context);
    inputs.D_CRITDMG_RESIST = target.getAttr('CRITDMG_RESIST');
    return evaluate('EFFECT:CRIT_DAMAGE', inputs);
  }

  /** What a block leaves of the damage. */
  BLOCK_DAMAGE(target: SHUnit, base: number): number {
    const { inputs } = this;
    inputs.BASE_DAMAGE = base;
    inputs.D_BLOCK_VALUE = target.getAttr('BLOCK_VALUE');
    inputs.ACC_VALUE = this.attr('ACC_VALUE');
    return evaluate('BATTLE:BLOCK_DAMAGE', inputs);
  }

  /** Final damage of a hit of a skill; the critical bonus is in it already. */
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
    const { inputs } = this;
    inputs.ATTACK = this.attr('ATTACK');
    inputs.D_HEAL_BONUS = target.getAttr('HEAL_BONUS');
    inputs.SKILL_EFFECT = this.skillEffect(coefficients, context);
    inputs.SKILL_EFFECT_2 = coefficients[1] ?? 0;
    return evaluate('BATTLE:BASE_HEAL', inputs);
  }

  /** What the owner's thorns do to an attacker. */
  THORNS_DAMAGE(damage: number, attacker: SHUnit): number {
    attacker.battleScene.event(SHEventType.THORNS_DAMAGE, attacker, this.owner);
    const { inputs } = this;
    inputs.BASE_DAMAGE = damage;
    inputs.THORNS_DAMAGE = this.attr('THORNS_DAMAGE');
    inputs.D_THORNS_RESIST = attacker.getAttr('THORNS_RESIST');
    return evaluate('BATTLE:THORNS_DAMAGE', inputs);
  }

  EXTRA_DAMAGE(target: SHUnit, base: number, context: SHBattleContext): number {
    if (this.owner.hasUnitState(UnitState.WEAK)) return 0;
    this.battleScene.event(SHEventType.EXTRA_DAMAGE, this.owner, target, context);
    const { inputs } = this;
    inputs.BASE_DAMAGE = base;
    inputs.EXTRA_DAMAGE = this.withBonus('EXTRA_DAMAGE', context);
    inputs.D_EXTRA_RESIST = target.getAttr('EXTRA_RESIST');
    return evaluate('BATTLE:EXTRA_DAMAGE', inputs);
  }

  /** One tick of damage over time. */
  BLEED_DAMAGE(target: SHUnit, coefficient: number, context: SHBattleContext): number {
    const { inputs } = this;
    inputs.ATTACK = this.attr('ATTACK');
    inputs.DOT_COEF = coefficient;
    inputs.DOT = this.withBonus('DOT', context);
    inputs.UN_DOT = target.getAttr('UN_DOT');
    return evaluate('BATTLE:DOT_DAMAGE', inputs);
  }

  /** Damage over time after resistance; never more than before. */
  calDotDmage(damage: number, target: SHUnit, context: SHBattleContext): number {
    return damage * (1 + Math.min(this.withBonus('DOT', context) - target.getAttr('UN_DOT'), 0));
  }

  /** HP that the owner regains from a hit. */
  HIT_RECOVER(target: SHUnit, damage: number): number {
    const { inputs } = this;
    inputs.ATTACK = damage;
    inputs.LIFE_HIT = this.attr('LIFE_HIT');
    inputs.HEAL_BONUS = this.attr('HEAL_BONUS');
    inputs.D_KNOCKBACK_RESIST = target.getAttr('KNOCKBACK_RESIST');
    return evaluate('BATTLE:HIT_RECOVER', inputs);
  }

  /** Cooldown in ms of skills that are not normal ones. */
  CD_REDUCE(cd: number): number {
    const { inputs } = this;
    inputs.BASE_COOLDOWN = cd;
    inputs.CD_REDUCE = this.attr('CD_REDUCE');
    return evaluate('BATTLE:SKILL_COOLDOWN', inputs);
  }

  NORMAL_CD(cd: number): number {
    return cd;
  }

  /** MP gained. */
  ENERGY_REGEN(base: number): number {
    const { inputs } = this;
    inputs.BASE_REGEN = base;
    inputs.ENERGY_REGEN = this.attr('ENERGY_REGEN');
    return evaluate('BATTLE:ENERGY_REGEN', inputs);
  }

  /** Rolls whether a hit lands. */
  HIT_RATE(target: SHUnit, intensity: number, context: SHBattleContext): boolean {
    if (context.getEffectValue(this.owner, NO_DODGE) !== 0) return true;
    if (target.actionState === SHActionState.DODGE_ATTACK) return false;
    if (context.skillContext?.getTempInfo(target, SHTempInfoKey.DODGE)) return false;
    const { inputs } = this;
    inputs.HIT_RATE = this.withBonus('HIT', context) * intensity;
    inputs.D_DODGE = ofTarget('DODGE', target, context);
    return this.pity('HIT', evaluate('WHETHER:HIT_CHANCE', inputs));
  }

  /** Rolls whether a hit is critical. */
  CRITICAL(target: SHUnit, context: SHBattleContext): boolean {
    const { inputs } = this;
    inputs.CRITICAL = this.withBonus('CRITICAL', context);
    inputs.D_UN_CRITICA = target.getAttr('UN_CRITICAL');
    inputs.EFFECT$STIFLE = this.STIFLE(target);
    return this.pity('CRITICAL', evaluate('WHETHER:CRIT_CHANCE', inputs));
  }

  /** Rolls whether the target blocks. */
  BLOCK(target: SHUnit, context: SHBattleContext): boolean {
    if (context.getEffectValue(this.owner, NO_BLOCK) !== 0) return false;
    const { inputs } = this;
    inputs.D_BLOCK_RATE = target.getAttr('BLOCK_RATE');
    inputs.ACCURACY = this.withBonus('ACCURACY', context);
    const isBlocked = this.pity('BLOCK_RATE', evaluate('WHETHER:BLOCK_CHANCE', inputs));
    context.addTempInfo(target, SHTempInfoKey.BLOCK, isBlocked);
    return isBlocked;
  }

  /** Rolls for extra damage. */
  EXTRA(context: SHBattleContext): boolean {
    const { inputs } = this;
    inputs.EXTRA_CHANCE = this.withBonus('EXTRA_CHANCE', context);
    const isExtra = this.battleScene.isHit(evaluate('WHETHER:EXTRA_CHANCE', inputs));
    context.addTempInfo(this.owner, SHTempInfoKey.EXTRA, isExtra);
    return isExtra;
  }

  /** The chance of a buff against the other side. */
  SKILL_EFFECT_HIT(target: SHUnit, chance: number): number {
    const { inputs } = this;
    inputs.SKILL_EFFECT_HIT = chance;
    inputs.A_EFFECT_HIT = this.attr('EFFECT_HIT');
    inputs.D_UN_EFFECT_HIT = target.getAttr('UN_EFFECT_HIT');
    inputs.EFFECT$STIFLE = this.STIFLE(target);
    return evaluate('WHETHER:SKILL_EFFECT_HIT', inputs);
  }

  /** How much the fight power of the two sides counts. */
  STIFLE(target: SHUnit): number {
    if (this.battleScene.battleMode.closePowerSuppression) return 1;
    const { inputs } = this;
    inputs.A_FIGHT = this.owner.data.fight;
    inputs.D_FIGHT = target.data.fight;
    return evaluate('EFFECT:STIFLE', inputs);
  }

  /** Strength of a cast that spent less MP than usual. */
  MP_LINEAR(cost: number, standard: number): number {
    return this.strength('BATTLE:MP_LINEAR', cost, standard);
  }

  /** Strength of a cast that spent the usual MP or more. */
  MP_UN_LINEAR(cost: number, standard: number): number {
    return this.strength('BATTLE:MP_UN_LINEAR', cost, standard);
  }

  /** Element damage of the present damage section; needs a cast. */
  ELEMENT_DAMAGE(target: SHUnit, coefficient: number, element: string, context: SHBattleContext): number {
    if (this.owner.hasUnitState(UnitState.WEAK)) return 0;
    context.addTempInfo(target, SHTempInfoKey.ELEMENT_DAMAGE_NAME, element);
    const { skillContext } = context;
    const info = skillContext?.skill.maSkillInfo;
    const level = (info?.gemstoneInfos ?? []).reduce((sum, gemstone) => sum + gemstone.lv, 0);
    const { inputs } = this;
    inputs.ATTACK = this.attr('ATTACK');
    inputs.ELEMENT_VAL = info?.attrs?.[element] ?? 0;
    inputs.A_ELEMENT_RESIST = this.attr(`UN_${element}_REDUCE`);
    inputs.D_ELEMENT_RESIST = target.getAttr(`UN_${element}`);
    inputs.A_EL_BOOST = this.attr(`${element}_BOOST`);
    inputs.D_UN_EL_BOOST = target.getAttr(`UN_${element}_BOOST`);
    inputs.A = ElementLvConfigLO.get(level)?.conversionRate ?? 0;
    inputs.B = BattleConfigValueLO.ELEMENT_COEFFICIENTS?.get(element) ?? 0;
    inputs.C = coefficient;
    const whole = evaluate('BATTLE:ELEMENT_DAMAGE', inputs);
    const share = skillContext?.per ?? 1;
    if (BattleConst.LOG) {
      const art = skillContext?.skill.maConfigLo?.name;
      hostConsole.log(`ELEMENT_DAMAGE_${art}_${element}`, whole, share, whole * share, this.battleScene.execTime);
    }
    return whole * share;
  }

  PASSIVE_FORMUA_DAMAGE(target: SHUnit, coefficient: number, damage: number): number {
    const { inputs } = this;
    for (const name of ['ATTACK', 'HP', 'HP_MAX', 'MP', 'MP_MAX', 'ANGER']) inputs[name] = this.attr(name);
    inputs.HP_PER = this.owner.attrs.hpPer;
    inputs.D_DEFEND = target.getAttr('DEFEND');
    inputs.COEF = coefficient;
    inputs.DAMAGE = damage;
    return evaluate('PASSIVE:EXTRA_DAMAGE', inputs);
  }

  ANGER_HEAL(value: number): number {
    return Math.max(0, value * (1 + this.attr('ANGER_BONUS')));
  }

  /** How fast the unit's waits pass. */
  HASTE(haste: number): number {
    const factor = Math.max(0.5, 1 + haste);
    return Number.isFinite(factor) ? factor : 1;
  }

  private strength(key: string, cost: number, standard: number): number {
    this.inputs.COST_MP = cost;
    this.inputs.STANDARD_MP = standard;
    return evaluate(key, this.inputs);
  }

  private attr(name: string): number {
    return this.owner.data.attr[name] ?? 0;
  }

  private withBonus(name: string, context: SHBattleContext): number {
    return this.attr(name) + context.getEffectValue(this.owner, name);
  }

  private skillEffect(coefficients: Coefficients, context: SHBattleContext): number {
    return (coefficients[0] ?? 0) + context.getEffectValue(this.owner, SHFormulaComp.SKILL_EFFECT_NAME);
  }

  private inputByName(name: string, target: SHUnit, context: SHBattleContext): number {
    if (name.startsWith('EFFECT$')) return this.defaultEffect(name.replace('$', ':'), target, context);
    return name.startsWith('D_') ? target.getAttr(name) : this.withBonus(name, context);
  }

  private pity(name: string, chance: number): boolean {
    return this.battleScene.pitySystemHit(`${this.owner.id}_${name}`, chance);
  }
}

function ofTarget(name: string, target: SHUnit, context: SHBattleContext): number {
  return target.getAttr(name) + context.getEffectValue(target, name);
}

/** A value that is no number would spread through the whole battle: it counts as 0. */
function evaluate(key: string, inputs: Inputs): number {
  const value = FormulaLO.get(key)?.content?.calcVal(inputs);
  if (value === undefined) simLog.error('公式不存在:', key);
  else if (!Number.isNaN(value)) return value;
  else simLog.error('公式结果不是数字:', key);
  return 0;
}
