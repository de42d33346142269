import type { SHSkillContext } from '../../core/SHSkillContext';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { rollBuff } from './giveBuff';

/** Passive effects that spend the owner's MP for more damage of its hit or its whole cast. */
export const paidHitEffects: PassiveExecutors = {
  /** Spends the MP even if there is no hit to increase. */
  COST_ALL_MP_IMPROVE_DAMAGE: (run) => {
    const { owner, target, baseDamage } = run;
    const { mp, mpMax } = owner.attrs;
    const percent = (100 * mp) / mpMax;
    if (run.staged(target) >= 0 || mp <= 0 || !(percent >= 1)) return null;
    spendMp(run, mp);
    if (baseDamage === 0) return null;
    run.stage(target, baseDamage * percent);
    rollBuff(run, owner);
    return run.report();
  },

  COST_ALL_ADD_PER_DAMAGE: (run) => {
    const cast = payingCast(run);
    if (!cast) return null;
    cast.addSkillDamageAddition(run.num('CONEFFICIENT'));
    spendMp(run, run.owner.attrs.mp);
    return run.plainReport();
  },

  COST_PER_MP_ADD_PER_DAMAGE: (run) => {
    const cast = payingCast(run);
    const price = run.owner.attrs.mp * run.num('PER');
    if (!cast || Math.floor(price) <= 0) return null;
    spendMp(run, price);
    cast.addSkillDamageAddition(run.num('CONEFFICIENT'));
    return run.report();
  },

  /** Spends the skill's price as many times as the owner can pay it, up to `MULTI`. */
  COST_MULTI_MP_ADD_PER_DAMAGE: (run) => {
    const cast = payingCast(run);
    if (!cast?.skill.maConfigLo || !(cast.skill.costMp > 0)) return null;
    const { costMp } = cast.skill;
    const affordable = Math.floor(run.owner.attrs.mp / costMp);
    if (affordable <= 0) return null;
    const times = Math.min(affordable, run.num('MULTI'));
    spendMp(run, costMp * times);
    cast.addSkillDamageAddition(Math.min(run.num('PER') * times, run.num('MAX_MULTI')));
    return run.report();
  },
};

/** The present cast. Null if its owner has no MP to spend. */
function payingCast({ owner, context }: SHPassiveRun): SHSkillContext | null {
  return owner.attrs.mp > 0 ? context.skillContext : null;
}

function spendMp(run: SHPassiveRun, mp: number): void {
  run.change(run.owner, run.owner, 'MP', -mp);
}
