import { type NameOf, names } from './names';

/** The kinds of report records. */
export const BattleReportType = names(
  'MOVE',
  'SKILL_AVOIDT',
  'SKILL_SPRINT',
  'SKILL_SING',
  'SKILL_RELEASE',
  'SKILL_EFFECT',
  'GENERATE_MONSTER',
  'UPDATE_MAINROLE',
  'Damage',
  'PASSIVE',
  'ADD_ATTRS',
  'EFFECT',
  'BUFF',
  'END',
  'DODGE',
  'BE_BREAK_SKILL',
  'TIME_RECOVER',
  'SKILL_MOVE',
  'INIT',
  'DEATH',
  'BONUS_DAMAGE',
  'JOIN_SCENE',
  'EXIT_SCENE',
  'SKILL_CD_REDUCE',
  'REVIVE',
  'BOSS_HP',
  'SUMMON',
  'CHANGE_SKILL_CD',
  'VALUE_REPORT',
  'QING_GONG',
  'ELEMENT_DAMAGE',
);
export type BattleReportType = NameOf<typeof BattleReportType>;

export const BuffAlterType = names('ADD', 'UPDATE', 'REMOVE');
export type BuffAlterType = NameOf<typeof BuffAlterType>;

export const PassiveAlterType = names('ADD', 'REMOVE', 'TRIGGER');
export type PassiveAlterType = NameOf<typeof PassiveAlterType>;

/** How a skill moves its caster to its target. */
export const SHMoveType = names('MOVE', 'DASH', 'BACK_JUMP');
export type SHMoveType = NameOf<typeof SHMoveType>;
