import { Ink, mix, QUALITY_COLORS } from '#sandbox/art/palette';

const NAMES = ['凡品', '良品', '上品', '珍品', '极品', '绝品', '神品'];

/** From plain to peerless. `color` can be read on paper, `strokeColor` surrounds it and can be read on ink. */
export const QUALITIES = NAMES.map((name, id) => {
  const color = QUALITY_COLORS[id] as string;
  return { id, name, color: mix(color, Ink.ink, 0.42), strokeColor: mix(color, '#fff8ea', 0.62) };
});

/** What gear and martial arts come in: they begin with the second. */
export const GEAR_QUALITIES = QUALITIES.slice(1);
