import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveRecord } from '../../data/BattleRecords';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { chanceOf, giveBuff, rollBuff } from './giveBuff';

/** Passive effects that give buffs. Those that remove, move and extend them are in `dispelEffects`. */
export const buffEffects: PassiveExecutors = {
  /** Gives the buff to the owner or to the other unit, but to a target only if the hit deals damage. */
  CAST_BUFF_SELF: (run) => {
    const { owner, caster, target } = run;
    const isForOwner = run.state.params.SELF === true;
    if (!isForOwner && owner === caster && run.staged(target) >= 0) return null;
    return rollBuff(run, isForOwner ? owner : run.opponent, undefined, chanceOf(run)) ? run.plainReport() : null;
  },

  CAST_BUFF_SELECT_ID: castOnSelected,
  HAS_BTAG_IMM_CONT_OR_REDEB_CBUFF: castOnSelected,

  /** Gives the buff to the targets found by the previous passive. */
  CAST_BUFF_2_PASSIVE_TARGET: (run) => {
    if (!run.chain) return null;
    for (const unit of run.chain.targets ?? []) rollBuff(run, unit);
    return run.plainReport();
  },

  CAST_BUFF_CASTER_WEIGHT: (run) => {
    const times = run.state.params.WEIGHT_EXTRACTOR?.extractOne(run.scene.random) ?? 0;
    giveBuff(run, run.caster, undefined, times);
    return run.plainReport();
  },

  CAST_BUFF_TARGET_RANDOM_LAYER: (run) => {
    const [least = 0, most = least] = run.state.params.RANGE ?? [];
    giveBuff(run, run.target, undefined, run.scene.random.nextInt(least, most));
    return run.plainReport();
  },

  RANDOM_CASTER_BUFF: (run) => {
    const buffId = run.scene.randomArray(run.state.params.BUFF_IDS ?? []);
    for (const unit of run.select()) giveBuff(run, unit, buffId);
    return run.plainReport();
  },

  /** Can give a second buff by chance, which is never the same as the first. */
  RANDOM_CASTER_BUFF_PRO_AGAIN: (run) => {
    const { scene, target } = run;
    const { BUFF_IDS = [] } = run.state.params;
    const first = scene.randomArray(BUFF_IDS);
    giveBuff(run, target, first);
    if (!scene.isHit(run.num('PRO'))) return run.plainReport();
    const second = scene.randomArray(BUFF_IDS.filter((id) => id !== first));
    if (second !== undefined) giveBuff(run, target, second);
    return run.plainReport();
  },

  /** Gives one buff to a target whose last shield broke, and another one to any other target. */
  BUFFA_OR_BREAK_SHIELD_CAST_BUFF: (run) => {
    const { target } = run;
    const isBroken = run.context.getTempInfo(target, SHTempInfoKey.BREAK_SHIELD);
    giveBuff(run, target, run.text(isBroken ? 'BUFF_A' : 'BUFF_B'));
    return run.plainReport();
  },

  /** The owner loses the HP even if it doesn't get the buff. */
  LOSE_HP_CAST_BUFF: (run) => {
    const { owner } = run;
    const price = owner.attrs.hpMax * run.num('HP_PER');
    if (price >= owner.attrs.hp) return null;
    run.change(owner, owner, 'HP', -price);
    return rollBuff(run, owner) ? run.report() : null;
  },

  CAST_BUFF_SELF_AND_TARGET: (run) => {
    const forOwner = rollBuff(run, run.owner, run.text('BUFF_A'), chanceOf(run));
    const forOther = rollBuff(run, run.opponent, run.text('BUFF_B'), chanceOf(run));
    return forOwner || forOther ? run.plainReport() : null;
  },

  CAST_MUTIL_BUFF_CASTER: (run) => castAll(run, run.caster),
  CAST_MUTIL_BUFF_SELF: (run) => castAll(run, run.owner),
  CAST_MUTIL_BUFF_TARGET: (run) => castAll(run, run.target),
};

function castOnSelected(run: SHPassiveRun): PassiveRecord | null {
  const gotIt = run.select().filter((unit) => rollBuff(run, unit, undefined, chanceOf(run)));
  return gotIt.length > 0 ? run.plainReport() : null;
}

/** Rolls for each buff separately. */
function castAll(run: SHPassiveRun, unit: SHUnit): PassiveRecord | null {
  const came = (run.state.params.BUFF_IDS ?? []).filter((id) => rollBuff(run, unit, id, chanceOf(run)));
  return came.length > 0 ? run.plainReport() : null;
}
