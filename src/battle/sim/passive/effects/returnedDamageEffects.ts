import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveRecord } from '../../data/BattleRecords';
import { SHBattleConfig } from '../../data/SHBattleConfig';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { rollBuff } from './giveBuff';

/** Passive effects that return damage, or damage their own owner. */
export const returnedDamageEffects: PassiveExecutors = {
  RE_DAMAGE: (run) => {
    const staged = run.staged(run.target);
    return staged < 0 ? strikeBack(run, staged * run.num('CONEFFICIENT')) : null;
  },

  /** Uses the attacker's own attack. */
  ATTACK_RE_DAMAGE: (run) => {
    if (run.staged(run.target) >= 0) return null;
    return strikeBack(run, -run.caster.getAttr('ATTACK') * run.num('CONEFFICIENT'));
  },

  BLOCK_RE_DAMAGE: (run) => {
    const blocked = run.context.getTempInfo(run.owner, SHTempInfoKey.BLOCK_DAMAGE);
    return blocked ? strikeBack(run, -Math.abs(blocked * run.num('CONEFFICIENT'))) : null;
  },

  COUNTER: (run) => {
    const { owner, caster } = run;
    if (owner.isAttack === caster.isAttack) return null;
    return strikeBack(run, -owner.getAttr('ATTACK') * run.num('CONEFFICIENT'));
  },

  THORNS_DAMAGE: (run) => strikeBack(run, thorns(run, run.owner, run.caster)),

  THORNS_AND_BUFF: (run) => {
    const { owner, target } = run;
    run.change(owner, target, 'HP', thorns(run, target, target));
    rollBuff(run, target);
    return run.report();
  },

  /** Returns more with less HP of the owner. Coefficients: minimum share, gain for all HP, maximum, limit by its HP. */
  YI_HUA_RE_DAMAGE: (run) => {
    const { hpPer, hpMax } = run.owner.attrs;
    const [least = 0, gain = 0, most = 0, cap = 0] = run.state.params.CONEFFICIENTS ?? [];
    const share = Math.min(least + (1 - hpPer) * gain, most);
    return strikeBack(run, Math.max(run.staged(run.owner) * share, -(hpMax * cap)));
  },

  /** Reflects the hit: its target takes no damage, and the attacker is interrupted. */
  BACKLASH: (run) => {
    const { owner, context } = run;
    const { caster } = run.state;
    run.change(caster, owner, 'HP', -run.capped(context.skillDamage * run.num('CONEFFICIENT'), caster));
    context.clearValue();
    owner.flagHitCooldownActive(caster, SHBattleConfig.BEING_HIT_TIME, true);
    return run.report();
  },

  NEI_SHANG: (run) => {
    const source = run.state.buffState?.caster;
    if (!source) return null;
    run.change(source, run.owner, 'HP', -source.getAttr('ATTACK') * run.num('CONEFFICIENT'), credited(run));
    return run.report();
  },

  MP_NEI_SHANGE: (run) => {
    const { owner } = run;
    const spent = spentMp(run);
    if (!(spent > 0)) return null;
    run.change(run.state.caster, owner, 'HP', -(spent * run.num('PER') * owner.getAttr('ATTACK')), credited(run));
    return run.report();
  },

  /** Only for casts that cost at least the share `PER` of the owner's MP. */
  MP_DISORDER: (run) => {
    const { owner } = run;
    const { caster } = run.state;
    const spent = spentMp(run);
    if (spent === 0 || (owner.attrs.mp + spent) * run.num('PER') > spent) return null;
    run.change(caster, owner, 'HP', -run.capped(owner.getAttr('ATTACK') * run.num('CONEFFICIENT'), caster));
    return run.report();
  },
};

function strikeBack(run: SHPassiveRun, hp: number): PassiveRecord {
  run.change(run.owner, run.caster, 'HP', hp);
  return run.report();
}

/** The damage that `victim` takes from the owner's thorns for the hit on `struck`. */
function thorns(run: SHPassiveRun, struck: SHUnit, victim: SHUnit): number {
  const base = run.context.getTempInfo(struck, SHTempInfoKey.BASE_DAMAGE) ?? 0;
  return run.owner.formula.THORNS_DAMAGE(base, victim) * run.num('CONEFFICIENT');
}

function spentMp({ owner, context }: SHPassiveRun): number {
  return context.getTempInfo(owner, SHTempInfoKey.COST_MP) ?? 0;
}

/** Creates a new calculation, credited to the martial art that brought the passive. */
function credited({ state }: SHPassiveRun): SHBattleContext {
  const context = new SHBattleContext();
  context.maId = state.originMaId;
  return context;
}
