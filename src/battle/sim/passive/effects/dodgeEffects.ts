import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { SHActionState } from '../../core/SHActionState';
import { SHEventType } from '../../core/SHEventType';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { BattleConst } from '../../data/BattleConst';
import { BattleReportType, PassiveAlterType } from '../../data/BattleReportType';
import { BattleType } from '../../data/BattleType';
import { BattleUnitType } from '../../data/BattleUnitType';
import { SHBattleConfig } from '../../data/SHBattleConfig';
import { SHBattleMoleType } from '../../data/SHBattleMode';
import { SkillEditorConfig } from '../../data/SkillEditorConfig';
import { UnitState } from '../../data/UnitState';
import type { SHSkill } from '../../skill/SHSkill';
import { SHSkillType } from '../../skill/SHSkillType';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';
import { rollBuff } from './giveBuff';

const REST_MS = 3000;
const ROOTED = [UnitState.PETRIFY, UnitState.IMMOBILIZE, UnitState.STUN, UnitState.DETER, UnitState.BAN_QING_GONG];

/** The dodges that a unit's AI runs when an enemy acts. The enemy is the caster. */
export const dodgeEffects: PassiveExecutors = {
  /** The unit leaps past the enemy and attacks from behind. */
  DODGE: (run) => {
    const { owner, caster: enemy, scene, state } = run;
    if (!mayLeap(run) || !scene.isHit(run.num('PRO'))) return null;
    const skill = owner.skills.takeupSkill();
    if (!skill) return null;
    owner.skills.updateSkill(skill);
    if (Math.abs(enemy.x - owner.x) >= BattleConst.midDis) return null;
    const x = enemy.x + (owner.x > enemy.x ? -BattleConst.nearDis : BattleConst.nearDis);
    owner.dodgeBodyTimes++;
    if (state.maSkillInfo) owner.fighter?.dodge(state.maSkillInfo.baseId);
    run.context.addTempInfo(owner, SHTempInfoKey.DODGE_BODY, true);
    owner.moveTo(x, owner.y);
    owner.changeActionState(SHActionState.DODGE);
    owner.timer.clearAll(owner._singleTimer);
    owner.timerOnce(SHBattleConfig.POST_DODGE_REPOSITION_DELAY, owner, land, [skill], false);
    scene.dodgeBodyTime = scene.execTime;
    scene.event(SHEventType.DODGE_BODY, owner, enemy);
    return {
      type: BattleReportType.DODGE,
      owner: owner.id,
      time: scene.execTime,
      passiveId: state.configLO.id,
      id2AttrChange: null,
      pointX: x,
      pointY: owner.y,
      moveTime: SHBattleConfig.POST_DODGE_REPOSITION_DELAY,
      altertType: PassiveAlterType.TRIGGER,
      valueReports: null,
      originId: state.originId,
    };
  },

  /** The unit dodges the cast and gets a buff. */
  DODGE_AND_CAST_BUFF_SELF: (run) => {
    const { owner, scene, state } = run;
    const { skillContext } = run.context;
    const now = scene.execTime;
    if (owner.dodgeTime + REST_MS > now) return null;
    if (!scene.pitySystemHit(`${owner.id}DODGE_AND_CAST_BUFF_SELF`, run.num('PRO'))) return null;
    skillContext?.addTempInfo(owner, SHTempInfoKey.DODGE, true);
    rollBuff(run, owner);
    const show = EffectShowConfigLO.get(state.configLO.effectId);
    const timing = show?.skillType ? SkillEditorConfig.ins.getSkillCfg(show.id, false) : undefined;
    if (timing) {
      owner.changeActionState(SHActionState.DODGE_ATTACK);
      owner.timerOnce(timing.afterTime, owner, comeOut, null, false);
    }
    scene.addReport({ type: BattleReportType.QING_GONG, owner: owner.id, time: now, passiveId: state.configLO.id });
    return run.plainReport();
  },
};

/** Only true in battles where units stay in place, and for one leap at a time in the whole battle. */
function mayLeap({ owner, caster: enemy, scene }: SHPassiveRun): boolean {
  const { battleMode, type } = scene;
  const now = scene.execTime;
  return (
    type !== '' &&
    type !== BattleType.FAMOUS_BOSS_PVE.name &&
    !battleMode.canMove &&
    battleMode.battleMoleType !== SHBattleMoleType._1VN &&
    enemy.data.type !== BattleUnitType.PARTNER &&
    !ROOTED.some((state) => owner.hasUnitState(state)) &&
    owner.actionState !== SHActionState.DODGE &&
    scene.dodgeBodyTime + REST_MS <= now &&
    owner.dodgeTime + REST_MS <= now &&
    owner.skills.curSkill?.lo.skillType !== SHSkillType.DEFEND
  );
}

function land(this: SHUnit, skill: SHSkill): void {
  this.dodgeTime = this.battleScene.execTime;
  this.changeActionState(SHActionState.IDLE);
  skill.play();
}

function comeOut(this: SHUnit): void {
  this.dodgeTime = this.battleScene.execTime;
  this.changeActionState(SHActionState.IDLE);
  this.ai?.onUpdate();
}
