/** Where a skill wants its caster to stand. */
export enum SkillPosType {
  /** Dashes in. */
  near = 0,
  /** Keeps its distance; the hit waits for the bullet. */
  track = 1,
  stillness = 2,
}

/** Chooses the player of an effect. */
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

/** On whom an effect is put. */
export enum EffectAddType {
  Caster = 0,
  /** One copy on each. */
  Target = 1,
  Battle = 2,
}

export enum EffectPosType {
  Role_Follow = 0,
  /** Stays where the actor stood. */
  Role_UnStick = 1,
  Center = 2,
  /** In the middle of the targets. */
  CrossOver = 3,
  Screen_Top = 4,
  Screen_Bottom = 5,
  Through = 6,
}

export enum EffectLayerType {
  RoleDown = 0,
  RoleUp = 1,
  /** Among the units, sorted with them. */
  RoleLayer = 2,
  EffectUp = 3,
  EffectDown = 4,
  ScreenUp = 5,
  ScreenDown = 6,
}

/** What decides whether an effect is mirrored. */
export enum EffectFaceType {
  Caster = 0,
  Target = 1,
  /** Always as it was drawn. */
  Res = 2,
  /** The side that the actor fights on. */
  Dir = 3,
  /** Whether it lies to the right of the caster. */
  Relative = 4,
}

/** From which ends of the flight the control point of a curve is measured. */
export enum BulletPathType {
  StraightLine = 0,
  XYStart = 1,
  XYEnd = 2,
  XStart_YEnd = 3,
  XEnd_YStart = 4,
}

/** The bones from which a bullet can start; the file holds the index. */
export const bakeFire: readonly string[] = ['fire', 'hit', 'tou'];
