import type { SHBattleContext } from '../core/SHBattleContext';
import type { SHEventType } from '../core/SHEventType';
import type { SHUnit } from '../unit/SHUnit';
import type { ParamReader } from './PassiveParams';
import type { SHPassiveCondition } from './SHPassiveCondition';
import type { SHPassiveEffectType } from './SHPassiveEffectType';
import type { SHPassivePhase } from './SHPassivePhase';
import type { SHPassiveState } from './SHPassiveState';
import type { SHPassiveType } from './SHPassiveType';

/** With whom an event passive runs; who is left out is the owner. */
export interface PassiveEventRun {
  caster?: SHUnit;
  target?: SHUnit;
  context?: SHBattleContext;
}

/**
 * Answers a scene event for one passive: with whom it runs, or nothing when the event does not concern it.
 * The arguments are those of the event.
 */
// biome-ignore lint/suspicious/noExplicitAny: each event has its own arguments
export type PassiveEvent = (state: SHPassiveState, ...args: any[]) => PassiveEventRun | undefined | void;

/** One kind of passive: a row of the tables in `kinds`. */
export interface PassiveDefinition {
  /** See `params`. */
  content: ParamReader;
  /** Tested in order. */
  conditions: readonly SHPassiveCondition[];
  effect: SHPassiveEffectType;
  /** Where the kind may run; all phases when left out. */
  phases?: readonly SHPassivePhase[];
  /** In a skill's run: only after a passive of this kind has fired, with the units that it found. */
  after?: SHPassiveType;
  /** The passive manager runs it on these events, with whoever acts as caster and target. */
  listens?: readonly ('SING' | 'PLAY_SKILL' | 'SHIELD_DISAPPEAR')[];
  /** Further events, each with its own test. */
  events?: Partial<Record<SHEventType, PassiveEvent>>;
  /** Its events end when the unit loses it. The others go on until their uses are spent. */
  unsubscribes?: boolean;
}
