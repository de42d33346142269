import { SHBuffDispelType } from '../../buff/SHBuffEffectType';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { SHActionState } from '../../core/SHActionState';
import { SHBattleContext } from '../../core/SHBattleContext';
import { UnitState } from '../../data/UnitState';
import { attrEffect } from '../attrEffect';
import type { SkillEffects } from '../SHSkillEffect';
import { SHAddAttrsEffect } from './SHAddAttrsEffect';
import { SHCastBuffEffect } from './SHCastBuffEffect';
import { SHHealEffect } from './SHHealEffect';
import { SHRandomBuffEffect } from './SHRandomBuffEffect';

/** Skill effects that change attributes or bring buffs. */
export const attrEffects: SkillEffects = {
  ADD_ATTRS: SHAddAttrsEffect,
  HEAL: SHHealEffect,
  CAST_BUFF: SHCastBuffEffect,
  RANDOM_CASTER_BUFF: SHRandomBuffEffect,

  /** Removes all useful buffs of the target. */
  CLEAR_USEFUL_BUFF: attrEffect(({ caster, target }) => {
    for (const state of target.buffs.getBuffStateByDispelType(SHBuffDispelType.USEFUL)) {
      SHBuffMgr.removeBuff(target, state, new SHBattleContext(), caster);
    }
    return true;
  }),

  /** "tag,ms": extends the target's buffs with this tag. Those with ticks get one more. */
  DELAY_BUFF_TAG_TIMES: attrEffect(({ target, fields: [tag = '', ms] }) => {
    for (const state of target.getBuffStateByTag(tag)) state.delay(Number(ms) || 0);
    return true;
  }),

  /** "chance,ms": interrupts the target, which can't act for this time. */
  DETER: attrEffect(({ caster, target, fields: [chance, ms], intensity }) => {
    if (!target.battleScene.isEffectHit(caster, target, Number(chance) * intensity)) return false;
    if (target.hasUnitState(UnitState.IMMUNE_CONTROL)) return false;
    target.addUnitState(UnitState.DETER);
    target.changeActionState(SHActionState.IDLE);
    target.timer.once(Number(ms), target, target.removeUnitState, [UnitState.DETER], false);
    return true;
  }),

  /** "share": the following effects ignore this share of the target's defence. */
  IGNORE_DEFEND: attrEffect(({ target, context, fields: [share] }) => {
    context.mergeEffectAttr(target, 'DEFEND', -target.getAttr('DEFEND') * (Number(share) || 0));
    return true;
  }),
};
