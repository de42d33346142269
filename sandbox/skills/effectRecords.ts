import {
  BulletPathType,
  EffectAddType,
  EffectFaceType,
  EffectLayerType,
  EffectPosType,
  EffectType,
  SkillEditorEffectCfg,
} from '#battle/sim/data/SkillEditorConfig';

type More = Partial<SkillEditorEffectCfg>;

const effect = (fields: More) => Object.assign(new SkillEditorEffectCfg(), fields);

const STANDING = { pos: EffectPosType.Role_UnStick, layer: EffectLayerType.EffectUp };

/** Goes with the caster, in front of the figure. */
export const worn = (res: string, action: string, more?: More) => effect({ res, action, ...more });

export const wornBehind = (res: string, action: string) => worn(res, action, { layer: EffectLayerType.RoleDown });

/** Stays where the caster stood. */
export const atCaster = (res: string, action: string, more?: More) => effect({ res, action, ...STANDING, ...more });

export const atTargets = (res: string, action: string, layer = EffectLayerType.EffectUp) =>
  atCaster(res, action, { addType: EffectAddType.Target, layer });

/** Words are never mirrored. */
export const written = (res: string, action: string) => atCaster(res, action, { faceType: EffectFaceType.Res });

/** In the middle of the picture, behind or in front of the fighters. */
export function onScreen(res: string, action: string, layer: EffectLayerType, offY = 0): SkillEditorEffectCfg {
  const place = { addType: EffectAddType.Battle, pos: EffectPosType.Center, faceType: EffectFaceType.Res };
  return effect({ res, action, layer, offY, ...place });
}

/** In front of all, and it goes with the camera: `Screen_Bottom` is the one place that does. */
export function caption(res: string, action: string, offY: number): SkillEditorEffectCfg {
  return { ...onScreen(res, action, EffectLayerType.ScreenUp, offY), pos: EffectPosType.Screen_Bottom };
}

export const hit = (res: string, action: string, delayTime: number, sound: string) =>
  effect({ type: EffectType.HIT, res, action, delayTime, sound });

/** `arc`: how high it flies, as a share of the distance. */
export function bullet(res: string, action: string, speed: number, arc = 0, delayTime = 0): SkillEditorEffectCfg {
  const path = arc
    ? { type: BulletPathType.XYStart, ctrl: [0.5, -arc] as const, end: [1, 0] as const }
    : { type: BulletPathType.StraightLine, ctrl: null, end: null };
  return effect({
    type: EffectType.BULLET,
    res,
    action,
    delayTime,
    bullet: { ...path, speed, fireBone: 'fire', hitType: 0 },
  });
}

export const shake = (distance: number, delayTime = 0) =>
  effect({ type: EffectType.Shake, delayTime, shake: { amount: 2, distance, shakeType: 0, interval: 30 } });

export const sound = (name: string) => effect({ type: EffectType.SoundAnim, sound: name });

/** Flies straight on from the caster's chest, whoever stands there. */
export function sentOut(res: string, action: string, delayTime: number): SkillEditorEffectCfg {
  const move = { angle: 0, speed: 1.7, time: 360, endAction: '', circleRound: false };
  return effect({ type: EffectType.Move, res, action, delayTime, move, offX: 90, offY: 150 });
}

/** The targets are thrown up as high, and fall back. */
export function toss(height: number, delayTime: number): SkillEditorEffectCfg {
  const points = [
    { x: 0, y: -height * 0.85, flyTime: 70, delayTime },
    { x: 0, y: -height, flyTime: 110, delayTime: delayTime + 70 },
    { x: 0, y: 0, flyTime: 220, delayTime: delayTime + 220 },
  ];
  return effect({ type: EffectType.Blowup, blowup: { points, time: delayTime + 440 } });
}

/** Time slows down when the player's own great blow comes. */
export const slowMotion = (delayTime: number) =>
  effect({ type: EffectType.SLOW, delayTime, enemyHide: true, slow: { slowRate: 0.3, slowTime: 450 } });

/** The battle stands still for it; the enemy gets no such honour. */
export const cutIn = (res: string) => effect({ type: EffectType.CutAnim, res, action: 'cutIn', enemyHide: true });
