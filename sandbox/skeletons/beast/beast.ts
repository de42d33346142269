import { drawSplash } from '../fighter/drawLights';
import { Rig } from '../Rig';
import type { BeastLook } from './BeastLook';
import { beastMoves } from './beastMoves';
import { drawHead, drawJaw, drawMane, drawPetHead, drawShank, drawTail, drawThigh, drawTrunk } from './drawBeast';

/** Where the legs hang: near and far, in front and behind. */
export const LEGS = { backFar: -26, frontFar: 38, backNear: -38, frontNear: 26 };

/** A beast on four legs: a wolf to fight, or a pet. */
export function createBeast(look: BeastLook): Rig {
  const rig = new Rig();
  rig.bone('body', 'root', 0, 0, look.size);
  rig.bone('trunk', 'body', -4, -58);
  rig.bone('chest', 'trunk', 16, -66);
  rig.bone('neck', 'trunk', 34, -76);
  rig.bone('head', 'neck', 42, -80, look.isPet ? 1.25 : 1);
  rig.bone('jaw', 'head', 54, -70);
  rig.bone('fire', 'head', 88, -76);
  rig.chain('tail', 'trunk', '-50 -68, -68 -76, -86 -80, -104 -88');
  for (const [leg, x] of Object.entries(LEGS)) rig.bone(leg, 'body', x, -54).bone(`${leg}2`, leg, x, -32);
  rig.slot('splash', 'root').picture('splash', 'splash', drawSplash(0, -80));
  rig.cloth('tail', 'tail', drawTail(look));
  for (const [leg, x] of Object.entries(LEGS)) {
    if (leg === 'backNear') rig.part('trunk', 'trunk', drawTrunk(look));
    rig.part(`${leg}2`, `${leg}2`, drawShank(look, x));
    rig.part(leg, leg, drawThigh(look, x));
  }
  rig.part('mane', 'neck', drawMane(look));
  if (!look.isPet) rig.part('jaw', 'jaw', drawJaw(look));
  rig.part('head', 'head', look.isPet ? drawPetHead(look) : drawHead(look));
  Object.assign(rig.animations, beastMoves());
  return rig;
}
