import { SHBuffEffectType } from '../../buff/SHBuffEffectType';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveRecord } from '../../data/BattleRecords';
import { ELEMENTS } from '../../effect/SHDamageEffect';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { giveBuff } from './giveBuff';

/** Passive effects that deal additional damage at once. */
export const extraHitEffects: PassiveExecutors = {
  AGAIN_PER_DAMAGE: (run) => {
    const { owner, caster } = run;
    if (!run.context.getTempInfo(caster, SHTempInfoKey.LAST_SECTION)) return null;
    return hurt(run, -owner.getAttr('ATTACK') * run.num('CONEFFICIENT'));
  },

  /** The owner takes the damage again. The record shows it for the target of the hit. */
  AGAIN_PER_BASE_DAMAGE: (run) => sufferAgain(run, run.baseDamage),
  RECORD_DAMAGE_AGAIN_PER_DAMAGE: (run) => sufferAgain(run, run.staged(run.target)),

  TRUST_DAMAGE: (run) => hurt(run, run.staged(run.target) * run.num('CONEFFICIENT')),

  EXTRA_DAMAGE: (run) => {
    const { owner, target, context } = run;
    return hurt(run, -owner.formula.EXTRA_DAMAGE(target, Math.abs(run.staged(target)), context));
  },

  EXTAR_SKILL_DAMAGE: (run) => hurt(run, run.baseDamage * run.num('CONEFFICIENT')),

  /** Uses the attack of the unit that gave the passive. */
  ATTACK_PER_DAMAGE: (run) => {
    const source = run.state.caster ?? run.owner;
    const damage = source.getAttr('ATTACK') * run.num('CONEFFICIENT');
    for (const unit of run.select()) run.change(source, unit, 'HP', -damage);
    return run.report();
  },

  /** Shields don't absorb this damage. */
  LOSE_HP_REAL_DAMAGE: (run) => {
    const { owner, target } = run;
    const context = new SHBattleContext();
    context.addTempInfo(target, SHTempInfoKey.INGORE_SHIELD, true);
    const damage = (owner.attrs.hpMax - owner.attrs.hp) * run.num('CONEFFICIENT');
    run.change(owner, target, 'HP', -damage, context);
    return run.report();
  },

  ELEMENT_DAMAGE: (run) => strikeWith(run, run.text('ELEMENT')),
  RANDOM_ELEMENT_DAMAGE: (run) => strikeWith(run, run.scene.randomArray(ELEMENTS)),

  ELEMENT_TAG_PER_HP_DAMAGE: (run) => {
    const { owner, caster } = run;
    if (owner.buffs.getBuffLayerByTag(run.text('BUFF_TAG')) <= 0) return null;
    run.change(caster, owner, 'HP', -run.capped(owner.attrs.hpMax * run.num('PER'), caster));
    return run.report();
  },

  /** Deals a part of the injury's remaining damage. The record shows it for the owner. */
  SZ_INJURY_DAMAGE: (run) => {
    const { owner, target } = run;
    const { INJURY, QI_SHANG_QUAN_INJURY } = SHBuffEffectType;
    const injury = target.buffs.getBuffState(INJURY) ?? target.buffs.getBuffState(QI_SHANG_QUAN_INJURY);
    if (!injury?.runObj) return null;
    run.change(owner, target, 'HP', -Number(injury.runObj) * run.num('CONEFFICIENT'));
    return run.report(owner);
  },

  /** Counts the additional chance twice. */
  SPLASH_DAMAGE: (run) => {
    const { owner, target, scene, context, chain } = run;
    const bonus = splashBonus(run);
    const chance = bonus + (run.state.params.PRO ?? Number.NaN);
    if (!scene.isHit((Number.isNaN(chance) ? 1 : chance) + bonus)) return null;
    const damage = run.staged(target) * run.num('CONEFFICIENT');
    const units = run.select();
    if (units.length === 0) return null;
    if (chain) chain.targets = units;
    for (const unit of units) {
      const factor = scene.isHit(run.num('EFFECT_PRO')) ? run.num('MULTI') : 1;
      run.change(owner, unit, 'HP', damage * factor);
    }
    context.addTempInfo(owner, SHTempInfoKey.SPLASH_DAMAGE_TARGETS, units);
    return run.report();
  },

  /** Gives the buff to the selected units that have one with this tag. Buff and tag have the same name. */
  SPLASH_DAMAGE_AND_BUFF: (run) => {
    if (!run.scene.isHit(splashBonus(run))) return null;
    const tag = run.text('BUFF_TAG');
    for (const unit of run.select()) if (unit.hasBuffTag(tag)) giveBuff(run, unit, tag);
    return run.plainReport();
  },

  /** Deals the remaining strength of the shield as damage. */
  SHIELD_BOOM: (run) => {
    const shield = run.context.getTempInfo(run.owner, SHTempInfoKey.REMOVE_BUFF);
    return shield ? burst(run, -(Number(shield.runObj) || 0)) : null;
  },

  /** Deals the damage that the shield has absorbed. */
  SHIELD_COST_BOOM: (run) => {
    const { owner, context } = run;
    const shieldId = context.getTempInfo(owner, SHTempInfoKey.COST_SHIELD_ID);
    if (shieldId === null || !owner.buffs.buff2MaxShield.has(shieldId)) return null;
    return burst(run, context.getTempInfo(owner, SHTempInfoKey.COST_SHIELD) ?? 0);
  },
};

function hurt(run: SHPassiveRun, hp: number): PassiveRecord {
  run.change(run.owner, run.target, 'HP', hp);
  return run.report();
}

function sufferAgain(run: SHPassiveRun, hp: number): PassiveRecord {
  run.change(run.owner, run.owner, 'HP', hp * run.num('CONEFFICIENT'));
  return run.report(run.target);
}

function strikeWith(run: SHPassiveRun, element: string): PassiveRecord {
  const { caster, target } = run;
  const damage = caster.formula.ELEMENT_DAMAGE(target, run.num('CONEFFICIENT'), element, run.context);
  run.change(caster, target, 'HP', -damage);
  return run.report();
}

function splashBonus({ context, target }: SHPassiveRun): number {
  return context.getTempInfo(target, SHTempInfoKey.SPLASH_DAMAGE_PRO) ?? 0;
}

/** Damages all units that the passive selects. `hp` is negative. */
function burst(run: SHPassiveRun, hp: number): PassiveRecord | null {
  const units = run.select();
  if (units.length === 0) return null;
  for (const unit of units) run.change(run.owner, unit, 'HP', hp * run.num('CONEFFICIENT'));
  return run.report();
}
