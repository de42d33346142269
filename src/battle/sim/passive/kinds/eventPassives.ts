import { SHBuffDispelType } from '../../buff/SHBuffEffectType';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import type { SHBuffState } from '../../buff/SHBuffState';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHSkillContext } from '../../core/SHSkillContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { BattleRecord } from '../../data/BattleRecords';
import { BattleUnitType } from '../../data/BattleUnitType';
import { UnitState } from '../../data/UnitState';
import type { SHSkill } from '../../skill/SHSkill';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveEvent } from '../PassiveDefinition';
import type { PassiveDefinitions } from '../passiveLeaves';
import type { SHPassiveState } from '../SHPassiveState';
import { passive } from './passive';

const GIVEN = 'PRO,SELF,BUFF_ID';

/** The owner dodged. The other unit is the one whose attack it dodged. */
const onDodge: PassiveEvent = ({ owner }, dodger: SHUnit, enemy: SHUnit) =>
  dodger === owner ? { caster: enemy } : undefined;

/** The owner is about to take damage. Uses the calculation of the hit. */
const onHurt: PassiveEvent = ({ owner }, caster: SHUnit, target: SHUnit, context: SHBattleContext) =>
  target === owner ? { caster, context } : undefined;

const onRefusal: PassiveEvent = ({ owner }, target: SHUnit, caster: SHUnit) =>
  target === owner ? { caster } : undefined;

/** Damage to a dead unit reports its death again, so a passive must not react to what it has caused itself. */
const onOwnDeath: PassiveEvent = ({ owner, answering }, dead: SHUnit) =>
  dead === owner && answering === 0 ? {} : undefined;

/** Reports the death first, unless it waits for the end of the killer's cast. */
const onDeadly: PassiveEvent = (state, dead: SHUnit, killer: SHUnit | null, reports?: BattleRecord[]) => {
  const { owner } = state;
  if (!onOwnDeath(state, dead) || !owner.isDie()) return undefined;
  if (owner.waitingDeath?.list === reports) owner.tellDeath();
  return { caster: killer ?? undefined };
};

/** True if the owner has just lost its last shield. */
const isBare = (owner: SHUnit, unit: SHUnit): boolean => unit === owner && owner.buffs.buff2Shield.size === 0;

/** Passives that react to scene events, whatever phases their rows name. */
export const eventPassives: PassiveDefinitions = {
  // Passives for dodges and damage.
  DODGE_BADY_CASTER_BUFF: { ...passive('CAST_BUFF_SELF', GIVEN, 'EMPTY'), events: { DODGE_BODY: onDodge } },
  DODGE_BODY_CAST_BUFF: { ...passive('CAST_BUFF_SELF', GIVEN, 'EMPTY'), events: { DODGE_BODY: onDodge } },
  DODGE_BADY_REDUCE_SKILL_CD: {
    ...passive('REDUCE_SKILL_CD', 'CONEFFICIENT#', 'EMPTY'),
    events: { DODGE_BODY: onDodge },
  },
  DODGE_BODY_HAS_BUFF_TAG_SZ_DAMAGE: {
    ...passive('SZ_INJURY_DAMAGE', 'BUFF_TAG,CONEFFICIENT', 'TARGET_HAS_BUFFTAG'),
    events: {
      DODGE_BODY: ({ owner }, dodger: SHUnit, enemy: SHUnit) => (dodger === owner ? { target: enemy } : undefined),
    },
  },
  THORNS_DAMAGE_CASTER_BUFF: {
    ...passive('CAST_BUFF_SELF', GIVEN, 'EMPTY'),
    events: {
      THORNS_DAMAGE: ({ owner }, attacker: SHUnit, thorny: SHUnit) =>
        attacker === owner ? { caster: thorny } : undefined,
    },
  },
  DECREASE_CASTER_EFFECT_ATTR_BY_EXTRA_DAMAGE: {
    ...passive('DECREASE_CASTER_EFFECT_ATTR', 'ATTR_NAME,CONEFFICIENT', 'ENEMY'),
    phases: ['EVENT'],
    events: { EXTRA_DAMAGE: onHurt },
  },
  DECREASE_CASTER_EFFECT_ATTR_BY_INJURY: {
    ...passive('DECREASE_CASTER_EFFECT_ATTR', 'ATTR_NAME,CONEFFICIENT', 'ENEMY'),
    phases: ['EVENT'],
    events: { ADD_INJURY: onHurt },
  },

  // Passives for casts.
  BACK_MP: {
    ...passive('BACK_MP', 'PRO,CONEFFICIENT', 'PRO'),
    events: {
      COST_MP: ({ owner }, unit: SHUnit, spent: number) => {
        if (unit !== owner) return undefined;
        const context = new SHBattleContext();
        context.addTempInfo(owner, SHTempInfoKey.COST_MP, spent);
        return { context };
      },
    },
  },
  PARTNER_CONVERT_TARGET: {
    ...passive('CONVERT_TARGET', '', 'PARTNER_ATTACK'),
    events: {
      SING: ({ owner }, caster: SHUnit, skill: SHSkill) => {
        if (caster.isAttack === owner.isAttack || caster.data.type !== BattleUnitType.PARTNER) return undefined;
        return { caster, context: new SHBattleContext(new SHSkillContext(skill)) };
      },
    },
  },

  // Passives for buffs that end or are refused.
  CONTRLO_BUFF_END_CASTER_BUFF: {
    ...passive('CAST_BUFF_SELF', GIVEN, 'EMPTY'),
    events: {
      BUFF_END: ({ owner }, carrier: SHUnit, caster: SHUnit, buff: SHBuffState) =>
        carrier === owner && SHBuffMgr.isControlBuff(buff.configLO.effectType) ? { caster } : undefined,
    },
  },
  HAS_BTAG_IMM_CONT_OR_REDEB_CBUFF: {
    ...passive('CAST_BUFF_SELECT_ID', 'BUFF_TAG,BUFF_ID,SELECT_ID', 'OWNER_HAS_BUFFTAG'),
    events: {
      REMOVE_BUFF: ({ owner }, carrier: SHUnit, buff: SHBuffState) =>
        carrier === owner && buff.configLO.dispelType === SHBuffDispelType.HARMFUL ? {} : undefined,
      IMMUNO_DEBUFF: onRefusal,
    },
  },
  HAS_TAG_IMMUNO_DEBUFF_CAST_BUFF: {
    ...passive('CAST_BUFF_SELF', 'BUFF_TAG,SELF,BUFF_ID', 'OWNER_HAS_BUFFTAG'),
    events: { IMMUNO_DEBUFF: onRefusal },
  },
  IMMUNO_BUFF_HAS_SHIELD_CAST_BUFF: {
    ...passive('CAST_BUFF_SELECT_ID', 'BUFF_ID,SELECT_ID', 'EMPTY'),
    events: {
      IMMUNO_DEBUFF: ({ owner }, target: SHUnit, caster: SHUnit) =>
        target === owner && owner.buffs.buff2Shield.size > 0 ? { caster } : undefined,
    },
  },

  // Passives for shields.
  HAS_SHIELD_ADD_ATTRS: {
    ...passive('ADD_TEMP_ATTRS', 'ADD_ATTRS', 'EMPTY'),
    events: { REMOVE_SHIELD: giveBackAttrs },
    unsubscribes: true,
  },
  HAS_SHIELD_IMMU_CONTROL_BUFF: {
    ...passive('ADD_UNIT_STATE', '', 'EMPTY'),
    content: () => ({ STATE: UnitState.IMMUNE_CONTROL }),
    events: {
      ADD_SHIELD: ({ owner, tempAttrs }, unit: SHUnit) => (unit === owner && !tempAttrs ? {} : undefined),
      REMOVE_SHIELD: (state, unit: SHUnit) => {
        if (!isBare(state.owner, unit) || !state.tempAttrs) return;
        unit.removeUnitState(UnitState.IMMUNE_CONTROL);
        state.tempAttrs = null;
      },
    },
    unsubscribes: true,
  },
  SHIELD_COST_BOOM: {
    ...passive('SHIELD_COST_BOOM', 'PRO,CONEFFICIENT,PER,SELECT_ID', 'PRO'),
    events: {
      COST_SHIELD: ({ owner }, unit: SHUnit, absorbed: number, shieldId: number) => {
        if (unit !== owner) return undefined;
        const context = new SHBattleContext();
        context.addTempInfo(owner, SHTempInfoKey.COST_SHIELD, absorbed);
        context.addTempInfo(owner, SHTempInfoKey.COST_SHIELD_ID, shieldId);
        return { context };
      },
    },
  },
  SHIELD_DISAPPEAR_CASTER_BUFF: {
    ...passive('CAST_BUFF_SELF', GIVEN, 'EMPTY'),
    events: {
      REMOVE_BUFF: ({ owner }, carrier: SHUnit, buff: SHBuffState) =>
        carrier === owner && buff.isShield() ? {} : undefined,
    },
  },
  SHIELD_END_BOOM: {
    ...passive('SHIELD_BOOM', 'PRO,CONEFFICIENT,SELECT_ID', 'PRO'),
    events: {
      REMOVE_BUFF: ({ owner }, carrier: SHUnit, buff: SHBuffState) => {
        if (carrier !== owner || !buff.isShield()) return undefined;
        const context = new SHBattleContext();
        context.addTempInfo(owner, SHTempInfoKey.REMOVE_BUFF, buff);
        return { context };
      },
    },
  },

  // Passives for deaths.
  HAS_BUFF_TAG_DEATH: {
    ...passive('ATTACK_PER_DAMAGE', 'BUFF_TAG,SELECT_ID,CONEFFICIENT', 'OWNER_HAS_BUFFTAG'),
    events: { DIE: onOwnDeath },
  },
  IMMUN_DEATH_CAST_BUFF: { ...passive('IMMUN_DEATH_CAST_BUFF'), events: { DIE: onOwnDeath } },
  REVIVE: {
    ...passive('REVIVE', 'CONEFFICIENT', 'EMPTY', 'OWNER_DIE'),
    events: { DIE: onDeadly },
    unsubscribes: true,
  },
  TIAN_CAN: { ...passive('TIAN_CAN', 'CONEFFICIENT', 'OWNER_DIE'), events: { DIE: onDeadly }, unsubscribes: true },
};

/** Keeps `tempAttrs`, so the passive adds them only once, but each loss of the last shield subtracts them. */
function giveBackAttrs({ owner, tempAttrs }: SHPassiveState, unit: SHUnit): void {
  if (!isBare(owner, unit) || !tempAttrs) return;
  const reports: BattleRecord[] = [];
  for (const [name, amount] of Object.entries(tempAttrs)) {
    owner.attrs.modify(owner, name, -amount, new SHBattleContext(), reports);
  }
  for (const record of reports) owner.battleScene.addReport(record);
}
