import { createRandom, drum, flute, pitchOf, pluck } from './instruments';
import { Score } from './Score';

const BARS = 16;
const BEATS = 4;

/**
 * A loop of eight bars on a silk string: a theme, the theme again, an answer by the flute, and the theme.
 * The same number always gives the same piece; battles are quick and have drums.
 */
export function composeMusic(seed: number, isBattle: boolean): Score {
  const beat = isBattle ? 0.42 : 0.66;
  const random = createRandom(seed);
  const score = new Score(BARS * BEATS * beat, true);
  const theme = writePhrase(random, isBattle);
  const answer = writePhrase(random, isBattle);
  const other = writePhrase(random, isBattle);
  const phrases = [theme, theme, answer, theme, other, other, answer, theme];
  phrases.forEach((phrase, part) => {
    const start = part * BEATS * 2 * beat;
    for (const [at, step, length] of phrase) {
      const time = start + at * beat;
      score.add(time, 2.6, 0.5, pluck(pitchOf(step), 0.5, seed));
      // The flute sings the answer and leaves out the short notes.
      if (part % 4 === 2 && length >= 1)
        score.add(time, length * beat * 1.1, 0.16, flute(pitchOf(step + 5), length * beat * 1.1));
    }
    for (const bar of [0, BEATS]) score.add(start + bar * beat, 3.4, 0.42, pluck(pitchOf(bar ? 3 : 0), 0.5, seed + 1));
  });
  if (isBattle) addDrums(score, beat);
  return score.echo(0.3);
}

/** Two bars: when each note comes, its step in the scale and its length, in beats. */
function writePhrase(random: () => number, isBattle: boolean): [at: number, step: number, length: number][] {
  const lengths = isBattle ? [0.5, 0.5, 1, 0.5, 0.5, 1] : [1, 0.5, 0.5, 1.5, 1, 2];
  const notes: [number, number, number][] = [];
  let step = 10 + Math.floor(random() * 3);
  for (let at = 0; at < BEATS * 2; ) {
    const length = Math.min(BEATS * 2 - at, lengths[Math.floor(random() * lengths.length)]);
    notes.push([at, step, length]);
    // Mostly to a neighbour, seldom a leap, and never far from the middle.
    const leap = random() < 0.2 ? 3 : 1;
    step += (random() < 0.5 + (step - 11) * 0.09 ? -1 : 1) * leap;
    at += length;
  }
  // A phrase comes to rest on the first tone.
  const last = notes.at(-1);
  if (last) last[1] = 10;
  return notes;
}

function addDrums(score: Score, beat: number): void {
  for (let i = 0; i < BARS * BEATS; i++) {
    const time = i * beat;
    if (i % 4 === 0) score.add(time, 0.9, 0.5, drum(82, 0.6));
    if (i % 4 === 2) score.add(time, 0.5, 0.4, drum(110, 0.4));
    if (i % 8 === 7) score.add(time + beat / 2, 0.4, 0.35, drum(130, 0.3));
    score.add(time + beat / 2, 0.12, 0.16, drum(210, 0.08));
  }
}
