import { figureOf } from '../hang/mainLine';

const LAYERS = 12;
const TIERS_OF_LAYER = 10;
/** The quick challenge leaves the last tiers of a completed layer to be fought. */
export const LEFT_TO_FIGHT = 3;

/** The strength of the first guard. A day's climb ends higher after a raise, or with better buffs. */
const FIRST_STRENGTH = 26_000;
const GAIN = 1.052;
const KEEPER = 1.06;

export interface SampleTier {
  id: number;
  layer: number;
  level: number;
  monsterId: number;
  figure: number;
  strength: number;
}

/** The last guard of a layer is a boss. */
export const TIERS: readonly SampleTier[] = Array.from({ length: LAYERS * TIERS_OF_LAYER }, (_, index) => {
  const [layer, level] = [1 + Math.floor(index / TIERS_OF_LAYER), 1 + (index % TIERS_OF_LAYER)];
  const isKeeper = level === TIERS_OF_LAYER;
  return {
    id: index + 1,
    layer,
    level,
    monsterId: 4001 + index,
    figure: figureOf(1 + (layer % 4), isKeeper ? 9 : 1 + (index % 3)),
    strength: FIRST_STRENGTH * GAIN ** index * (isKeeper ? KEEPER : 1),
  };
});

export const LAYER_ENDS: readonly SampleTier[] = TIERS.filter(({ level }) => level === TIERS_OF_LAYER);
