import { clamp } from '#framework/core/numbers';
import { SAMPLE_RATE, type Sound } from './Score';

/** Random numbers that are the same in every run. */
export function createRandom(seed: number): () => number {
  let state = seed >>> 0 || 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

/** A step of the five-tone scale above low D; five steps are an octave. */
export function pitchOf(step: number): number {
  const tones = [0, 2, 4, 7, 9];
  const octave = Math.floor(step / 5);
  return 73.42 * 2 ** (octave + tones[step - octave * 5] / 12);
}

/** A silk string: a burst of noise runs round and loses its edge. It slides up to its pitch a little. */
export function pluck(pitch: number, softness = 0.5, seed = 7): Sound {
  const length = Math.max(2, Math.round(SAMPLE_RATE / pitch));
  const random = createRandom(seed + length);
  const string = Float32Array.from({ length }, () => random() * 2 - 1);
  for (let pass = 0; pass < 3; pass++) {
    for (let i = 0; i < length; i++) string[i] = (string[i] + string[(i + 1) % length]) / 2;
  }
  // Where the noise leans to one side the string would push the loudspeaker instead of sounding.
  const lean = string.reduce((sum, value) => sum + value, 0) / length;
  for (let i = 0; i < length; i++) string[i] -= lean;
  // A string has whole samples, a pitch has not: it runs a little faster or slower than the recording.
  const rate = (pitch * (length - softness)) / SAMPLE_RATE;
  let at = 0;
  let phase = 0;
  return (time) => {
    for (phase += rate; phase >= 1; phase--) {
      const next = (at + 1) % length;
      string[at] = (string[at] * (1 - softness) + string[next] * softness) * 0.9985;
      at = next;
    }
    const value = string[at];
    return (value + (string[(at + 1) % length] - value) * phase) * Math.min(1, time * 400);
  };
}

/** The tones of a struck skin, to its lowest. Phones play none below 300 Hz: the upper ones make it a drum there. */
const SKIN_TONES = [1, 1.59, 2.65, 5.1];

/** A skin that is struck: deep, and deeper while it fades. */
export function drum(pitch = 62, seconds = 0.5): Sound {
  const random = createRandom(Math.round(pitch));
  return (time) => {
    const turn = 2 * Math.PI * pitch * (time + 0.1 * (1 - Math.exp(-time * 30)));
    let body = 0;
    SKIN_TONES.forEach((tone, i) => {
      body += (Math.sin(turn * tone) * Math.exp((-time * (5 + i * 4)) / seconds)) / (1 + i * 0.6);
    });
    return body * 0.7 + (random() - 0.5) * Math.exp(-time * 60);
  };
}

/** A knuckle on thin wood: short and dry. */
export function knock(pitch: number): Sound {
  return (time) => {
    const turn = 2 * Math.PI * pitch * time;
    return (Math.sin(turn) * Math.exp(-time * 55) + 0.3 * Math.sin(turn * 2.7) * Math.exp(-time * 120)) * 0.8;
  };
}

/** Bronze: its partial tones do not fit together. */
export function bell(pitch: number, seconds = 1.5): Sound {
  // Higher ones than the recording can hold would come back as noise.
  const partials = [1, 2.01, 2.76, 4.07, 5.4, 6.8].filter((partial) => partial * pitch < SAMPLE_RATE * 0.4);
  return (time) => {
    let sum = 0;
    partials.forEach((partial, i) => {
      sum += (Math.sin(2 * Math.PI * pitch * partial * time) * Math.exp((-time * (3 + i * 1.6)) / seconds)) / (i + 1.4);
    });
    return sum * Math.min(1, time * 500);
  };
}

/** Bamboo: a soft tone with breath and a slow tremble. */
export function flute(pitch: number, seconds: number): Sound {
  const random = createRandom(Math.round(pitch));
  let breath = 0;
  return (time) => {
    const tremble = Math.sin(2 * Math.PI * 5 * time) * 0.004 * Math.min(1, time * 2);
    const turn = 2 * Math.PI * pitch * time * (1 + tremble * 0.02);
    breath = breath * 0.82 + (random() - 0.5) * 0.36;
    const swell = Math.min(1, time * 9) * clamp((seconds - time) * 6, 0, 1);
    return (Math.sin(turn) + 0.28 * Math.sin(2 * turn) + 0.08 * Math.sin(3 * turn) + breath * 0.22) * swell;
  };
}

/** Steel or a sleeve through the air, loudest at the share `peak` of its time. */
export function whoosh(seconds: number, brightness = 0.5, peak = 0.5): Sound {
  const bend = Math.log(0.5) / Math.log(peak);
  const random = createRandom(Math.round(seconds * 1000 + brightness * 100));
  let low = 0;
  let lower = 0;
  return (time) => {
    const share = Math.min(1, time / seconds) ** bend;
    const open = 0.04 + brightness * Math.sin(Math.PI * share) ** 2 * 0.7;
    low += (random() * 2 - 1 - low) * open;
    lower += (low - lower) * open * 0.35;
    return (low - lower) * Math.sin(Math.PI * Math.min(1, share)) ** 1.4 * 2;
  };
}
