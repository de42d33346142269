import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveExecutors } from '../passiveLeaves';

/** Passive effects that drain, steal and give back MP. */
export const mpEffects: PassiveExecutors = {
  SUCK_MP: (run) => {
    const { owner, target } = run;
    const amount = Math.min(run.num('CONEFFICIENT'), target.attrs.mp);
    if (!(amount > 0)) return null;
    run.change(owner, target, 'MP', -amount);
    run.change(owner, owner, 'MP', amount);
    return run.report();
  },

  BACK_MP: (run) => {
    const spent = run.context.getTempInfo(run.target, SHTempInfoKey.COST_MP) ?? 0;
    run.change(run.owner, run.target, 'MP', spent * run.num('CONEFFICIENT'));
    return run.report();
  },
};
