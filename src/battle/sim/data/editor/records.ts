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
  /** Empty: no sound. */
  res: string;
  delayTime: number;
}

export interface SkillEditorBulletCfg {
  type: BulletPathType;
  /** In shares of the flight's width; a straight line has neither. */
  ctrl: Pair | null;
  end: Pair | null;
  /** Scene units per ms. */
  speed: number;
  fireBone: string | null;
  /** 0 aims at the target's hit bone, anything else at its feet. */
  hitType: number;
}

export interface SkillEditorCircleMoveCfg {
  /** Degrees. */
  angle: number;
  /** Scene units per ms. */
  speed: number;
  time: number;
  /** Played once at the end; may be empty. */
  endAction: string;
  /** Goes out and comes back. */
  circleRound: boolean;
}

export interface SkillEditorShakeCfg {
  amount: number;
  distance: number;
  /** 0 in four directions, 1 sideways, 2 up and down. */
  shakeType: number;
  /** ms for each place. */
  interval: number;
}

export interface SkillEditorFlyPoint {
  x: number;
  /** Counted downwards. */
  y: number;
  flyTime: number;
  /** ms from the start of the path. */
  delayTime: number;
}

export interface SkillEditorFlyPathCfg {
  points: readonly SkillEditorFlyPoint[];
  /** When the last point is reached. */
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
  /** ms of real time. */
  slowTime: number;
}

/** One thing that a skill shows. All rooms share the record: nobody writes to it. */
export class SkillEditorEffectCfg {
  /** The skeleton, and the animation to play in it. */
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
  /** 0: the target plays "hit"; 1: it doesn't react. */
  hitAction = 0;
  /** The reaction freezes before its end. */
  stopLast = false;
  delayTime = 0;
  /** A looping effect ends after the second value, in ms. */
  playTime: Pair | null = null;
  loop = false;
  scaleX = 1;
  scaleY = 1;
  offX = 0;
  offY = 0;
  faceType = EffectFaceType.Caster;
  /** How far ahead of the fire point a bullet starts. */
  width = 0;
  height = 0;
  sound = '';
  spaceHide = false;
  /** Not played for the defending side. */
  enemyHide = false;
}

/** Timing and look of one skill; times are ms from its start. */
export class SkillEditorSkillCfg {
  roleURL = '';
  /** The caster's animation; empty when the skill has none of its own. */
  action = '';
  speed = 1;
  notDir = false;
  /** Null keeps the weapon that the caster holds. */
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

  /** Whether the hit waits for a bullet. */
  hasBulletEffect(): boolean {
    return this.skillPos === SkillPosType.track && this.action !== '' && this.findBulletBoneName() !== null;
  }

  findBulletBoneName(): string | null {
    return this.effect_release?.find(isBullet)?.bullet?.fireBone ?? null;
  }

  findBulletEffect(): SkillEditorBulletCfg | null {
    return this.effect_release?.find(hasBullet)?.bullet ?? null;
  }

  /** Whether the section interrupts its target. No skill does: the skill table's own column decides alone. */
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

/** Measures and skills of one unit model. */
export class SkillEditorUnitCfg {
  width = 100;
  readonly height = 200;
  scale = 1;
  readonly skillObj = new Map<string, SkillEditorSkillCfg>();
  readonly buffObj = new Map<string, SkillEditorBuffCfg>();
  readonly passiveObj = new Map<string, SkillEditorPassiveCfg>();

  constructor(public origin: string) {}
}
