import { SHAngerConfigLO } from '#tables/battle/SHAngerConfigLO';
import { SHBuffMgr } from '../buff/SHBuffMgr';
import { SHActionState } from '../core/SHActionState';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import { SortedMap } from '../core/SortedMap';
import { onSimReset } from '../core/simReset';
import type { AttrChange, BattleRecord, UnitAttrChange } from '../data/BattleRecords';
import { BattleUnitType } from '../data/BattleUnitType';
import { DamageState } from '../data/DamageState';
import { UnitState } from '../data/UnitState';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import { fightScore } from './fightScore';
import type { SHUnit } from './SHUnit';

/** The anger gained by a hit, by the lost thousandths of the maximum HP. */
const angerByDamage = new SortedMap<number>();
onSimReset(() => angerByDamage.clear());

/**
 * Changes attributes for skills, buffs and passives. It handles shields, bans, deaths and anger gained by damage, and
 * returns the actual changes. In all methods `caster` gets the credit (null for nobody), and `reports` collects the
 * records of further effects.
 */
export class SHAttrCalc {
  /** Reads the table of anger, once a run. */
  static initAngerConfig(): void {
    if (angerByDamage.size > 0) return;
    for (const row of SHAngerConfigLO.getAll()) angerByDamage.set(row.id, row.addAnger);
  }

  /** Applies the changes collected in the context. */
  static modifyAttr(caster: SHUnit | null, context: SHBattleContext, reports: BattleRecord[]): UnitAttrChange {
    const changes: UnitAttrChange = {};
    for (const [unit, { attrMap }] of context.unit2AttrContext) {
      if (unit.data.type === BattleUnitType.PARTNER) continue;
      const change: AttrChange = {};
      changes[unit.id] = change;
      for (const [name, amount] of attrMap) modify(caster, unit, name, amount, context, reports, change);
    }
    return changes;
  }

  /** Null for companions, whose attributes never change. */
  static modifySingleAttr(
    caster: SHUnit | null,
    target: SHUnit,
    name: string,
    amount: number,
    context: SHBattleContext,
    reports: BattleRecord[],
  ): AttrChange | null {
    if (target.data.type === BattleUnitType.PARTNER) return null;
    const change: AttrChange = {};
    modify(caster, target, name, amount, context, reports, change);
    return change;
  }

  /** Changes any attribute except HP, and returns the actual change. */
  static modifyOtherAttr(
    _caster: SHUnit | null,
    target: SHUnit,
    name: string,
    amount: number,
    context: SHBattleContext,
  ): number {
    if (amount > 0) {
      if (name === 'ANGER' && target.attrs.nextObtainAngerTime > target.battleScene.execTime) return 0;
      if (name === 'MP' && target.hasUnitState(UnitState.BAN_MP)) return 0;
      context.addTempInfo(target, SHTempInfoKey.ATTR_ADD, name);
    }
    target.attrs.changeVal(name, amount);
    return amount;
  }

  /** Applies damage or healing. Adds further changes to `change`: SHIELD, ANGER and HP_MAX. */
  static handlerHp(
    context: SHBattleContext,
    target: SHUnit,
    amount: number,
    change: AttrChange,
    caster: SHUnit | null,
    reports: BattleRecord[],
  ): number {
    const { type } = target.data;
    if (type === BattleUnitType.PARTNER || type === BattleUnitType.PET) return 0;
    if (amount > 0 && target.hasUnitState(UnitState.BAN_HEAL)) return 0;
    if (amount < 0 && spendHolyShield(caster, target)) return 0;
    let delta = Math.floor(amount);
    const skill = context.skillContext?.skill;
    if (caster && skill && !skill.maConfigLo) caster.normalDamage += delta;
    if (delta < 0) {
      gainAnger(target, delta, change);
      if (!context.getTempInfo(target, SHTempInfoKey.INGORE_SHIELD)) {
        delta = spendShields(context, target, delta, change, caster);
      }
    }
    if (!target.attrs.changeHP(delta)) return 0;
    if (delta < 0 && context.hasSkillState(DamageState.DE_HP_MAX)) {
      target.attrs.changeVal('HP_MAX', delta);
      change.HP_MAX = delta;
    }
    if (target.isDie()) reportDeath(target, caster, reports);
    creditHp(context, caster, target, delta);
    if (delta < 0) tellDamage(target, caster, delta);
    return delta;
  }

  /** Runs the passives that react to a loss of HP. */
  static execCostHpPassive(target: SHUnit, caster: SHUnit): void {
    SHPassiveMgr.execPassive(target, caster, target, new SHBattleContext(), SHPassivePhase.COST_HP);
  }

  static mergeRecord(a: AttrChange | null | undefined, b: AttrChange | null | undefined): AttrChange {
    const merged: AttrChange = { ...a };
    for (const [name, amount] of Object.entries(b ?? {})) merged[name] = (merged[name] ?? 0) + amount;
    return merged;
  }

  /** Returns the fight score. Writes the scores of the single attributes into the record. */
  static calculateAttrValue(attr: Record<string, number>): number {
    return fightScore(attr);
  }
}

function modify(
  caster: SHUnit | null,
  unit: SHUnit,
  name: string,
  amount: number,
  context: SHBattleContext,
  reports: BattleRecord[],
  change: AttrChange,
): void {
  if (name === 'HP' || name === 'HP_MAX') {
    change[name] = SHAttrCalc.handlerHp(context, unit, amount, change, caster, reports);
  } else {
    const applied = name === 'MP_MAX' ? 'MP' : name;
    change[applied] = SHAttrCalc.modifyOtherAttr(caster, unit, applied, amount, context);
  }
}

/** Uses up a holy shield, which absorbs one whole hit. */
function spendHolyShield(caster: SHUnit | null, target: SHUnit): boolean {
  for (const uuid of target.buffs.holyShield) {
    const state = target.buffs.getBuffStateById(uuid);
    if (!state) continue;
    SHBuffMgr.removeBuff(target, state, new SHBattleContext(), caster);
    return true;
  }
  return false;
}

/** Counts the whole hit, before shields absorb a part of it. */
function gainAnger(target: SHUnit, delta: number, change: AttrChange): void {
  const { attrs } = target;
  if (target.battleScene.execTime <= attrs.nextObtainAngerTime) return;
  const addAnger = angerByDamage.floor(Math.floor((1000 * -delta) / attrs.hpMax));
  if (addAnger === undefined) return;
  const gain = target.formula.ANGER_HEAL(addAnger);
  attrs.changeVal('ANGER', gain);
  change.ANGER = gain;
}

/** Returns the damage that the shields don't absorb. */
function spendShields(
  context: SHBattleContext,
  target: SHUnit,
  hit: number,
  change: AttrChange,
  caster: SHUnit | null,
): number {
  const { buff2Shield } = target.buffs;
  if (buff2Shield.size === 0) return hit;
  let delta = hit;
  let absorbed = 0;
  const emptied: number[] = [];
  // A copy, as listeners can add or remove shields. A new one doesn't absorb a part of this hit.
  for (const uuid of [...buff2Shield.keys()]) {
    const amount = buff2Shield.get(uuid);
    if (amount === undefined) continue;
    const taken = Math.min(-delta, amount);
    const rest = amount - taken;
    delta += taken;
    absorbed -= taken;
    if (rest <= 0) emptied.push(uuid);
    if (caster?.fighter && caster !== target) caster.fighter.changeOtherHp(context.maId ?? 0, -taken);
    target.endureDamage(taken);
    buff2Shield.set(uuid, rest);
    target.battleScene.event(SHEventType.COST_SHIELD, target, absorbed, uuid);
  }
  if (absorbed < 0) change.SHIELD = absorbed;
  for (const uuid of emptied) {
    const state = target.buffs.getBuffStateById(uuid);
    if (state) SHBuffMgr.removeBuff(target, state, context, caster);
    else buff2Shield.delete(uuid);
  }
  if (buff2Shield.size === 0) {
    context.addTempInfo(target, SHTempInfoKey.BREAK_SHIELD, true);
    target.battleScene.event(SHEventType.SHIELD_DISAPPEAR, target, caster ?? target);
  }
  // Avoids -0, because records are compared.
  return delta === 0 ? 0 : delta;
}

/** A caster reports the deaths of his victims at the end of his cast. */
function reportDeath(target: SHUnit, caster: SHUnit | null, reports: BattleRecord[]): void {
  const record = target.createDieReport();
  const list = caster?.actionState === SHActionState.RELEASE ? caster.deathReports : reports;
  if (record) {
    list.push(record);
    target.waitingDeath = { record, list };
  }
  target.battleScene.event(SHEventType.DIE, target, caster, reports);
  // Further damage to the dead unit gets no death record of its own.
  if (record) target.waitingDeath = null;
}

/** Tells of the damage. The passives that react to it run a moment later. */
function tellDamage(target: SHUnit, caster: SHUnit | null, delta: number): void {
  target.endureDamage(delta);
  if (caster) target.battleScene.damageListener?.(caster, target, delta);
  target.timer.once(1, SHAttrCalc, SHAttrCalc.execCostHpPassive, [target, caster ?? target], false, caster);
}

function creditHp(context: SHBattleContext, caster: SHUnit | null, target: SHUnit, delta: number): void {
  if (!caster) return;
  caster.changeOtherHp(delta);
  if (caster.fighter && caster !== target) caster.fighter.changeOtherHp(context.maId ?? 0, delta);
}
