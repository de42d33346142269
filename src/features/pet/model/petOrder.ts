import type { PetVo } from './PetVo';

type Key = (pet: PetVo) => number | boolean;

/** Compares companions by the first key, then by the next. The greater value comes first. */
function byKeys(...keys: Key[]) {
  return (a: PetVo, b: PetVo): number => {
    for (const key of keys) {
      const lead = Number(key(b)) - Number(key(a));
      if (lead !== 0) return lead;
    }
    return 0;
  };
}

const RANK: Key[] = [(pet) => pet.isMainPos, (pet) => pet.isAssist, (pet) => pet.quality];
const KIND: Key[] = [(pet) => pet.baseId, (pet) => pet.stage];

export const sortPetList = byKeys(...RANK, ...KIND);

/** Cards show the level, so it counts before the kind. */
export const sortPetCards = byKeys(...RANK, (pet) => pet.level, ...KIND);

/** The one of several companions of a kind whose attributes count. */
export function representativeOf([first, ...others]: readonly [PetVo, ...PetVo[]]): PetVo {
  let byStars = first;
  let byLevel = first;
  for (const pet of [first, ...others]) {
    if (pet.isBattle) return pet;
    if (pet.stage > byStars.stage) byStars = pet;
    else if (pet.level > byLevel.level) byLevel = pet;
  }
  return byStars.stage > byLevel.stage ? byStars : byLevel;
}
