import { DifficultyRatingModuleIdx } from '#net/protocol/DifficultyRatingModuleIdx';
import { feature } from '../game/feature';

/** The player is a little ahead of everybody. */
export default feature({
  module: DifficultyRatingModuleIdx.MODULE,
  answers: { [DifficultyRatingModuleIdx.GET_RATE]: () => 5 },
});
