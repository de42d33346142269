import { Int, Rewards, table } from '../core/table';

/** The layers of the endless trial. */
export const EndlessLayerConfigLO = table('EndlessLayerConfigLO', {
  id: Int,
  /** The tier that completes the layer. */
  tierId: Int,
  /** The tier to which the quick challenge leads those who have completed this layer and no further one. */
  backLevel: Int,
  /** What the quick challenge pays for the layer; the first ones have none. */
  rewards: Rewards,
});
