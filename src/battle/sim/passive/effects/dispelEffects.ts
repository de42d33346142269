import { SHBuffDispelType } from '../../buff/SHBuffEffectType';
import type { SHBuffState } from '../../buff/SHBuffState';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { PassiveRecord } from '../../data/BattleRecords';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { giveBuff, giveBuffApart, rollBuff, takeBuff } from './giveBuff';

const { HARMFUL, USEFUL } = SHBuffDispelType;

/** Passive effects that remove, move, refuse and extend buffs. */
export const dispelEffects: PassiveExecutors = {
  CLEAR_ANY_DEBUFF: (run) => {
    const debuff = randomBuff(run, run.target, HARMFUL);
    if (!debuff) return null;
    takeBuff(run, run.target, debuff);
    return run.plainReport();
  },

  CLEAR_USEFUL_BUFF: (run) => takeAll(run, run.target, USEFUL),
  REMOVE_ALL_DEBUFF: (run) => takeAll(run, run.owner, HARMFUL),

  /** Despite its name, this removes a useful buff. */
  RANDOM_RM_DEBUFF_TIMES: (run) => {
    const { runObj } = run.state;
    if (typeof runObj === 'number' && runObj <= 0) return null;
    const buff = randomBuff(run, run.owner, USEFUL);
    if (!buff) return null;
    takeBuff(run, run.owner, buff);
    return run.plainReport();
  },

  REMOVE_OTHER_AND_CAST: (run) => {
    const { target } = run;
    const buff = randomBuff(run, target, USEFUL);
    if (!buff || !takeBuff(run, target, buff)) return null;
    giveBuff(run, target, undefined, run.num('TIMES'));
    return run.plainReport();
  },

  REMOVE_SELF_BUFF_BY_TAG: (run) => {
    const { owner } = run;
    for (const state of owner.getBuffStateByTag(run.text('BUFF_TAG'))) takeBuff(run, owner, state);
    return run.plainReport();
  },

  BREAK_SHIELD_OR_CAST_BUFF: (run) => {
    const { target } = run;
    const shield = target.buffs.getRandomShieldBuffState();
    if (shield) takeBuff(run, target, shield, new SHBattleContext());
    else rollBuff(run, target);
    return run.plainReport();
  },

  /** Moves the new debuff to the attacker. */
  CONVERT_DEBUFF_2_CASTER: (run) => {
    const added = run.context.getTempInfo(run.target, SHTempInfoKey.ADD_BUFF);
    if (!added) return null;
    const debuff = added.find((state) => state.configLO.dispelType === HARMFUL);
    if (debuff) {
      takeBuff(run, run.owner, debuff);
      giveBuffApart(run, run.caster, debuff.configLO.id);
    }
    return run.plainReport();
  },

  /** Moves the owner's debuffs to other units, one to each, and heals the owner for each of them. */
  DEBUFF_2_AND_RECOVER: (run) => {
    const { owner } = run;
    const debuffs = owner.buffs.getBuffStateByDispelType(HARMFUL);
    const units = debuffs.length > 0 ? run.select() : [];
    const count = Math.min(units.length, debuffs.length);
    if (count === 0) return null;
    for (let i = 0; i < count; i++) {
      const debuff = debuffs[i] as SHBuffState;
      takeBuff(run, owner, debuff);
      rollBuff(run, units[i] as SHUnit, debuff.configLO.id);
    }
    const share = Math.min(run.num('CONEFFICIENT') * count, run.num('MAX_MULTI'));
    run.change(owner, owner, 'HP', owner.attrs.hpMax * share);
    return run.report();
  },

  /** The draw has one more outcome than there are buffs, with which nothing happens. */
  REFRESH_DEBUFF: (run) => {
    const buffs = run.target.buffs.filter((state) => !!state.configLO.dispelType);
    if (buffs.length === 0) return null;
    const buff = buffs[run.scene.random.nextInt(0, buffs.length)];
    buff?.refresh();
    return buff ? run.plainReport() : null;
  },

  DELAY_BUFF_TIME: (run) => {
    const [buff] = run.owner.getBuffStateByTag(run.text('BUFF_TAG'));
    buff?.delay(run.num('DELAY_TIME'));
    return buff ? run.plainReport() : null;
  },

  /** The buff is refused because this passive takes effect. */
  IMMUNO_DEBUFF: (run) => run.plainReport(),
};

function randomBuff(run: SHPassiveRun, unit: SHUnit, type: SHBuffDispelType): SHBuffState | null {
  const buffs = unit.buffs.getBuffStateByDispelType(type);
  return buffs.length > 0 ? run.scene.randomArray(buffs) : null;
}

function takeAll(run: SHPassiveRun, unit: SHUnit, type: SHBuffDispelType): PassiveRecord | null {
  const buffs = unit.buffs.getBuffStateByDispelType(type);
  for (const state of buffs) takeBuff(run, unit, state);
  return buffs.length > 0 ? run.plainReport() : null;
}
