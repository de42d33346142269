import type { Rig } from '../Rig';

/** Where the head sits on the neck. */
export const HEAD_JOINT = [1, -133] as const;
const HEAD_SIZE = 1.14;

/** The bones of a fighter. "tou" is the head as hair and hats follow it. */
export function addFighterBones(rig: Rig): Rig {
  rig.bone('hip', 'root', 0, -86);
  rig.bone('torso', 'hip', 0, -90);
  rig.bone('chest', 'torso', 0, -112).bone('fire', 'chest', 44, -116);
  rig.bone('tou', 'chest', ...HEAD_JOINT);
  addHairBones(rig, 'tou');
  rig.bone('armB', 'chest', 12, -125).bone('foreB', 'armB', 12, -101);
  rig.bone('armA', 'chest', -12, -125).bone('foreA', 'armA', -12, -101).bone('weapon', 'foreA', -12, -72);
  rig.bone('legB', 'hip', 6, -84).bone('shinB', 'legB', 6, -47).bone('footB', 'shinB', 6, -8);
  rig.bone('legA', 'hip', -5, -84).bone('shinA', 'legA', -5, -47).bone('footA', 'shinA', -5, -8);
  rig.chain('back', 'hip', '-5 -90, -8 -66, -10 -44, -12 -22');
  rig.chain('front', 'hip', '3 -90, 6 -66, 9 -44, 11 -22');
  rig.chain('sash', 'hip', '4 -91, 6 -72, 6 -54, 7 -38');
  return rig;
}

export function addHairBones(rig: Rig, parent: string): void {
  rig.bone('head', parent, ...HEAD_JOINT, HEAD_SIZE);
  rig.chain('hair', 'head', '-8 -168, -12 -146, -16 -124, -23 -104, -30 -90');
  rig.chain('lock', 'head', '-6 -156, -6 -140, -8 -124');
  rig.chain('ribbon', 'head', '-4 -179, -18 -176, -32 -173, -45 -167');
}
