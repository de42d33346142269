import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveRecord } from '../../data/BattleRecords';
import { DamageState } from '../../data/DamageState';
import { SHBattleConfig } from '../../data/SHBattleConfig';
import { SHFormulaComp } from '../../unit/SHFormulaComp';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { amountOf } from './amountOf';

/** Passive effects that change the present hit. Those that cost MP are in `paidHitEffects`. */
export const hitEffects: PassiveExecutors = {
  ADD_PER_DAMAGE: (run) => addDamage(run, run.baseDamage * run.num('CONEFFICIENT')),

  ADD_PER_DAMAGE_BUFF_LAYER: (run) => {
    const layers = run.target.getBuffLayer(run.text('BUFF_TAG'));
    return layers > 0 ? addDamage(run, run.baseDamage * layers * run.num('LAYER_COEF')) : null;
  },

  /** Also takes effect without the tag. */
  TAG_LAYER_ADD_PER_DAMAGE: (run) => {
    const layers = run.target.getBuffLayer(run.text('BUFF_TAG'));
    return addDamage(run, run.baseDamage * (run.num('CONEFFICIENT') * layers));
  },

  ADD_PER_DAMAGE_BY_DEBUFF: (run) => {
    const layers = run.target.buffs.getDebuffLayer();
    return layers > 0 ? addDamage(run, run.baseDamage * limited(run, layers * run.num('CONEFFICIENT'))) : null;
  },

  ADD_PER_DAMAGE_OWNER_LOSE_HP: (run) =>
    addDamage(run, run.baseDamage * run.num('CONEFFICIENT') * (1 - run.owner.attrs.hpPer)),

  /** Adds damage for each whole step of HP that the target has lost. */
  ADD_PER_DAMAGE_TARGET_LOSE_HP: (run) => {
    const { hp, hpMax } = run.target.attrs;
    const steps = Math.floor((hpMax - hp) / (hpMax * run.num('HP_PER')));
    return steps > 0 && Number.isFinite(steps)
      ? addDamage(run, run.baseDamage * limited(run, steps * run.num('CONEFFICIENT')))
      : null;
  },

  /** Adds the full bonus up to the shortest distance, and less and less beyond. */
  DISTACN_ADD_PER_DAMAGE: (run) => {
    const distance = run.caster.position.distance(run.target.position) - SHBattleConfig.MIN_DISTANCE;
    const faded = Math.max(0, distance / run.num('MAX_DISTANCE'));
    return addDamage(run, run.baseDamage * run.num('CONEFFICIENT') * Math.max(0, 1 - faded));
  },

  ADD_FORMUA_DAMAGE: (run) => {
    const { owner, target, baseDamage } = run;
    if (baseDamage === 0) return null;
    return addDamage(run, owner.formula.PASSIVE_FORMUA_DAMAGE(target, run.num('CONEFFICIENT'), baseDamage));
  },

  /** Adds a random share between 0 and the difference of both coefficients. */
  DAMAGE_WAVE: (run) => {
    const most = Math.floor(1000 * (run.num('MULTI') - run.num('CONEFFICIENT')));
    const share = run.scene.random.nextInt(0, most) / 1000;
    return addDamage(run, run.baseDamage * share);
  },

  IMPROVE_DAMAGE_BY_MP: (run) => addDamage(run, run.baseDamage * (1 + run.owner.attrs.mpPer * run.num('CONEFFICIENT'))),

  /** With little HP the owner takes less damage, and otherwise it deals more. */
  HP_ADD_OR_DEREATE_DAMAGE: (run) => {
    const { owner, target } = run;
    const isWeak = owner.attrs.hp <= owner.attrs.hpMax * run.num('HP_PER');
    const unit = isWeak ? owner : target;
    const staged = run.staged(unit);
    if (staged >= 0) return null;
    run.stage(unit, isWeak ? -staged * run.num('DERATE_DAMAGE') : staged * run.num('ADD_DAMAGE'));
    return run.plainReport();
  },

  TARGET_PER_HP_DAMAGE: (run) => {
    run.stage(run.target, -run.capped(run.target.attrs.hpMax * run.num('CONEFFICIENT'), run.owner));
    return run.plainReport();
  },

  IGNORE_DEFEND: (run) => {
    const { target } = run;
    run.context.mergeEffectAttr(target, 'DEFEND', -target.getAttr('DEFEND') * run.num('CONEFFICIENT'));
    return run.plainReport();
  },

  /** Skills that cost HP multiply the damage for their payment by this factor. */
  QI_SHANG_QUAN_CONVERT: (run) => {
    const factor = run.scene.random.nextInt(run.num('CONEFFICIENT'), run.num('MULTI'));
    run.context.mergeEffectAttr(run.target, 'QI_SHANG_QUAN_CONVERT', factor);
    return run.plainReport();
  },

  /** The units that share the owner's damage take their part of it at once. */
  SHARE_DAMAGE: (run) => {
    const { owner } = run;
    const staged = run.staged(owner);
    if (staged >= 0) return null;
    const alive = owner.shareDamageUnits.flatMap((id) => {
      const unit = run.scene.unitMgr.getUnitById(id);
      return unit && !unit.isDie() ? [unit] : [];
    });
    if (alive.length === 0) return null;
    const shared = staged * run.num('CONEFFICIENT');
    run.stage(owner, -shared);
    for (const unit of alive) run.change(owner, unit, 'HP', shared / alive.length);
    return run.report();
  },

  /** Only moves damage that is a bonus of this calculation. It is also gone if no unit takes it. */
  TRANSFE_DAMAGE: (run) => {
    const { owner, caster } = run;
    const bonus = run.context.getEffectValue(owner, 'HP');
    if (Math.abs(bonus) < owner.attrs.hpMax * run.num('HP_PER')) return null;
    const moved = bonus * run.num('CONEFFICIENT');
    run.stage(owner, -moved);
    const units = run.select();
    if (units.length === 0) return null;
    for (const unit of units) run.change(caster, unit, 'HP', moved / units.length);
    return run.report();
  },

  /** Adds to the skill's own coefficient. */
  ADD_EFFECT_COE: (run) => {
    run.context.mergeEffectAttr(run.owner, SHFormulaComp.SKILL_EFFECT_NAME, run.num('CONEFFICIENT'));
    return run.plainReport();
  },

  /** Adds the attribute for this calculation only. */
  ADD_EFFECT_ATTR: (run) => {
    const { owner } = run;
    const name = run.text('ATTR_NAME');
    run.context.mergeEffectAttr(owner, name, amountOf(owner, name, run.num('CONEFFICIENT')));
    return run.plainReport();
  },

  IGNORE_SHIELD: (run) => {
    run.context.addTempInfo(run.target, SHTempInfoKey.INGORE_SHIELD, true);
    return run.plainReport();
  },

  IGNORE_BLOCK: (run) => forbid(run, SHTempInfoKey.IGNORE_BLOCK),
  IGONRE_DODGE_BLOCK: (run) => forbid(run, SHTempInfoKey.IGNORE_BLOCK, SHTempInfoKey.IGNORE_DODGE),

  /** Lowers the target's maximum HP by the damage of the hit. */
  DE_HP_MAX: (run) => {
    run.context.addSkillState(DamageState.DE_HP_MAX);
    return run.plainReport();
  },

  IMPROVE_SPLASH_DAMAGE_PRO: (run) => {
    const { target, context } = run;
    const chance = context.getTempInfo(target, SHTempInfoKey.SPLASH_DAMAGE_PRO) ?? 0;
    context.addTempInfo(target, SHTempInfoKey.SPLASH_DAMAGE_PRO, chance + run.num('CONEFFICIENT'));
    return run.plainReport();
  },
};

/** Adds damage for the target. Null if there is no hit to increase. */
function addDamage(run: SHPassiveRun, hp: number): PassiveRecord | null {
  if (run.baseDamage === 0) return null;
  run.stage(run.target, hp);
  return run.plainReport();
}

function limited({ state }: SHPassiveRun, share: number): number {
  return Math.min(share, state.params.MAX_MULTI ?? share);
}

/** The formulas find these bonuses under the numbers of the facts. */
function forbid(run: SHPassiveRun, ...keys: SHTempInfoKey[]): PassiveRecord {
  for (const key of keys) run.context.mergeEffectAttr(run.caster, `${key}`, 1);
  return run.plainReport();
}
