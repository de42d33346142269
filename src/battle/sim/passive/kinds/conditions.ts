import { SHActionState } from '../../core/SHActionState';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { sameId } from '../../core/sameId';
import { BattleUnitType } from '../../data/BattleUnitType';
import { UnitState } from '../../data/UnitState';
import { SHSkillType } from '../../skill/SHSkillType';
import type { SHUnit } from '../../unit/SHUnit';
import type { PassiveConditions } from '../passiveLeaves';
import type { SHPassiveRun } from '../SHPassiveRun';

/**
 * The conditions of passives. A value equal to the limit fulfils "under" but not "than". Numbers of targets and damage
 * sections are those of the cast, and the first section is 0.
 */
export const conditions: PassiveConditions = {
  EMPTY: () => true,
  PRO: (run) => run.scene.isHit(run.num('PRO')),

  // Conditions about the hit.
  TARGET_DAMAGE: (run) => run.staged(run.target) < 0,
  OWNER_DAMAGE: (run) => run.staged(run.owner) < 0,
  DAMAGE_THAN_HP_PER: (run) => -run.staged(run.target) > run.target.attrs.hpMax * run.num('HP_PER'),
  ELEMENT_DAMAGE: (run) => fact(run, run.target, SHTempInfoKey.ELEMENT_DAMAGE_NAME) === run.text('ELEMENT'),
  CRITICAL: (run) => fact(run, run.target, SHTempInfoKey.BE_CRITICAL) === true,
  OWNER_CRIT: (run) => fact(run, run.owner, SHTempInfoKey.CRITICAL) === true,
  CASTER_ADD_OR_CRITICAL: (run) =>
    fact(run, run.caster, SHTempInfoKey.CRITICAL) === true || fact(run, run.caster, SHTempInfoKey.ATTR_ADD) !== null,
  OWNER_EXTRA: (run) => fact(run, run.owner, SHTempInfoKey.EXTRA) === true,
  OWNER_BLOCK: (run) => fact(run, run.owner, SHTempInfoKey.BLOCK) === true,
  OWNER_DODGE: (run) => hasDodged(run),
  BLOCK_OR_DODGE: (run) => hasDodged(run) || fact(run, run.owner, SHTempInfoKey.BLOCK) === true,
  BE_HIT: (run) => run.owner === run.target && !hasDodged(run),
  SHIELD_BE_HIT: (run) => hasShield(run.owner) && run.staged(run.owner) < 0,
  BREAK_SHIELD: (run) => fact(run, run.target, SHTempInfoKey.BREAK_SHIELD) === true,
  OWNER_DODGE_BODY: (run) => leaps(run, run.owner),
  TARGET_DODGE_BODY: (run) => leaps(run, run.target),
  KILL: (run) => run.target.isDie(),
  OWNER_DIE: (run) => run.owner.isDie(),

  // Conditions about the cast.
  SECTION: (run) => run.context.skillContext?.section === run.num('SECTION'),
  LAST_SECTION: (run) => fact(run, run.caster, SHTempInfoKey.LAST_SECTION) === true,
  TARGETS_LESS: (run) => targetsOf(run) <= run.num('TARGETS_NUM'),
  HIT_ONCE: (run) => targetsOf(run) === 1,
  HIT_MULTI: (run) => targetsOf(run) > 1,
  CASTER_EFFECT_TAG: (run) => run.context.skillEffect?.config?.tag === run.text('EFFECT_TAG'),
  SKILL: (run) => run.skill?.isNormal === false,
  NORMAL_ATTACK: (run) => run.skill?.isNormal === true,
  NOT_DEFEND_SKILL: (run) => run.skill?.lo.skillType !== SHSkillType.DEFEND,
  SKILL_TAG: (run) => sameId(run.skill?.lo.tag, run.text('SKILL_TAG')),
  SKILL_TAGS: (run) => (run.state.params.SKILL_TAGS ?? []).some((tag) => sameId(run.skill?.lo.tag, tag)),
  MA_CAST: castsArt,
  ENEMY_CAST_MA: (run) => isEnemy(run) && castsArt(run),
  MA_TYPE: (run) => run.skill?.maType === run.text('MA_TYPE'),
  QINGGONG: (run) => run.skill?.maType === 'QING_GONG',
  CAST_DARTS: castsWeapon,
  DARTS_ATTACK: castsWeapon,
  PARTNER_ATTACK: (run) => run.caster.data.type === BattleUnitType.PARTNER,

  // Conditions about the units.
  ENEMY: isEnemy,
  CASTER_NOT_HAVE_IMMUNE_BREAK: (run) => !run.caster.hasUnitState(UnitState.IMMUNE_BREAK),
  TARGET_BE_CONTROL: (run) => has(run.target, UnitState.STUN, UnitState.IMMOBILIZE),
  T_SILENCE_OR_STUN: (run) => has(run.target, UnitState.SILENCE, UnitState.STUN),
  CAST_DURING: ({ owner: { actionState } }) =>
    actionState === SHActionState.SING || actionState === SHActionState.RELEASE,
  TARGET_HP_PER_THAN: (run) => run.target.attrs.hpPer > run.num('HP_PER'),
  TARGET_HP_PER_UNDER: (run) => run.target.attrs.hpPer <= run.num('HP_PER'),
  TARGET_HP_PER_UNDER_OWNER: (run) => run.target.attrs.hpPer < run.owner.attrs.hpPer,
  OWNER_HP_PER_THAN: (run) => run.owner.attrs.hpPer > run.num('HP_PER'),
  OWNER_HP_PER_UNDER: (run) => run.owner.attrs.hpPer <= run.num('HP_PER'),
  TARGET_HAS_SHIELD: (run) => hasShield(run.target),
  DARTS_NOT_CD: (run) => run.owner.skills.isDartsNotCd(),

  // Conditions about their buffs.
  TARGET_HAS_BUFFTAG: (run) => run.target.hasBuffTag(run.text('BUFF_TAG')),
  OWNER_HAS_BUFFTAG: (run) => run.owner.hasBuffTag(run.text('BUFF_TAG')),
  CASTER_HAS_BUFFTAG: (run) => run.caster.hasBuffTag(run.text('BUFF_TAG')),
  TARGET_HAS_ANY_BUFFTAG: (run) => (run.state.params.BUFF_TAGS ?? []).some((tag) => run.target.hasBuffTag(tag)),
  ADD_BUFF_TAG: (run) => {
    const added = fact(run, run.target, SHTempInfoKey.ADD_BUFF) ?? [];
    return added.some(({ configLO }) => configLO.tags?.includes(run.text('BUFF_TAG')));
  },
  /** True if a debuff is being added or was added in this calculation, accepted or refused. */
  ADD_DEBUFF: (run) => fact(run, run.target, SHTempInfoKey.ADD_DEBUFF) !== null,
};

function fact<K extends SHTempInfoKey>(run: SHPassiveRun, unit: SHUnit, key: K) {
  return run.context.getTempInfo(unit, key);
}

const hasDodged = (run: SHPassiveRun): boolean => fact(run, run.owner, SHTempInfoKey.DODGE) === true;

/** A leap is only noted in its own calculation. Afterwards it can be seen by the unit's action. */
const leaps = (run: SHPassiveRun, unit: SHUnit): boolean =>
  unit.actionState === SHActionState.DODGE || fact(run, unit, SHTempInfoKey.DODGE_BODY) === true;

const hasShield = (unit: SHUnit): boolean => unit.buffs.buff2Shield.size > 0;

const has = (unit: SHUnit, ...states: UnitState[]): boolean => states.some((state) => unit.hasUnitState(state));

const targetsOf = (run: SHPassiveRun): number => run.context.skillContext?.targets.length ?? 0;

function isEnemy({ owner, caster }: SHPassiveRun): boolean {
  return owner.isAttack !== caster.isAttack;
}

function castsArt(run: SHPassiveRun): boolean {
  return !!run.skill?.maConfigLo;
}

function castsWeapon({ caster, skill }: SHPassiveRun): boolean {
  return caster.skills.dartsInfos.some((slot) => slot.skill === skill);
}
