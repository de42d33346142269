import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { fieldsOf } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import type { PassiveRecord } from '../../data/BattleRecords';
import { UnitState } from '../../data/UnitState';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { rollBuff } from './giveBuff';

/** Passive effects that heal, add shields and revive. */
export const healingEffects: PassiveExecutors = {
  SUCK: (run) => {
    run.change(run.owner, run.owner, 'HP', Math.abs(run.staged(run.target)) * run.num('CONEFFICIENT'));
    return run.report();
  },

  RECOVER_HP: (run) => heal(run, run.owner.attrs.hpMax),
  RECOVER_LOST_HP: (run) => heal(run, run.owner.attrs.hpMax - run.owner.attrs.hp),

  /** Gives MP to an owner with much HP, and heals any other by its hit. */
  HP_PER_RECOVER_MP_OR_HIT_RECOVER: (run) => {
    const { owner, target } = run;
    const { attrs, formula } = owner;
    if (attrs.hpPer > run.num('HP_PER')) run.change(owner, owner, 'MP', attrs.mp * run.num('CONEFFICIENT'));
    else run.change(owner, owner, 'HP', formula.HIT_RECOVER(target, run.staged(target)));
    return run.report();
  },

  /** Increases the healing of the owner by its hit. */
  IMPRO_RECOVER: (run) => {
    const staged = run.staged(run.owner);
    if (staged <= 0) return null;
    run.stage(run.owner, staged * run.num('CONEFFICIENT'));
    return run.plainReport();
  },

  DAMAGE_2_SHIELD: (run) => {
    const { owner, context } = run;
    const shield = Math.abs(run.staged(run.target) * run.num('CONEFFICIENT'));
    SHBuffMgr.addBuffByContentObj(owner, owner, run.text('BUFF_ID'), context, shield);
    return run.plainReport();
  },

  /** Heals the owner first, and limits the deadly hit to the HP that it had before. */
  DEFUSE_DEADLY_DAMAGE: (run) => {
    const { owner } = run;
    const { hp, hpMax } = owner.attrs;
    const staged = run.staged(owner);
    if (hp + staged > 0) return null;
    const gain = hpMax * run.num('CONEFFICIENT');
    // Healing above the maximum HP is subtracted from the hit instead, which would still kill the owner otherwise.
    const excess = owner.hasUnitState(UnitState.BAN_HEAL) ? 0 : Math.max(0, hp + gain - hpMax);
    run.stage(owner, -staged - hp + excess);
    run.change(owner, owner, 'HP', gain);
    return run.report();
  },

  /** Works once a battle. The buffs are removed even if it was already used. */
  REVIVE: (run) => {
    const { owner, caster, context } = run;
    if (owner.hasUnitState(UnitState.POISON)) return null;
    for (const state of [...owner.buffs.buffStateMap.values()]) SHBuffMgr.removeBuff(owner, state, context, null);
    if (owner.attrs.reviveFlag) return null;
    owner.attrs.revive();
    run.change(caster, owner, 'HP', owner.attrs.hpMax * run.num('CONEFFICIENT'));
    return run.report();
  },

  /** The content has a buff for the owner, a selector chain, and a buff for the units that it finds. */
  IMMUN_DEATH_CAST_BUFF: (run) => {
    const { owner } = run;
    if (owner.hasUnitState(UnitState.POISON) || owner.attrs.reviveFlag) return null;
    owner.attrs.revive();
    run.change(owner, owner, 'HP', 1);
    const [ownBuffId = '', chainId = '', buffId = ''] = fieldsOf(run.state.configLO.content);
    rollBuff(run, owner, ownBuffId);
    for (const unit of run.select(chainId)) rollBuff(run, unit, buffId);
    owner.skills.randomRefreshCd();
    return { ...run.report(), valueReports: null };
  },

  /** Revives the owner at once, but it is stunned and hidden until the delay is over. Works any number of times. */
  TIAN_CAN: (run) => {
    const { owner } = run;
    owner.addUnitState(UnitState.STUN);
    owner.attrs.tianCan(owner.attrs.hpMax * run.num('CONEFFICIENT'));
    owner.timerOnce(run.num('DELAY_TIME'), owner, wake, null, false);
    return run.plainReport();
  },
};

function heal(run: SHPassiveRun, hp: number): PassiveRecord {
  run.change(run.owner, run.owner, 'HP', hp * run.num('CONEFFICIENT'), new SHBattleContext());
  return run.report();
}

/** Does nothing if the unit was killed again meanwhile. */
function wake(this: SHUnit): void {
  if (this.isDie()) return;
  this.attrs.tianCanRevive();
  this.removeUnitState(UnitState.STUN);
}
