import type { Way } from './crawl/journey';

/** What the players of the tests don't find by tapping about. Each feature tells it in its `<name>.hints.ts`. */
export interface Hints {
  /** To requests that spend and need choices in the right order, typing, or another stage: for the crawl on a bad line. */
  journeys?: readonly Way[];
  /** What the player owns, each collection by its name. After a bad line it must be what the server has. */
  holdings?(): Readonly<Record<string, unknown>>;
  /** Where a red point ends before a choice: what a player taps there, by the view that asks. */
  dots?: Readonly<Record<string, readonly string[]>>;
  /** To windows that no UI id opens by itself, by their names: for the bench and the deep crawl. */
  windows?: Readonly<Record<string, Way>>;
  /** Views that move about by themselves: their texts may lie on others. */
  moving?: readonly string[];
  /** Reasons, each with the commands ("Mail.DRAW Mail.READ") that no button sends. */
  withoutButton?: Readonly<Record<string, string>>;
}

const files = import.meta.glob<Hints>('/src/**/*.hints.ts', { eager: true, import: 'hints' });

export const HINTS: readonly Hints[] = Object.values(files);
