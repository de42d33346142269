import { Drawing } from '../Drawing';
import { type Mote, many, type Show } from './Mote';
import { LIGHTS, type Light, sign, steps, streak, VEIL } from './shapes';

/** One sweep of a broad, half dry brush; 500 long. */
export function sweep(color: string): Drawing {
  const drawing = new Drawing().blot('-226 -34!, -60 -48, 130 -44, 200 -30!, 206 32!, 60 46, -140 42, -238 24', color);
  for (const i of steps(11)) {
    const y = i * 9 - 45;
    drawing.stroke(`${-200 - ((i * 17) % 46)} ${y + 3}, 0 ${y}, ${196 + ((i * 37) % 54)} ${y - 3}`, 13, color);
  }
  return drawing;
}

/** Stamped one after the other, so that all have gone after as many seconds. */
function stamped(words: string, light: Light, seconds: number, size: number): Mote[] {
  return [...words].map((text, i) => {
    const at = (i + 1) * seconds * 0.07;
    const place = { x: (i - (words.length - 1) / 2) * 100 * size, y: (i % 2 ? -6 : 6) * size };
    return {
      drawing: sign(text, light),
      at,
      life: seconds - at,
      ...place,
      size: [size * 1.5, size],
      fade: [0.06, 0.15],
    };
  });
}

/** The name of a great art, on a stroke of red ink. */
export function greatWords(words: string): Show {
  const band: Mote = { drawing: sweep(LIGHTS.blood.deep), life: 1.2, wide: [0.2, 1.05], fade: [0.06, 0.15] };
  return { animation: [band, ...stamped(words, LIGHTS.gold, 1.2, 0.92)] };
}

/** For the whole screen: it darkens, ink is swept across it, and the words are stamped on the ink. */
export function cutIn(words: string, light: Light): Mote[] {
  const whole = { life: 0.95, fade: [0.08, 0.15] } as const;
  return [
    { ...whole, drawing: VEIL, size: 130, opacity: 0.85 },
    ...many(16, (share, vary) => {
      const y = vary(-420, 520);
      const way = { x: [-520, 520], y: [y - 60, y + 60], turn: 7, pace: 'even' } as const;
      return {
        drawing: streak(light),
        at: share * 0.65,
        life: 0.3,
        ...way,
        wide: vary(1.5, 3),
        tall: 0.5,
        opacity: 0.7,
      };
    }),
    { ...whole, drawing: sweep(LIGHTS.blood.main), x: [-500, 0], y: -16, size: 2.1, turn: 7 },
    { ...whole, drawing: sweep(LIGHTS.ink.deep), x: [500, 0], size: 2, wide: -1, turn: 3 },
    ...stamped(words, light, whole.life, 1.5),
  ];
}
