import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { SHBattleContext } from '../../core/SHBattleContext';
import type { SHSkillContext } from '../../core/SHSkillContext';
import type { Id } from '../../core/sameId';
import { SHDamageEffect } from '../../effect/SHDamageEffect';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHSkill } from '../../skill/SHSkill';
import { SHSkillHelper } from '../../skill/SHSkillHelper';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveExecutors } from '../passiveLeaves';
import { SHPassiveMgr } from '../SHPassiveMgr';
import { SHPassivePhase } from '../SHPassivePhase';
import { giveBuff } from './giveBuff';

const ECHO_MS = 10;

/** Passive effects that add skills to a unit's next ones: copied, repeated or random ones. */
export const borrowedSkillEffects: PassiveExecutors = {
  COPY_MA_SKILL: (run) => {
    const copy = run.skill?.maConfigLo ? run.owner.skills.copySkill(run.skill) : null;
    if (!copy) return null;
    run.owner.skills.addFirstSkill(copy);
    return run.plainReport();
  },

  /** Makes one of the owner's martial arts the next skill, ready or not. */
  WU_ZHAO: (run) => {
    const { skills } = run.owner;
    const skill = skills.randomUsedSkill();
    const copy = skill && skills.copySkill(skill);
    if (!copy) return null;
    skills.addFirstSkill(copy);
    return run.plainReport();
  },

  /**
   * Counts the casts against the owner, sometimes twice by chance. After enough of them, the owner uses the last one
   * against its caster, with the passives of that martial art and one of its own.
   */
  QIAN_KUI_DA_NUO_YI: (run) => {
    const { owner, skill, state, scene } = run;
    if (!skill) return null;
    const count = (typeof state.runObj === 'number' ? state.runObj : 0) + (scene.isHit(0.5) ? 2 : 1);
    state.runObj = count;
    if (count < run.num('MAX_MULTI') || !skill.maConfigLo) return null;
    state.runObj = 0;
    giveBuff(run, owner);
    const copy = owner.skills.copySkill(skill);
    giveBuff(run, owner, run.text('BUFF_A'));
    if (copy) {
      for (const id of skill.maSkillInfo?.passiveIds ?? []) if (takesPart(id)) lend(copy, id);
      lend(copy, run.text('PASSIVE_ID'));
      owner.skills.addFirstSkill(copy);
    }
    return run.plainReport();
  },

  /**
   * Makes the player of the unit that gave the passive repeat a martial art. The buff's layers raise the chance, and
   * once that is certain, the damage.
   */
  SMALL_FISH_BUFF: (run) => {
    const { scene, state, caster } = run;
    const player = state.caster?.fighter?.playerUnit;
    if (!player) return null;
    const buff = giveBuff(run, player);
    if (buff) {
      const chance = run.num('PRO') * player.getBuffLayer(buff.configLO.tags?.[0] ?? '');
      const skill = scene.isHit(chance) ? caster.skills.randomUsedSkill() : null;
      const fish = skill && SHSkillHelper.initSmallFishSkill(player, skill.skillId, skill.maSkillInfo);
      if (fish) {
        fish.extraPercentDamage = Math.max(0, chance - 1);
        fish.speed = run.num('SPEED');
        player.skills.addFirstSkill(fish);
      }
    }
    return run.plainReport();
  },

  /** Repeats the first hit of a cast once. */
  ANGIN_SKILL_EFFECT: (run) => {
    const { caster, target, owner } = run;
    const { skillContext, skillEffect, shEffector } = run.context;
    if (skillContext?.section !== 0 || !skillEffect || !(shEffector instanceof SHDamageEffect)) return null;
    const cast = skillContext.copySkillContext();
    owner.timerOnce(ECHO_MS, owner, strikeAgain, [shEffector, caster, target, skillEffect, cast], false);
    return run.plainReport();
  },
};

/** Only these passives are created, as others would listen to the battle a second time. */
function takesPart(passiveId: Id): boolean {
  const phases = SHPassiveConfigLO.get(passiveId)?.phases ?? [];
  return phases.includes(SHPassivePhase.EFFECT_ADJUST) || phases.includes(SHPassivePhase.EFFECT_START);
}

function lend(skill: SHSkill, passiveId: Id): void {
  const state = SHPassiveMgr.initPassiveState(skill.owner, passiveId);
  if (!state) return;
  state.caster = skill.owner;
  skill.passiveStates.push(state);
}

/** Uses a new calculation without a present effect, so that a repeated hit isn't repeated again. */
function strikeAgain(
  this: SHUnit,
  effect: SHDamageEffect,
  caster: SHUnit,
  target: SHUnit,
  chain: SHEffectChain,
  cast: SHSkillContext,
): void {
  const { hit, valueReport } = effect.exe0(caster, target, chain, new SHBattleContext(cast));
  if (hit && valueReport) this.battleScene.addReport(valueReport);
}
