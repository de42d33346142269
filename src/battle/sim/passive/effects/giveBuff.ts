import { SHBuffMgr } from '../../buff/SHBuffMgr';
import type { SHBuffState } from '../../buff/SHBuffState';
import { repeats } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import type { Id } from '../../core/sameId';
import type { SHUnit } from '../../unit/SHUnit';
import type { SHPassiveRun } from '../SHPassiveRun';

/** The passive gives a buff by its chance; true when it came. */
export function rollBuff(
  run: SHPassiveRun,
  unit: SHUnit,
  buffId: Id = run.text('BUFF_ID'),
  chance = 1,
  source = run.owner,
): boolean {
  return SHBuffMgr.addBuffByPro(source, unit, buffId, run.context, chance, run.state) !== null;
}

/** The passive gives a buff for certain, unless the unit refuses it. */
export function giveBuff(
  run: SHPassiveRun,
  unit: SHUnit,
  buffId: Id = run.text('BUFF_ID'),
  times = 1,
): SHBuffState | null {
  let state: SHBuffState | null = null;
  for (let i = 0; i < repeats(times); i++) state = SHBuffMgr.addBuff(run.owner, unit, buffId, run.context);
  return state;
}

/** In a calculation of its own: other passives don't hear of it in this one. */
export function giveBuffApart(run: SHPassiveRun, unit: SHUnit, buffId: Id): void {
  SHBuffMgr.addBuff(run.owner, unit, buffId, new SHBattleContext());
}

/** The passive takes a buff away; false when it was gone. */
export function takeBuff(run: SHPassiveRun, unit: SHUnit, state: SHBuffState, context = run.context): boolean {
  return SHBuffMgr.removeBuff(unit, state, context, run.owner);
}

/** `PRO` of a passive that gives buffs; none is certain. */
export function chanceOf(run: SHPassiveRun): number {
  return run.num('PRO') || 1;
}
