import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';
import type { SHBattleContext } from '../core/SHBattleContext';
import { sameId } from '../core/sameId';
import type { SHSkill } from '../skill/SHSkill';
import type { SHUnit } from '../unit/SHUnit';
import { SHPassivePhase } from './SHPassivePhase';
import type { SHPassiveState } from './SHPassiveState';

/**
 * The passives for a skill's effect at a phase, in the order in which they run: the skill's own and the matching ones
 * of the unit, by priority. Those that follow another one come after it.
 */
export function passivesOfHit(
  owner: SHUnit,
  caster: SHUnit,
  context: SHBattleContext,
  phase: SHPassivePhase,
): readonly SHPassiveState[] {
  return chained(byPriority(candidates(owner, caster, context, phase)));
}

/** Usually returns the unit's own list without a copy, as each hit calls this five times. */
function candidates(
  owner: SHUnit,
  caster: SHUnit,
  context: SHBattleContext,
  phase: SHPassivePhase,
): readonly SHPassiveState[] {
  const skill = context.skillContext?.skill;
  if (!skill) return [];
  const own = owner.passives.getPassiveState(phase);
  const tag = context.skillEffect?.config?.tag;
  const hasStyle = phase === SHPassivePhase.EFFECT_ADJUST && hasGemstoneStyle(caster, skill, context);
  if (skill.passiveStates.length === 0 && !hasStyle && areFree(own, skill, tag)) return own;
  const states = skill.passiveStates.filter((state) => state.hasPhase(phase));
  if (hasStyle) states.push(...skill.gemstonePassiveStates.filter((state) => state.hasPhase(phase)));
  const artId = skill.maConfigLo?.id;
  if (artId !== undefined) {
    for (const state of own) if (sameId(state.maId, artId) && suits(state, skill, tag)) states.push(state);
  }
  for (const state of own) if (isFree(state, skill, tag)) states.push(state);
  return states;
}

/** True if the passive works with every martial art. */
function isFree(state: SHPassiveState, skill: SHSkill, tag: string | undefined): boolean {
  return state.maId === null && suits(state, skill, tag);
}

// Uses plain loops, as each hit calls this five times and closures would have to be garbage-collected.

function areFree(states: readonly SHPassiveState[], skill: SHSkill, tag: string | undefined): boolean {
  for (const state of states) if (!isFree(state, skill, tag)) return false;
  return true;
}

function suits({ configLO }: SHPassiveState, skill: SHSkill, tag: string | undefined): boolean {
  const { validEffectTag, validType } = configLO;
  return (!validEffectTag || validEffectTag === tag) && (!validType || validType === skill.maType);
}

function byPriority(states: readonly SHPassiveState[]): readonly SHPassiveState[] {
  let least = Number.POSITIVE_INFINITY;
  for (const { priority } of states) {
    if (priority > least) return [...states].sort((a, b) => b.priority - a.priority);
    least = priority;
  }
  return states;
}

/** Draws one number if the skill's martial art has a gemstone style and hits for the first time in this cast. */
function hasGemstoneStyle(caster: SHUnit, skill: SHSkill, context: SHBattleContext): boolean {
  const info = skill.maSkillInfo;
  if (!info?.gemstoneStyleBaseId || context.skillContext?.section !== 0) return false;
  const style = GemstoneStyleConfigLO.getMultiOne(
    ['baseId', 'level'],
    [info.gemstoneStyleBaseId, info.gemstoneStyleLevel ?? 0],
  );
  return style ? caster.battleScene.pitySystemHit(`${caster.id}${style.id}GEMSTONE`, style.skillPro) : false;
}

/** Moves each passive that follows another one behind it. */
function chained(states: readonly SHPassiveState[]): readonly SHPassiveState[] {
  if (!hasFollowers(states)) return states;
  const leaders = new Map<string, SHPassiveState>();
  const list: SHPassiveState[] = [];
  for (const state of states) {
    if (state.afterPassive.length > 0) state.afterPassive = [];
    leaders.set(state.configLO.type, state);
    const { after } = state.definition;
    const leader = after && leaders.get(after);
    if (leader) leader.afterPassive.push(state);
    else list.push(state);
  }
  return list;
}

function hasFollowers(states: readonly SHPassiveState[]): boolean {
  for (const { definition, afterPassive } of states) if (definition.after || afterPassive.length > 0) return true;
  return false;
}
