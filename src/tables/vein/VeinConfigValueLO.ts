import { constants, Float, list, Text } from '../core/table';

export const VeinConfigValueLO = constants('VeinConfigValueLO', {
  /** The chance of composing one elixir, two, and so on. */
  COMPOSITION_RATE: list(Float),
  /** The condition that opens the QJ bonuses. */
  ACUPOINTS_CONDITION_ID: Text,
});
