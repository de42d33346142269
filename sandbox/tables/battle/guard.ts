import { firstStarId } from '../martialArts/martialArts';

/**
 * A monster that is beaten by a player who is about as strong as its fight power says: a mode tunes its ladder by that
 * one number. Footwork gives it the normal attack.
 */
export function guard({
  id,
  level,
  figure,
  strength,
}: {
  id: number;
  level: number;
  figure: number;
  strength: number;
}) {
  return {
    id,
    level,
    modelInfo: { roleId: 0, modelId: figure },
    maStarId: [1 + (id % 4), 5 + (id % 4)].map(firstStarId),
    fuzhuMaStarId: [firstStarId(11)],
    values: {
      HP: Math.round(2.1 * strength),
      ATTACK: Math.round(0.05 * strength),
      DEFEND: Math.round(0.009 * strength),
      SPEED: 90,
      MP: 1000,
    },
  };
}
