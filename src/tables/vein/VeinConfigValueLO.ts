import { constants, Float, list, Text } from '../core/table';

export const VeinConfigValueLO = constants('VeinConfigValueLO', {
  /** The chance of composing one elixir, two, and so on. */
  COMPOSITION_RATE: list(Float),
  /** Opens the QJ bonuses. */
  ACUPOINTS_CONDITION_ID: Text,
});
