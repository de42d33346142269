import { expect, test } from 'vitest';
import { Texture2D } from '#engine/assets/Texture2D';
import { readSkeleton } from '#engine/spine/readSkeleton';
import { SkeletonAtlas } from '#engine/spine/SkeletonAtlas';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { SkeletonPose } from '#engine/spine/SkeletonPose';
import { soundOf } from '../sounds/soundOf';
import { skeletonFile } from './skeletonFile';

function load(name: string): SkeletonData {
  const textures = [new Texture2D(1024, 1024)];
  const atlas = new SkeletonAtlas(skeletonFile(name, 'atlas') as string);
  return new SkeletonData(readSkeleton(skeletonFile(name, 'json') as string, atlas, textures), textures);
}

test.each([
  ['role_jian', ['idle', 'run_dao', 'idle_changbing2', 'attack', 'skill_4', 'death']],
  ['monster_3', ['idle', 'attack', 'hit', 'death']],
  ['pet_2', ['idle', 'walk']],
  ['fx_shengji', ['enter', 'loop', 'animation']],
  ['zhaoshi_pinzhi', ['zi', 'cheng_loop_up']],
])('%s can do what the game asks of it, and its rounds close', (name, animations) => {
  const data = load(name);
  expect(data.animationNames.filter((each) => !data.findAnimation(each))).toEqual([]);
  for (const animation of animations) {
    const found = data.findAnimation(animation);
    expect(found?.duration, animation).toBeGreaterThan(0.2);
    if (!found || !/idle|run|walk/.test(animation)) continue;
    const [first, last] = [0, found.duration].map((time) => {
      const pose = new SkeletonPose(data);
      pose.apply(found, time);
      return pose.world;
    }) as [Float32Array, Float32Array];
    const gap = Math.max(...first.map((value, i) => Math.abs(value - last[i])));
    expect(gap, animation).toBeLessThan(2);
  }
});

test('every name has a sound, and scenes have music', () => {
  const seconds = (name: string) => (soundOf(name).byteLength - 44) / 44100;
  expect(seconds('dianji')).toBeLessThan(0.3);
  expect(seconds('no such name')).toBeGreaterThan(0.5);
  expect(seconds('zhucheng')).toBeGreaterThan(10);
});
