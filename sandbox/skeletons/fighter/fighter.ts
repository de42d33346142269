import { Rig } from '../Rig';
import { animateFighter } from './animateFighter';
import { drawForearm, drawHand, drawUpperArm } from './drawArm';
import { drawFoot, drawSashEnd, drawShin, drawSkirt, drawThigh, drawTorso } from './drawBody';
import { drawFace, drawHairBack, drawHairTop, drawLids, drawLock, drawRibbon } from './drawHead';
import { drawAura, drawDust, drawPalm, drawSlash, drawThrust } from './drawLights';
import { drawSabre, drawSpear, drawSword } from './drawWeapon';
import type { FighterLook } from './fighterLook';
import { fighterMoves } from './fighterMoves';
import type { WeaponName } from './stances';

export function createFighter(look: FighterLook, weapon: WeaponName): Rig {
  const rig = new Rig();
  rig.bone('hip', 'root', 0, -86);
  rig.bone('torso', 'hip', 0, -90);
  rig.bone('chest', 'torso', 0, -112);
  rig.bone('head', 'chest', 1, -133, 1.14);
  rig.chain('hair', 'head', [
    [-8, -168],
    [-12, -146],
    [-16, -124],
    [-23, -104],
    [-30, -90],
  ]);
  rig.chain('lock', 'head', [
    [-6, -156],
    [-6, -140],
    [-8, -124],
  ]);
  rig.chain('ribbon', 'head', [
    [-4, -179],
    [-18, -176],
    [-32, -173],
    [-45, -167],
  ]);
  rig.bone('armB', 'chest', 12, -125).bone('foreB', 'armB', 12, -101);
  rig.bone('armA', 'chest', -12, -125).bone('foreA', 'armA', -12, -101).bone('weapon', 'foreA', -12, -72);
  rig.bone('legB', 'hip', 6, -84).bone('shinB', 'legB', 6, -47).bone('footB', 'shinB', 6, -8);
  rig.bone('legA', 'hip', -5, -84).bone('shinA', 'legA', -5, -47).bone('footA', 'shinA', -5, -8);
  rig.chain('back', 'hip', [
    [-5, -90],
    [-8, -66],
    [-10, -44],
    [-12, -22],
  ]);
  rig.chain('front', 'hip', [
    [3, -90],
    [6, -66],
    [9, -44],
    [11, -22],
  ]);
  rig.chain('sash', 'hip', [
    [4, -91],
    [6, -72],
    [6, -54],
    [7, -38],
  ]);

  rig.cloth('ribbon', 'ribbon', drawRibbon(look));
  rig.cloth('hair', 'hair', drawHairBack(look));
  rig.part('armB', 'armB', drawUpperArm(look, 12, -125));
  rig.part('handB', 'foreB', drawHand(look, 12, -76));
  rig.part('foreB', 'foreB', drawForearm(look, 12, -101));
  rig.part('legB', 'legB', drawThigh(look, 6));
  rig.part('footB', 'footB', drawFoot(look, 6));
  rig.part('shinB', 'shinB', drawShin(look, 6));
  rig.cloth('back', 'back', drawSkirt(look, true));
  rig.part('legA', 'legA', drawThigh(look, -5));
  rig.part('footA', 'footA', drawFoot(look, -5));
  rig.part('shinA', 'shinA', drawShin(look, -5));
  rig.cloth('front', 'front', drawSkirt(look, false));
  rig.part('torso', 'torso', drawTorso(look));
  rig.cloth('sash', 'sash', drawSashEnd(look));
  rig.part('face', 'head', drawFace(look));
  rig.slot('lids', 'head').picture('lids', 'lids', drawLids(look));
  rig.part('hairTop', 'head', drawHairTop(look));
  rig.cloth('lock', 'lock', drawLock(look), 4);
  rig.slot('w_changbing', 'weapon').picture('w_changbing', 'w_changbing', drawSpear(look));
  rig.slot('w_jian', 'weapon').picture('w_jian', 'w_jian', drawSword(look));
  rig.slot('w_dao', 'weapon').picture('w_dao', 'w_dao', drawSabre(look));
  rig.part('handA', 'foreA', drawHand(look, -12, -76));
  rig.part('foreA', 'foreA', drawForearm(look, -12, -101));
  rig.part('armA', 'armA', drawUpperArm(look, -12, -125));
  rig.slot('aura', 'root').picture('aura', 'aura', drawAura(look.light));
  rig.slot('slash', 'hip').picture('slash', 'slash', drawSlash(look.light));
  rig.slot('thrust', 'hip').picture('thrust', 'thrust', drawThrust(look.light));
  rig.slot('palm', 'hip').picture('palm', 'palm', drawPalm(look.light));
  rig.slot('dust', 'root').picture('dust', 'dust', drawDust());
  for (const [name, move] of Object.entries(fighterMoves(weapon))) rig.animations[name] = animateFighter(rig, move);
  return rig;
}
