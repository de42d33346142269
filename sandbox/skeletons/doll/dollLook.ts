import type { FighterLook } from '../fighter/fighterLook';
import { FIGHTER_LOOKS } from '../fighter/fighterLooks';

/** How a variant of a paper doll's parts looks, from 0 on. The second head is a lady's. */
export function dollLook(variant: number): FighterLook {
  const look = FIGHTER_LOOKS[(variant * 2) % FIGHTER_LOOKS.length];
  return { ...look, isLady: variant === 1 };
}
