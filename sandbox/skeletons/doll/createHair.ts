import type { AnimationJson } from '#engine/spine/SkeletonJson';
import { animateFighter } from '../fighter/animateFighter';
import { addHairBehind, addHairInFront } from '../fighter/fighter';
import { addFighterBones, addHairBones, HEAD_JOINT } from '../fighter/fighterBones';
import type { FighterLook } from '../fighter/fighterLook';
import { fighterMoves } from '../fighter/fighterMoves';
import { Rig } from '../Rig';

/**
 * The hair of a paper doll, before or behind its head. Its origin is the head's joint, and it has every
 * animation of a fighter, so that it swings along.
 */
export function createHair(look: FighterLook, isFront: boolean): Rig {
  const rig = new Rig(...HEAD_JOINT);
  addHairBones(rig, 'root');
  if (isFront) addHairInFront(rig, look);
  else addHairBehind(rig, look);
  const body = addFighterBones(new Rig());
  for (const [name, move] of Object.entries(fighterMoves('jian'))) {
    const { bones } = animateFighter(body, { ...move, slots: undefined });
    rig.animations[name] = { bones: onlyHair(bones, isFront ? /^lock/ : /^(hair|ribbon)/) };
  }
  return rig;
}

function onlyHair(bones: AnimationJson['bones'], names: RegExp): AnimationJson['bones'] {
  return Object.fromEntries(Object.entries(bones ?? {}).filter(([name]) => names.test(name)));
}
