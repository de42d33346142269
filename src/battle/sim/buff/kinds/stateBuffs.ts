import { UnitState } from '../../data/UnitState';
import { BuffKind } from '../BuffKind';
import type { BuffHandlers } from '../buffHandlers';
import { StateBuff } from '../StateBuff';
import { StunBuff } from '../StunBuff';

/** Buffs that put their unit into a state. */
export const stateBuffs: BuffHandlers = {
  SILENCE: new StateBuff(UnitState.SILENCE),
  STUN: new StunBuff(),
  IMMOBILIZE: new StateBuff(UnitState.IMMOBILIZE),
  CHAOS: new StateBuff(UnitState.CHAOS),
  WEAK: new StateBuff(UnitState.WEAK),
  POISON_STATE: new StateBuff(UnitState.POISON),
  PIERCE_SKILL: new StateBuff(UnitState.PIERCE_SKILL),
  IMMUNE_CONTROL: new StateBuff(UnitState.IMMUNE_CONTROL),
  IMMUNE_BREAK: new StateBuff(UnitState.IMMUNE_BREAK),
  IMMUNO_DEBUFF: new StateBuff(UnitState.IMMUNO_DEBUFF),
  BAN_MP: new StateBuff(UnitState.BAN_MP),
  BAN_MP_CONSUME: new StateBuff(UnitState.BAN_MP_CONSUME),
  BAN_HEAL: new StateBuff(UnitState.BAN_HEAL),
  BAN_QING_GONG: new StateBuff(UnitState.BAN_QING_GONG),

  /** The unit looks stunned but can still act. */
  AGONY: new BuffKind({
    add: ({ record }) => {
      record.addState = UnitState.STUN;
    },
  }),
};
