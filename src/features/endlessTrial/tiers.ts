import { TimerMgr } from '#framework/time/TimerMgr';
import type { TableRow } from '#tables/core/TableRow';
import { EndlessLayerConfigLO } from '#tables/endlessTrial/EndlessLayerConfigLO';
import { EndlessTierConfigLO } from '#tables/endlessTrial/EndlessTierConfigLO';

export type Tier = TableRow<typeof EndlessTierConfigLO>;
export type Layer = TableRow<typeof EndlessLayerConfigLO>;

/** The hour at which a new climb begins. */
const RESET_HOUR = 5;

export function endlessTierIdLo(id: number): Tier | undefined {
  return EndlessTierConfigLO.get(id);
}

/** "3-7" */
export function tierName(id: number): string {
  const tier = endlessTierIdLo(id);
  return tier ? `${tier.layer}-${tier.level}` : '';
}

/** The layers for which the quick challenge pays. */
export function endlessSpeedRewLos(): Layer[] {
  return EndlessLayerConfigLO.getAll().filter(({ rewards }) => rewards);
}

/** The last layer that a player has completed whose highest tier is this one. */
export function completedLayer(tierId: number): Layer | undefined {
  const highest = endlessTierIdLo(tierId);
  if (!highest) return undefined;
  const next = endlessTierIdLo(tierId + 1);
  const isComplete = !next || next.layer > highest.layer;
  return EndlessLayerConfigLO.get(isComplete ? highest.layer : highest.layer - 1);
}

/** When today's climb ends. */
export function nextReset(time = TimerMgr.time): number {
  const today = new Date(time).setHours(RESET_HOUR, 0, 0, 0);
  return time < today ? today : new Date(time).setHours(24 + RESET_HOUR, 0, 0, 0);
}
