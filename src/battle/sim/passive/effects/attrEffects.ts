import { repeats } from '../../core/content';
import type { PassiveRecord } from '../../data/BattleRecords';
import type { UnitState } from '../../data/UnitState';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { amountOf } from './amountOf';

/** Passive effects that raise and lower attributes. */
export const attrEffects: PassiveExecutors = {
  ADD_ATTRS: (run) => {
    addAttrs(run, run.owner, run.owner, run.owner);
    return run.report();
  },

  /** Added only once, and taken back when the passive ends. */
  ADD_TEMP_ATTRS: (run) => {
    const { owner, target, state } = run;
    if (state.tempAttrs) return null;
    addAttrs(run, owner, owner, target);
    const record = run.report();
    state.tempAttrs = { ...record.id2AttrChange?.[owner.id] };
    return record;
  },

  HP_DOWN_ADD_ATTRS: (run) => {
    const { hp, hpMax } = run.target.attrs;
    return addForSteps(run, 'preHp', hpMax, hp + run.staged(run.target), run.num('HP_PER'));
  },

  MP_DOWN_ADD_ATTRS: (run) => {
    const { mp, mpMax } = run.target.attrs;
    return addForSteps(run, 'preMp', mpMax, mp, run.num('CONEFFICIENT'));
  },

  /** Sets the state once, until the listener of the passive removes it. */
  ADD_UNIT_STATE: (run) => {
    const { owner, state } = run;
    if (state.tempAttrs) return null;
    owner.addUnitState(run.num('STATE') as UnitState);
    state.tempAttrs = {};
    return run.plainReport();
  },

  /** For this calculation only. */
  DECREASE_CASTER_EFFECT_ATTR: (run) => {
    const { caster } = run;
    const name = run.text('ATTR_NAME');
    run.context.mergeEffectAttr(caster, name, -amountOf(caster, name, run.num('CONEFFICIENT')));
    return run.plainReport();
  },
};

/** `base`: the unit whose present values are used for the shares. */
function addAttrs(run: SHPassiveRun, source: SHUnit, unit: SHUnit, base: SHUnit): void {
  for (const [name, number] of run.state.params.ADD_ATTRS ?? []) {
    run.change(source, unit, name, amountOf(base, name, number));
  }
}

/**
 * Adds the attributes for each step that a value has fallen since the last count. A part of a step adds them too, and
 * the next count goes on from there: the passive remembers this level and the number of steps.
 */
function addForSteps(
  run: SHPassiveRun,
  level: 'preHp' | 'preMp',
  top: number,
  value: number,
  share: number,
): PassiveRecord | null {
  const { state, caster, target } = run;
  state.runObj ??= { [level]: top, times: 0 };
  const counted = state.runObj as Record<typeof level | 'times', number>;
  const step = counted[level] * share;
  const fallen = (counted[level] - value) / step;
  if (!(fallen > 0) || !Number.isFinite(fallen)) return null;
  const steps = Math.min(fallen, run.num('MAX_TIMES') - counted.times);
  counted[level] -= step * steps;
  counted.times += steps;
  for (let i = 0; i < repeats(steps); i++) addAttrs(run, caster, target, target);
  return run.report();
}
