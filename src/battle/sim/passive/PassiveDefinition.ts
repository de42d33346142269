import type { SHBattleContext } from '../core/SHBattleContext';
import type { SHEventType } from '../core/SHEventType';
import type { SHUnit } from '../unit/SHUnit';
import type { ParamReader } from './PassiveParams';
import type { SHPassiveCondition } from './SHPassiveCondition';
import type { SHPassiveEffectType } from './SHPassiveEffectType';
import type { SHPassivePhase } from './SHPassivePhase';
import type { SHPassiveState } from './SHPassiveState';
import type { SHPassiveType } from './SHPassiveType';

/** The units for which an event passive runs. A missing one is the owner. */
export interface PassiveEventRun {
  caster?: SHUnit;
  target?: SHUnit;
  context?: SHBattleContext;
}

/**
 * Checks a scene event for one passive, and returns the units for its run, or nothing if it doesn't concern the
 * passive. The arguments are those of the event.
 */
// biome-ignore lint/suspicious/noExplicitAny: each event has its own arguments
export type PassiveEvent = (state: SHPassiveState, ...args: any[]) => PassiveEventRun | undefined | void;

/** One kind of passive: a row of the tables in `kinds`. */
export interface PassiveDefinition {
  /** The format of its content, see `params`. */
  content: ParamReader;
  /** Checked in this order. */
  conditions: readonly SHPassiveCondition[];
  effect: SHPassiveEffectType;
  /** The phases in which this kind can run. All if missing. */
  phases?: readonly SHPassivePhase[];
  /** In a skill, this one only runs after a passive of the type named here took effect, and gets the units it found. */
  after?: SHPassiveType;
  /** Events after which it runs, with the acting unit as caster and target. */
  listens?: readonly ('SING' | 'PLAY_SKILL' | 'SHIELD_DISAPPEAR')[];
  /** Further events, each with its own check. */
  events?: Partial<Record<SHEventType, PassiveEvent>>;
  /** True if it stops listening when the unit loses it. Otherwise it goes on until its uses are spent. */
  unsubscribes?: boolean;
}
