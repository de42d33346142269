import { SHBuffMgr } from '../../buff/SHBuffMgr';
import type { SHBuffState } from '../../buff/SHBuffState';
import { repeats } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import type { Id } from '../../core/sameId';
import type { SHUnit } from '../../unit/SHUnit';
import type { SHPassiveRun } from '../SHPassiveRun';

/** Gives a buff by the passive's chance. True if the unit got it. */
export function rollBuff(
  run: SHPassiveRun,
  unit: SHUnit,
  buffId: Id = run.text('BUFF_ID'),
  chance = 1,
  source = run.owner,
): boolean {
  return SHBuffMgr.addBuffByPro(source, unit, buffId, run.context, chance, run.state) !== null;
}

/** Gives a buff without a roll. The unit can still refuse it. */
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

/** Uses a new calculation, so that other passives don't react to this buff in the present one. */
export function giveBuffApart(run: SHPassiveRun, unit: SHUnit, buffId: Id): void {
  SHBuffMgr.addBuff(run.owner, unit, buffId, new SHBattleContext());
}

/** Removes a buff. False if it was already gone. */
export function takeBuff(run: SHPassiveRun, unit: SHUnit, state: SHBuffState, context = run.context): boolean {
  return SHBuffMgr.removeBuff(unit, state, context, run.owner);
}

/** The parameter `PRO` of a passive that gives buffs. 1 if it is missing. */
export function chanceOf(run: SHPassiveRun): number {
  return run.num('PRO') || 1;
}
