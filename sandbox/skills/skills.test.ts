import { expect, test } from 'vitest';
import type { SkeletonJson } from '#engine/spine/SkeletonJson';
import { skeletonFile } from '../skeletons/skeletonFile';
import hSkills from '../tables/battle/HSkillConfigLO';
import { SKILLS } from './skills';

const animationsOf = (skeleton: string) =>
  Object.keys((JSON.parse(skeletonFile(skeleton, 'json') ?? '') as SkeletonJson).animations ?? {});

test('every skill of the tables has a look', () => {
  const named = hSkills.records.map(({ skillEffect }) => skillEffect);
  expect(SKILLS.map(({ skillId }) => skillId)).toEqual(expect.arrayContaining(named));
});

test('every animation that a skill names is in its skeleton', () => {
  const fighter = animationsOf('role_jian');
  const missing = SKILLS.flatMap(({ skillId, action, effect_sing, effect_release, effect_Effect }) => {
    const effects = [effect_sing, effect_release, effect_Effect].flatMap((list) => list ?? []);
    const lacking = effects.filter((effect) => effect.res && !animationsOf(effect.res).includes(effect.action));
    const names = [...lacking.map((effect) => effect.action), ...(action && !fighter.includes(action) ? [action] : [])];
    return names.map((name) => `${skillId}: ${name}`);
  });
  expect(missing).toEqual([]);
});
