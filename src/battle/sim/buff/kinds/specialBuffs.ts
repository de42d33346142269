import { fieldsOf, flagOf } from '../../core/content';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHPassiveMgr } from '../../passive/SHPassiveMgr';
import type { SHSelectChain } from '../../skill/SHSelectChain';
import type { SkillSingCondition } from '../../skill/SHSkillComp';
import type { BuffCondition } from '../BuffCondition';
import { BuffKind } from '../BuffKind';
import type { BuffHandlers } from '../buffHandlers';
import { ImmunoDeathBuff } from '../ImmunoDeathBuff';
import { SHBuffDispelType } from '../SHBuffEffectType';
import { SHBuffMgr } from '../SHBuffMgr';

/** Refuses useful buffs by chance. */
const refuseUseful: BuffCondition = {
  verifyAddBuff: (key, _caster, target, _context, row) => {
    const state = row.dispelType === SHBuffDispelType.USEFUL ? target.buffs.getBuffStateById(Number(key)) : null;
    return !state || !target.battleScene.pitySystemHit(`${target.id}${key}`, Number(state.contentObj));
  },
};

/** Delays martial arts. The delay begins when the first one could be cast, and the buff ends with it. */
const delaySkills: SkillSingCondition = {
  canUse: (key, unit, skill) => {
    const state = skill.isNormal ? null : unit.buffs.getBuffStateById(Number(key));
    if (!state) return true;
    const now = unit.battleScene.execTime;
    state.runObj ??= now + Number(state.contentObj);
    if (now < Number(state.runObj)) return false;
    SHBuffMgr.removeBuff(unit, state, new SHBattleContext(), unit);
    return true;
  },
};

/** Buffs that revive, dispel, refuse other buffs or change skills. */
export const specialBuffs: BuffHandlers = {
  // These only mark the unit: passives and other buffs check for them, or they bring a passive.
  DECAY: new BuffKind(),
  CAST_PASSIVE: new BuffKind(),
  DODGE_ADD_TEMP_ATTRS: new BuffKind(),

  IMMUNO_DEATH: new ImmunoDeathBuff(),

  PRO_REMOVE_ALL_DEBUFF: new BuffKind<number>({
    content: Number.parseFloat,
    tick: ({ caster, target, content }) => {
      if (!target.battleScene.isHit(content)) return false;
      const debuffs = target.buffs.getBuffStateByDispelType(SHBuffDispelType.HARMFUL);
      for (const state of debuffs) SHBuffMgr.removeBuff(target, state, new SHBattleContext(), caster);
      return debuffs.length > 0 ? undefined : false;
    },
  }),

  /** Marks the unit as taking a share of the caster's damage, which a passive of the caster deals out. */
  SHARE_DAMAGE: new BuffKind({
    add: ({ caster, target }) => {
      if (caster !== target) caster.shareDamageUnits.push(target.id);
    },
    remove: ({ target, state: { caster } }) => {
      const at = caster.shareDamageUnits.indexOf(target.id);
      if (at >= 0) caster.shareDamageUnits.splice(at, 1);
    },
  }),

  ADD_USEFUL_BUFF_FAIL_PRO: new BuffKind<number>({
    content: Number.parseFloat,
    add: ({ target, state }) => target.buffs.addBuffCondition(`${state.uuid}`, refuseUseful),
    remove: ({ target, state }) => target.buffs.removeBuffCondition(`${state.uuid}`),
  }),

  SKILL_DELAY_BUFF: new BuffKind<number, number>({
    content: (text) => Number.parseInt(text, 10),
    add: ({ target, state }) => target.skills.addSkillSingCondition(`${state.uuid}`, delaySkills),
    remove: ({ target, state }) => target.skills.removeSkillSingCondition(`${state.uuid}`),
  }),

  /**
   * "tag,flag": the skill becomes a physical one, or another. At the end the flag that it had goes to the skill whose
   * tag reads as that flag, 1 or 0, and the server reckons so too: most skills stay changed.
   */
  CHANGE_SKILL_TYPE: new BuffKind<string[], boolean>({
    content: fieldsOf,
    add: ({ target, state }) => {
      const [tag = '', flag] = state.contentObj;
      const skill = target.skills.getSkillByTag(tag);
      if (!skill) return;
      state.runObj = skill.isPhsy;
      skill.isPhsy = flagOf(flag);
    },
    remove: ({ target, state: { runObj } }) => {
      const skill = target.skills
        .getSkills()
        .find(({ lo: { tag } }) => (runObj === undefined ? tag === '' : Number(tag) === Number(runObj)));
      if (skill) skill.isPhsy = runObj ?? false;
    },
  }),

  /** "tag,selector chain,passive": the skill has other targets for a time. The passive stays. */
  ' CHANGE_SELECTID_ADD_PASSIVE': new BuffKind<string[], SHSelectChain>({
    content: fieldsOf,
    add: ({ caster, target, state, context }) => {
      const [tag = '', chainId = '', passiveId = ''] = state.contentObj;
      const skill = target.skills.getSkillByTag(tag);
      if (!skill) return;
      state.runObj = skill.selector;
      target.skills.setSelector(skill, chainId);
      SHPassiveMgr.addPassive(caster, target, context, passiveId);
    },
    remove: ({ target, state: { contentObj, runObj } }) => {
      const skill = target.skills.getSkillByTag(contentObj[0] ?? '');
      if (skill && runObj) skill.selector = runObj;
    },
  }),
};
