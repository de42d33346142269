import { expect, test } from 'vitest';
import {
  BulletPathType,
  EffectType,
  SkillEditorConfig,
  SkillEditorEffectCfg,
  SkillEditorSkillCfg,
  SkillEditorUnitCfg,
  SkillPosType,
} from '../SkillEditorConfig';
import { readEditorFile, writeEditorFile } from './editorFile';

const effect = (fields: Partial<SkillEditorEffectCfg>) => Object.assign(new SkillEditorEffectCfg(), fields);

function roleWith(fields: Partial<SkillEditorSkillCfg>): SkillEditorUnitCfg {
  const role = new SkillEditorUnitCfg(SkillEditorConfig.Skill_Editor_Role);
  role.skillObj.set('7', Object.assign(new SkillEditorSkillCfg('7'), fields));
  return role;
}

const arrow = { type: BulletPathType.StraightLine, ctrl: null, end: null, speed: 1.5, fireBone: 'fire', hitType: 0 };

test('a skill with every block is read as it was written', () => {
  const role = roleWith({
    action: 'skill_1',
    weaponType: 2,
    skillPos: SkillPosType.track,
    multiDamage: [{ rate: 0.25, playTime: 120 }],
    sound_sing: { res: 'shout', delayTime: 40 },
    effect_release: [
      effect({ type: EffectType.BULLET, bullet: arrow, offY: 30, scaleX: -1.25, playTime: [0, 500] }),
      effect({
        bullet: { ...arrow, type: BulletPathType.XYEnd, ctrl: [0.5, -0.25], end: [1, 0], fireBone: null },
        move: { angle: 30, speed: 0.8, time: 400, endAction: 'exit', circleRound: true },
        shake: { amount: 5, distance: 8, shakeType: 1, interval: 20 },
        blowup: { points: [{ x: 4, y: -80, flyTime: 200, delayTime: 50 }], time: 250 },
        space: { darkTime: 1, frozenTime: 2 },
        slow: { slowRate: 0.3, slowTime: 500 },
      }),
    ],
  });
  role.buffObj.set('b', { buffId: 'b' });
  expect(SkillEditorConfig.ins.decodeData(writeEditorFile([role])).get(role.origin)).toEqual(role);
  expect(SkillEditorConfig.ins.getSkillCfg(7).hasBulletEffect()).toBe(true);
  expect(SkillEditorConfig.ins.getSkillCfg(7).findBulletEffect()).toEqual(arrow);
});

test.each([
  ['no bullet and no play time', {}, 0],
  ['a play time', { playTime: [0, 500] as const }, 2],
  ['a straight bullet', { bullet: arrow }, 4],
  ['a curved bullet', { bullet: { ...arrow, type: BulletPathType.XYStart } }, 12],
])('an effect with %s has the same bytes as from the editor', (_what, fields, more) => {
  const sizeWith = (effects: SkillEditorEffectCfg[]) => writeEditorFile([roleWith({ effect_sing: effects })]).length;
  expect(sizeWith([effect(fields)]) - sizeWith([])).toBe(37 + more);
});

test.each([
  [200, 225, 475],
  [0, 450, 950],
])('a stored speed of %i gives a hit at %i and an end at %i', (stored, hitTime, afterTime) => {
  const bytes = writeEditorFile([roleWith({ speed: 0, action: '|' })]);
  bytes[bytes.indexOf('|'.charCodeAt(0)) + 1] = stored;
  expect(readEditorFile(bytes)[0]?.skillObj.get('7')).toMatchObject({ hitTime, afterTime });
});

test('of two units with one origin the later is used, and an incomplete file changes nothing', () => {
  const bytes = writeEditorFile([roleWith({ hitTime: 1 }), roleWith({ hitTime: 2 })]);
  SkillEditorConfig.ins.decodeData(bytes);
  expect(() => SkillEditorConfig.ins.decodeData(bytes.subarray(0, -1))).toThrow();
  expect(SkillEditorConfig.ins.getSkillCfg('7').hitTime).toBe(2);
  expect(SkillEditorConfig.ins.getSkillCfg('8', false)).toBeUndefined();
});
