import { Attrs, Ints } from '../core/columns';
import { Int, Lang, Rewards, table } from '../core/table';

/** Bonds: kinds of companions that belong together. */
export const PetTrammelsConfigLO = table('PetTrammelsConfigLO', {
  id: Int,
  name: Lang,
  trammels: Ints,
  fixedValues: Attrs,
  reward: Rewards,
});
