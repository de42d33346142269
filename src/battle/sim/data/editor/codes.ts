/** Where the caster has to stand for a skill. */
export enum SkillPosType {
  /** The caster dashes to the target. */
  near = 0,
  /** The caster keeps its distance, and the hit waits for the bullet. */
  track = 1,
  stillness = 2,
}

/** Decides which class plays an effect. */
export enum EffectType {
  Normal = 0,
  BULLET = 1,
  SPACE = 2,
  HIT = 3,
  Move = 4,
  Shake = 5,
  Blowup = 6,
  State = 7,
  CutAnim = 8,
  CameraAnim = 9,
  SoundAnim = 10,
  SLOW = 11,
}

/** Where an effect is added. */
export enum EffectAddType {
  Caster = 0,
  /** One effect is added to each target. */
  Target = 1,
  Battle = 2,
}

export enum EffectPosType {
  Role_Follow = 0,
  /** The effect stays where the actor stood. */
  Role_UnStick = 1,
  Center = 2,
  /** The effect is in the middle of the targets. */
  CrossOver = 3,
  Screen_Top = 4,
  Screen_Bottom = 5,
  Through = 6,
}

export enum EffectLayerType {
  RoleDown = 0,
  RoleUp = 1,
  /** The effect is among the units and sorted with them. */
  RoleLayer = 2,
  EffectUp = 3,
  EffectDown = 4,
  ScreenUp = 5,
  ScreenDown = 6,
}

/** Decides whether an effect is mirrored. */
export enum EffectFaceType {
  Caster = 0,
  Target = 1,
  /** The effect is never mirrored. */
  Res = 2,
  /** Depends on the actor's side. */
  Dir = 3,
  /** Depends on whether the effect is to the right of the caster. */
  Relative = 4,
}

/** The ends of the flight from which the control point of a curve is measured. */
export enum BulletPathType {
  StraightLine = 0,
  XYStart = 1,
  XYEnd = 2,
  XStart_YEnd = 3,
  XEnd_YStart = 4,
}

/** The bones at which a bullet can start. The file contains their index. */
export const bakeFire: readonly string[] = ['fire', 'hit', 'tou'];
