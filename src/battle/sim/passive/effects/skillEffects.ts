import { SHActionState } from '../../core/SHActionState';
import type { PassiveRecord } from '../../data/BattleRecords';
import { BattleReportType } from '../../data/BattleReportType';
import { BattleUnitType } from '../../data/BattleUnitType';
import { SHBattleConfig } from '../../data/SHBattleConfig';
import type { SHSkill } from '../../skill/SHSkill';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import type { SHPassiveState } from '../SHPassiveState';
import { SHPassiveType } from '../SHPassiveType';
import { rollBuff } from './giveBuff';

/** Passive effects on casts and cooldowns. Those for dodges and added skills have their own files. */
export const skillEffects: PassiveExecutors = {
  /** Also shortens the cooldown of the dodge that the unit's AI uses. */
  REDUCE_DOGE_BADY_CD: (run) => {
    const { passives } = run.owner;
    const dodges = passives.getPassiveStateByType(SHPassiveType.DODGE);
    if (passives.dodgePassive) dodges.unshift(passives.dodgePassive);
    for (const dodge of dodges) hasten(run, dodge);
    return run.plainReport();
  },

  /** Shortens the cooldown of one skill. */
  REDUCE_SKILL_CD: (run) => (run.owner.skills.ramdomReduceCD(run.num('CONEFFICIENT')) ? run.plainReport() : null),

  /** Shortens cooldowns until the total reaches its limit, and then once per cooldown. */
  REDUCE_SKILL_CD_MAX: (run) => {
    const { skill, state } = run;
    if (!skill) return null;
    state.runObj ??= { reduced: 0, playTime: 0 };
    const sum = state.runObj as { reduced: number; playTime: number };
    const seconds = run.num('CONEFFICIENT');
    const most = run.num('MAX_MULTI');
    if (sum.reduced >= most && run.scene.execTime < sum.playTime) return null;
    skill.reduceCd(seconds * 1000);
    sum.reduced += seconds;
    if (sum.reduced >= most) sum.playTime = skill.playTime;
    return run.plainReport();
  },

  /** Despite its name, `MAX_TIMES` is the minimum. */
  HIT_REDUCE_CD: (run) => {
    const cast = run.context.skillContext;
    if (!cast) return null;
    cast.skill.reduceCd(Math.max(run.num('CONEFFICIENT') * cast.targets.length, run.num('MAX_TIMES')));
    return run.plainReport();
  },

  /** Shortens the cooldown by a share. A negative one extends it. */
  ADJUST_MA_CD: (run) => {
    for (const skill of run.owner.skills.getSkills()) {
      if (skill.isOnCd() && !skill.isNormal) skill.reduceCd(waitOf(skill) * run.num('CONEFFICIENT'));
    }
    return run.plainReport();
  },

  RESET_SKILL: (run) => makeReady(run, ownCast(run)),
  RESET_SKILL_CD: (run) => makeReady(run, run.owner.skills.getSkills()),

  /** Repeats the cast, whatever its cooldown. */
  AGAIN_SKILL: (run) => {
    const [skill] = ownCast(run);
    if (!skill) return null;
    run.owner.skills.againSkill(skill);
    return run.plainReport();
  },

  /** Turns the cast against the fighter for whom it was made. */
  CONVERT_TARGET: (run) => {
    const { skill, caster } = run;
    const struck = caster.data.type === BattleUnitType.PARTNER ? caster.fighter?.playerUnit : caster;
    if (!skill || !caster.fighter || !struck) return null;
    skill.specifiedTarget = [struck];
    return run.plainReport();
  },

  BREAK_SKILL: (run) => (breakCast(run) ? run.plainReport() : null),

  BREAK_SKILL_AND_CAST_BUFF_SELF: (run) => {
    if (!breakCast(run)) return null;
    rollBuff(run, run.owner);
    return run.plainReport();
  },

  /** Adds a hit to the owner's own cast. Does nothing at other times, as it would hit nobody. */
  CAST_FAKE_SKILL: (run) => {
    const { owner } = run;
    if (!owner.canActon(SHActionState.RELEASE)) return null;
    return owner.skills.getFakeSkill(run.text('FAKE_SKILL_ID'))?.play() ? run.plainReport() : null;
  },
};

function hasten(run: SHPassiveRun, dodge: SHPassiveState): void {
  const { owner, scene } = run;
  const time = scene.execTime;
  dodge.reduceCD(run.num('CONEFFICIENT'));
  scene.addReport({
    type: BattleReportType.SKILL_CD_REDUCE,
    owner: owner.id,
    time,
    skillId: dodge.configLO.id,
    lastTime: dodge.nextExectTime - time,
  });
}

/** The owner's present skill. Empty if another unit is casting. */
function ownCast({ skill, owner }: SHPassiveRun): SHSkill[] {
  return skill?.owner === owner ? [skill] : [];
}

function waitOf(skill: SHSkill): number {
  return skill.playTime - skill.execTime;
}

function makeReady(run: SHPassiveRun, skills: readonly SHSkill[]): PassiveRecord | null {
  const waiting = skills.filter((skill) => skill.isOnCd());
  for (const skill of waiting) skill.reduceCd(waitOf(skill));
  return waiting.length > 0 ? run.plainReport() : null;
}

/** `CONEFFICIENT`: how many ms the caster can't act. */
function breakCast({ caster, owner, state }: SHPassiveRun): boolean {
  return caster.flagHitCooldownActive(owner, state.params.CONEFFICIENT || SHBattleConfig.BEING_HIT_TIME, true);
}
