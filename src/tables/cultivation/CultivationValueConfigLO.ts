import { constants, Int } from '../core/table';

export const CultivationValueConfigLO = constants('CultivationValueConfigLO', {
  /** The star from which a martial art can be cultivated. */
  CULTIVATE_STAR_CONDITION: Int,
});
