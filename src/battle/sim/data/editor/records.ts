import type { WeaponType } from '#ui/role/WeaponType';
import {
  type BulletPathType,
  EffectAddType,
  EffectFaceType,
  EffectLayerType,
  EffectPosType,
  EffectType,
  SkillPosType,
} from './codes';

export type Pair = readonly [number, number];

export interface SkillEditorDamageSection {
  /** Share of the skill's damage. */
  rate: number;
  /** ms after the release. */
  playTime: number;
}

export interface SkillEditorSoundCfg {
  /** Empty if there is no sound. */
  res: string;
  delayTime: number;
}

export interface SkillEditorBulletCfg {
  type: BulletPathType;
  /** In shares of the flight's width. Null for a straight line. */
  ctrl: Pair | null;
  end: Pair | null;
  /** Scene units per ms. */
  speed: number;
  fireBone: string | null;
  /** 0 aims at the target's hit bone, and all other values at its feet. */
  hitType: number;
}

export interface SkillEditorCircleMoveCfg {
  /** Degrees. */
  angle: number;
  /** Scene units per ms. */
  speed: number;
  time: number;
  /** The animation played once at the end. Can be empty. */
  endAction: string;
  /** True if the bullet returns to its start. */
  circleRound: boolean;
}

export interface SkillEditorShakeCfg {
  amount: number;
  distance: number;
  /** 0 shakes in four directions, 1 sideways, and 2 up and down. */
  shakeType: number;
  /** How long each position lasts, in ms. */
  interval: number;
}

export interface SkillEditorFlyPoint {
  x: number;
  /** The y axis points down. */
  y: number;
  flyTime: number;
  /** Time from the start of the path, in ms. */
  delayTime: number;
}

export interface SkillEditorFlyPathCfg {
  points: readonly SkillEditorFlyPoint[];
  /** Time at which the last point is reached. */
  time: number;
}

export interface SkillEditorSpaceCfg {
  darkTime: number;
  frozenTime: number;
}

export interface SkillEditorCameraCfg {
  roleA_MoveStartTime: number;
  roleA_MoveDistance: number;
  roleA_MoveTime: number;
  roleB_MoveStartTime: number;
  roleB_MoveDistance: number;
  roleB_MoveTime: number;
  camera_MoveStartTime: number;
  camera_MoveType: number;
  camera_MoveTime: number;
}

export interface SkillEditorSlowCfg {
  slowRate: number;
  /** Duration in ms of real time. */
  slowTime: number;
}

/** One effect of a skill's presentation. All rooms share this record, so it must not be changed. */
export class SkillEditorEffectCfg {
  /** The skeleton and its animation. */
  res = '';
  action = '';
  addType = EffectAddType.Caster;
  pos = EffectPosType.Role_Follow;
  layer = EffectLayerType.RoleUp;
  type = EffectType.Normal;
  bullet: SkillEditorBulletCfg | null = null;
  move: SkillEditorCircleMoveCfg | null = null;
  shake: SkillEditorShakeCfg | null = null;
  blowup: SkillEditorFlyPathCfg | null = null;
  space: SkillEditorSpaceCfg | null = null;
  camera: SkillEditorCameraCfg | null = null;
  slow: SkillEditorSlowCfg | null = null;
  /** 0 makes the target play "hit", and 1 means no reaction. */
  hitAction = 0;
  /** True if the reaction stops before its end and stays there. */
  stopLast = false;
  delayTime = 0;
  /** The second value is the time in ms after which a looping effect ends. */
  playTime: Pair | null = null;
  loop = false;
  scaleX = 1;
  scaleY = 1;
  offX = 0;
  offY = 0;
  faceType = EffectFaceType.Caster;
  /** Distance between the fire point and the start of a bullet. */
  width = 0;
  height = 0;
  sound = '';
  spaceHide = false;
  /** True if the effect isn't shown for defenders. */
  enemyHide = false;
}

/** Timing and presentation of one skill. Times are in ms from its start. */
export class SkillEditorSkillCfg {
  roleURL = '';
  /** The caster's animation. Empty if the skill has none of its own. */
  action = '';
  speed = 1;
  notDir = false;
  /** Null if the caster keeps its present weapon. */
  weaponType: WeaponType | null = null;
  skillPos = SkillPosType.stillness;
  singTime = 0;
  pauseTime = 0;
  hitTime = 450;
  afterTime = 950;
  multiDamage: SkillEditorDamageSection[] | null = null;
  effect_sing: SkillEditorEffectCfg[] | null = null;
  effect_release: SkillEditorEffectCfg[] | null = null;
  effect_Effect: SkillEditorEffectCfg[] | null = null;
  sound_sing: SkillEditorSoundCfg = { res: '', delayTime: 0 };
  sound_release: SkillEditorSoundCfg = { res: '', delayTime: 0 };
  sound_Effect: SkillEditorSoundCfg = { res: '', delayTime: 0 };

  constructor(public skillId: string) {}

  /** True if the hit waits for a bullet. */
  hasBulletEffect(): boolean {
    return this.skillPos === SkillPosType.track && this.action !== '' && this.findBulletBoneName() !== null;
  }

  findBulletBoneName(): string | null {
    return this.effect_release?.find(isBullet)?.bullet?.fireBone ?? null;
  }

  findBulletEffect(): SkillEditorBulletCfg | null {
    return this.effect_release?.find(hasBullet)?.bullet ?? null;
  }

  /** Always false, as only a column of the skill table decides whether a section interrupts its target. */
  getBreakOther(_section: number): boolean {
    return false;
  }
}

const hasBullet = (effect: SkillEditorEffectCfg) => effect.bullet !== null;
const isBullet = (effect: SkillEditorEffectCfg) => effect.type === EffectType.BULLET && hasBullet(effect);

export interface SkillEditorBuffCfg {
  buffId: string;
}

export interface SkillEditorPassiveCfg {
  passiveId: string;
}

/** Size and skills of one unit model. */
export class SkillEditorUnitCfg {
  width = 100;
  readonly height = 200;
  scale = 1;
  readonly skillObj = new Map<string, SkillEditorSkillCfg>();
  readonly buffObj = new Map<string, SkillEditorBuffCfg>();
  readonly passiveObj = new Map<string, SkillEditorPassiveCfg>();

  constructor(public origin: string) {}
}
