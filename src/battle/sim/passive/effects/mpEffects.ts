import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveRecord } from '../../data/BattleRecords';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { giveBuff, rollBuff } from './giveBuff';

/** Passive effects that remove, steal and return MP. */
export const mpEffects: PassiveExecutors = {
  /** Steals a fixed amount. */
  SUCK_MP: (run) => steal(run, Math.min(run.num('CONEFFICIENT'), run.target.attrs.mp)),

  /** Steals a share, rounded up. */
  SUCK_PER_MP: (run) => steal(run, shareOfMp(run)),

  SUCK_MP_AND_CAST_BUFF: (run) => {
    const amount = shareOfMp(run);
    if (!(amount > 0)) return null;
    rollBuff(run, run.target, run.text('BUFF_ID'), 1, run.caster);
    steal(run, amount);
    return run.plainReport();
  },

  DECREASE_PER_MP: (run) => (run.target.attrs.mp > 0 ? drain(run) : null),
  COST_PER_MP: (run) => (run.target.attrs.mp * run.num('CONEFFICIENT') > 0 ? drain(run) : null),

  BACK_MP: (run) => {
    const spent = run.context.getTempInfo(run.target, SHTempInfoKey.COST_MP) ?? 0;
    run.change(run.owner, run.target, 'MP', spent * run.num('CONEFFICIENT'));
    return run.report();
  },

  /** With much MP the owner pays some for a buff, and with little it gains some. */
  MP_COST_ADD_BUFF_OR_ADD_MP: (run) => {
    const { owner } = run;
    const { attrs } = owner;
    if (attrs.mpPer > run.num('PER')) {
      giveBuff(run, owner);
      run.change(owner, owner, 'MP', -attrs.mp * run.num('COST_PER'));
    } else run.change(owner, owner, 'MP', attrs.mp * run.num('ADD_PER'));
    return run.report();
  },

  /** Makes the owner's next cast free. */
  COST_MP_FREE: (run) => {
    const { skills } = run.owner;
    if (skills.costMpFree) return null;
    skills.costMpFree = true;
    return run.plainReport();
  },
};

function shareOfMp(run: SHPassiveRun): number {
  return Math.ceil(run.target.attrs.mp * run.num('CONEFFICIENT'));
}

/** The target loses the MP even if the owner can't gain it. */
function steal(run: SHPassiveRun, amount: number): PassiveRecord | null {
  if (!(amount > 0)) return null;
  run.change(run.owner, run.target, 'MP', -amount);
  run.change(run.owner, run.owner, 'MP', amount);
  return run.report();
}

function drain(run: SHPassiveRun): PassiveRecord {
  run.change(run.owner, run.target, 'MP', -run.target.attrs.mp * run.num('CONEFFICIENT'));
  return run.report();
}
