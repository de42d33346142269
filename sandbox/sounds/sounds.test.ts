import { expect, test } from 'vitest';
import { Sounds } from '#framework/audio/Sounds';
import { contentOf } from '../content/contentOf';
import { SKILLS } from '../skills/skills';

const WAV_HEAD_BYTES = 44;

/** The root of the mean square, where 1 is the most that the file can hold; 0 without a file. */
async function loudnessOf(name: string): Promise<number> {
  const body = (await contentOf(new URL(`remote/sound/${name}.wav`, 'http://127.0.0.1/')))?.body;
  if (!(body instanceof Uint8Array)) return 0;
  const samples = new Int16Array(body.slice(WAV_HEAD_BYTES).buffer);
  return Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length) / 32768;
}

test('every sound of the game and of its skills can be heard', async () => {
  const ofSkills = SKILLS.flatMap(({ effect_sing, effect_release, effect_Effect }) =>
    [effect_sing, effect_release, effect_Effect]
      .flatMap((effects) => effects ?? [])
      .flatMap(({ sound }) => sound || []),
  );
  for (const name of new Set([...Object.values(Sounds), ...ofSkills])) {
    expect(await loudnessOf(name), name).toBeGreaterThan(0.01);
  }
});
