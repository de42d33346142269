import { expect, test } from 'vitest';
import { Sounds } from '#framework/audio/Sounds';
import { contentOf } from '../content/contentOf';
import { SKILLS } from '../skills/skills';
import { SAMPLE_RATE } from './Score';

const WAV_HEAD_BYTES = 44;

/** The sound as the client gets it, from -1 to 1; empty without a file. */
async function samplesOf(name: string): Promise<Float32Array> {
  const body = (await contentOf(new URL(`remote/sound/${name}.wav`, 'http://127.0.0.1/')))?.body;
  if (!(body instanceof Uint8Array)) return new Float32Array();
  return Float32Array.from(new Int16Array(body.slice(WAV_HEAD_BYTES).buffer), (sample) => sample / 32768);
}

/** The loudness of the loudest tenth of a second: the root of the mean square. */
function loudnessOf(samples: Float32Array): number {
  const stretch = SAMPLE_RATE / 10;
  let most = 0;
  for (let at = 0; at < samples.length; at += stretch) {
    const sum = samples.subarray(at, at + stretch).reduce((total, sample) => total + sample * sample, 0);
    most = Math.max(most, sum);
  }
  return Math.sqrt(most / stretch);
}

test('every sound of the game and of its skills can be heard, and none drowns the others', async () => {
  const ofSkills = SKILLS.flatMap(({ effect_sing, effect_release, effect_Effect }) =>
    [effect_sing, effect_release, effect_Effect]
      .flatMap((effects) => effects ?? [])
      .flatMap(({ sound }) => sound || []),
  );
  for (const name of new Set([...Object.values(Sounds), ...ofSkills])) {
    const loudness = loudnessOf(await samplesOf(name));
    expect(loudness, name).toBeGreaterThan(0.07);
    expect(loudness, name).toBeLessThan(0.32);
  }
});

test.each([Sounds.zhucheng, Sounds.battle])('the music "%s" never clicks, nor where it begins again', async (name) => {
  const samples = await samplesOf(name);
  const { length } = samples;
  const at = (i: number) => samples[(i + length) % length];
  const bend = (i: number) => Math.abs(at(i + 1) - 2 * at(i) + at(i - 1));
  // A click is a bend that nothing around it prepares.
  const isClick = (i: number) => {
    let around = 0;
    for (let far = 2; far < 25; far++) around = Math.max(around, bend(i + far), bend(i - far));
    return bend(i) > 2.5 * (around + 0.002);
  };
  expect(Array.from(samples.keys()).filter(isClick)).toEqual([]);
});
