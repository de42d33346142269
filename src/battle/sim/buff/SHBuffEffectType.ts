import { type NameOf, names } from '../data/names';

/** The kinds of buffs, as the table of buffs writes them. Odd spellings are those of the data. */
export const SHBuffEffectType = {
  ...names(
    'SILENCE',
    'STUN',
    'BLEED',
    'CAST_PASSIVE',
    'ADD_ATTRS',
    'HP_PER_SHILED',
    'IMMUNE_CONTROL',
    'REDUCE_MP_COST_PER',
    'FROSTBITE',
    'INJURY',
    'CHAOS',
    'IMMOBILIZE',
    'AGONY',
    'DECAY',
    'PRO_REMOVE_ALL_DEBUFF',
    'IMMUNO_DEATH',
    'IMMUNE_BREAK',
    'BAN_MP',
    'CHANGE_SKILL_TYPE',
    'MP_RESTORE',
    'BAN_QING_GONG',
    'BAN_MP_CONSUME',
    'BAN_HEAL',
    'PIERCE_SKILL',
    'HOLY_SHIELD',
    'IMPRO_HP_MAX',
    'SHARE_DAMAGE',
    'ATTACK_PER_SHILED',
    'PER_BLEED',
    'QI_SHANG_QUAN_INJURY',
    'IMMUNO_DEBUFF',
    'HP_PER_BLEED',
    'WEAK',
    'DODGE_ADD_TEMP_ATTRS',
    'DAMAGE_SELECT',
    'POWER_ADD_ATTRS',
    'DE_ATTRS_LOWEST_ZERO',
    'ADD_ATTRS_FOLLOW_SKILL',
    'DUDE_HP_COVERT_ATTACK',
    'LAYER_BLEED',
    'BURN',
    'ATTACK_SHIELD_AND_BOOM',
    'ADD_ATTRS_FROM_TARGET',
    'ALL_DEFEND_2_ATTACK',
    'INJURY_PER',
    'POISON',
    'POISON_STATE',
    'ADD_USEFUL_BUFF_FAIL_PRO',
    'SKILL_DELAY_BUFF',
  ),
  /** The table's text has this leading blank. */
  CHANGE_SELECTID_ADD_PASSIVE: ' CHANGE_SELECTID_ADD_PASSIVE',
  PER_SHIELD_MP_IMPROVE: 'PER_SHIELD_IMPROVE',
} as const;
export type SHBuffEffectType = NameOf<typeof SHBuffEffectType>;

/** How a buff runs: until it is removed, in ticks, or (with any other text) for a duration. */
export const SHBuffType = names('ONCE', 'REPEAT');
export type SHBuffType = NameOf<typeof SHBuffType>;

export const SHBuffDispelType = names('USEFUL', 'HARMFUL');
export type SHBuffDispelType = NameOf<typeof SHBuffDispelType>;
