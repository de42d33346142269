import { Byte } from '#framework/core/Byte';
import {
  type Codec,
  counted,
  f32,
  flag,
  i8,
  i16,
  i32,
  listOrNone,
  mapped,
  optional,
  pair,
  parts,
  record,
  text,
  u8,
  u16,
  unless,
} from './Codec';
import { BulletPathType, bakeFire } from './codes';
import {
  type SkillEditorBulletCfg,
  SkillEditorEffectCfg,
  type SkillEditorFlyPathCfg,
  SkillEditorSkillCfg,
  SkillEditorUnitCfg,
} from './records';

const NO_BULLET = 33;
const NO_PLAY_TIME = 3333;
const NO_WEAPON = 255;

const curve = record({ ctrl: pair(parts(i16, 1000)), end: pair(parts(i16, 1000)) });
const flight = record({
  speed: parts(u16, 1000),
  fireBone: mapped(
    u8,
    (index): string | null => bakeFire[index] ?? null,
    (name) => bakeFire.indexOf(name ?? ''),
  ),
  hitType: u8,
});

const bullet: Codec<SkillEditorBulletCfg> = {
  read(bytes) {
    const type = u8.read(bytes);
    const points = type === BulletPathType.StraightLine ? { ctrl: null, end: null } : curve.read(bytes);
    return { type, ...points, ...flight.read(bytes) };
  },
  write(bytes, value) {
    const { type, ctrl, end } = value;
    u8.write(bytes, type);
    if (type !== BulletPathType.StraightLine) curve.write(bytes, { ctrl: ctrl ?? [0, 0], end: end ?? [0, 0] });
    flight.write(bytes, value);
  },
};

// With signed numbers: the y axis points down, so a path without negative ones could only lead into the ground.
const flyPath = mapped(
  counted(u8, record({ x: i16, y: i16, flyTime: u16, delayTime: u16 })),
  (points): SkillEditorFlyPathCfg | null => {
    const last = points.at(-1);
    return last ? { points, time: last.delayTime + last.flyTime } : null;
  },
  (path) => [...(path?.points ?? [])],
);

const effectFields = record<SkillEditorEffectCfg>({
  res: text,
  action: text,
  addType: u8,
  pos: u8,
  layer: u8,
  type: u8,
  bullet: unless(u8, NO_BULLET, bullet),
  move: optional(record({ angle: u16, speed: parts(u16, 1000), time: u16, endAction: text, circleRound: flag })),
  shake: optional(record({ amount: u8, distance: u8, shakeType: u8, interval: u8 })),
  blowup: flyPath,
  space: optional(record({ darkTime: u16, frozenTime: u16 })),
  camera: optional(
    record({
      roleA_MoveStartTime: u16,
      roleA_MoveDistance: i32,
      roleA_MoveTime: u16,
      roleB_MoveStartTime: u16,
      roleB_MoveDistance: i32,
      roleB_MoveTime: u16,
      camera_MoveStartTime: u16,
      camera_MoveType: u8,
      camera_MoveTime: u16,
    }),
  ),
  slow: optional(record({ slowRate: parts(u16, 1000), slowTime: u16 })),
  hitAction: u8,
  stopLast: flag,
  delayTime: u16,
  playTime: unless(u16, NO_PLAY_TIME, pair(u16)),
  loop: flag,
  scaleX: parts(i16, 100),
  scaleY: parts(i16, 100),
  offX: i16,
  // The editor's y axis points down.
  offY: mapped(
    i16,
    (down) => 0 - down,
    (up) => -up,
  ),
  faceType: u8,
  width: u8,
  height: u8,
  sound: text,
  spaceHide: flag,
  enemyHide: flag,
});

const effects = listOrNone(
  mapped(
    effectFields,
    (fields) => Object.assign(new SkillEditorEffectCfg(), fields),
    (effect) => effect,
  ),
);

const sound = record({ res: text, delayTime: u16 });

const skillFields = record({
  roleURL: text,
  skillId: text,
  action: text,
  speed: mapped(
    u16,
    (percent) => percent / 100 || 1,
    (speed) => Math.round(speed * 100),
  ),
  notDir: flag,
  weaponType: unless(u8, NO_WEAPON, u8),
  skillPos: i8,
  singTime: u16,
  pauseTime: u16,
  hitTime: u16,
  afterTime: u16,
  multiDamage: listOrNone(record({ rate: parts(u16, 10000), playTime: u16 })),
  effect_sing: effects,
  effect_release: effects,
  effect_Effect: effects,
  sound_sing: sound,
  sound_release: sound,
  sound_Effect: sound,
});

type Times = Pick<SkillEditorSkillCfg, 'singTime' | 'pauseTime' | 'hitTime' | 'afterTime'>;

function changeTimes({ singTime, pauseTime, hitTime, afterTime }: Times, change: (ms: number) => number): Times {
  return {
    singTime: change(singTime),
    pauseTime: change(pauseTime),
    hitTime: change(hitTime),
    afterTime: change(afterTime),
  };
}

/** The file has the times of the animation, and the record those at the skill's speed. */
const skill = mapped(
  skillFields,
  (fields): SkillEditorSkillCfg =>
    Object.assign(
      new SkillEditorSkillCfg(fields.skillId),
      fields,
      changeTimes(fields, (ms) => ms / fields.speed),
    ),
  (cfg) => ({ ...cfg, ...changeTimes(cfg, (ms) => Math.round(ms * (cfg.speed || 1))) }),
);

const unit = mapped(
  record({
    origin: text,
    editorHeight: u16,
    width: u16,
    scale: f32,
    skills: counted(u16, skill),
    buffs: counted(u8, record({ buffId: text })),
    passives: counted(u8, record({ passiveId: text })),
  }),
  ({ origin, width, scale, skills, buffs, passives }) => {
    const cfg = Object.assign(new SkillEditorUnitCfg(origin), { width, scale });
    for (const each of skills) cfg.skillObj.set(each.skillId, each);
    for (const each of buffs) cfg.buffObj.set(each.buffId, each);
    for (const each of passives) cfg.passiveObj.set(each.passiveId, each);
    return cfg;
  },
  ({ origin, height, width, scale, skillObj, buffObj, passiveObj }) => ({
    origin,
    editorHeight: height,
    width,
    scale,
    skills: [...skillObj.values()],
    buffs: [...buffObj.values()],
    passives: [...passiveObj.values()],
  }),
);

const file = counted(u16, unit);

/** Throws if the file is incomplete. */
export function readEditorFile(bytes: ArrayBuffer | Uint8Array): SkillEditorUnitCfg[] {
  return file.read(new Byte(bytes));
}

export function writeEditorFile(units: SkillEditorUnitCfg[]): Uint8Array {
  const bytes = new Byte();
  file.write(bytes, units);
  return bytes.filled;
}
