import type { Way } from './crawl/journey';

/** What the players of the tests don't find by tapping about. Each feature tells it in its `<name>.hints.ts`. */
export interface Hints {
  /** Ways to requests that spend and need an order of choices, typing, or a stage of their own: for the bad line. */
  journeys?: readonly Way[];
  /** What the player owns, each collection by its name. After a bad line it must be what the server has. */
  holdings?(): Readonly<Record<string, unknown>>;
  /** What a player taps where a red point leads to a choice, by the view that asks. */
  dots?: Readonly<Record<string, readonly string[]>>;
  /** Ways to windows that no UI id opens by itself, by their names: for the bench and the deep crawl. */
  windows?: Readonly<Record<string, Way>>;
  /** Views that move about by themselves: their texts may lie on others. */
  moving?: readonly string[];
  /** Reasons, each with the commands ("Mail.DRAW Mail.READ") that no button sends. */
  withoutButton?: Readonly<Record<string, string>>;
}

const files = import.meta.glob<Hints>('/src/**/*.hints.ts', { eager: true, import: 'hints' });

export const HINTS: readonly Hints[] = Object.values(files);
