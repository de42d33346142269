import type { AnimationJson } from '#engine/spine/SkeletonJson';
import { Rig } from '../Rig';
import { animateFighter } from './animateFighter';
import { drawForearm, drawHand, drawUpperArm } from './drawArm';
import { drawFoot, drawSashEnd, drawShin, drawSkirt, drawThigh, drawTorso } from './drawBody';
import { drawDisguise } from './drawDisguise';
import { drawHairBack, drawHairTop, drawLock, drawRibbon } from './drawHair';
import { drawFace, drawLids, drawNeck } from './drawHead';
import { drawAura, drawDust, drawPalm, drawSlash, drawSplash, drawThrust } from './drawLights';
import { drawSabre, drawSpear, drawSword } from './drawWeapon';
import { addFighterBones } from './fighterBones';
import type { FighterLook } from './fighterLook';
import { fighterMoves } from './fighterMoves';
import type { WeaponName } from './stances';

const known = new Map<WeaponName, Record<string, AnimationJson>>();

/** Fighters with the same weapon move alike, whatever they wear. */
function animationsOf(rig: Rig, weapon: WeaponName): Record<string, AnimationJson> {
  let animations = known.get(weapon);
  if (!animations) {
    const moves = Object.entries(fighterMoves(weapon));
    animations = Object.fromEntries(moves.map(([name, move]) => [name, animateFighter(rig, move)]));
    known.set(weapon, animations);
  }
  return animations;
}

/** Without its long hair the figure is a paper doll: hair, head and weapons come from elsewhere. */
export function createFighter(look: FighterLook, weapon: WeaponName, hasHair = true): Rig {
  const rig = addFighterBones(new Rig()).enlarge(look.size ?? 1, look.girth);
  rig.slot('splash', 'root').picture('splash', 'splash', drawSplash(-30, -120));
  if (hasHair) addHairBehind(rig, look);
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
  rig.part('b_tou', 'head', drawNeck(look));
  rig.part('c_tou', 'head', drawFace(look));
  rig.slot('lids', 'head').picture('lids', 'lids', drawLids(look));
  rig.part('z_tou', 'head', drawHairTop(look));
  if (hasHair) addHairInFront(rig, look);
  const disguise = drawDisguise(look);
  if (disguise) rig.part('disguise', 'head', disguise);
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
  Object.assign(rig.animations, animationsOf(rig, weapon));
  return rig;
}

export function addHairBehind(rig: Rig, look: FighterLook): void {
  const [ribbon, hair] = [drawRibbon(look), drawHairBack(look)];
  if (ribbon) rig.cloth('ribbon', 'ribbon', ribbon);
  if (hair) rig.cloth('hair', 'hair', hair);
}

export function addHairInFront(rig: Rig, look: FighterLook): void {
  const lock = drawLock(look);
  if (lock) rig.cloth('lock', 'lock', lock, 4);
}
