import { Look } from '#ui/layout/look';

/** The colours of every drawn picture: those of the screens, and two that only pictures have. */
export const Ink = { ...Look, lacquer: '#5c2621', wood: '#5a3f2b' } as const;

/**
 * The colour of each quality, at the place of its number: plain, green, blue, purple, orange, red, gold, teal.
 * Frames, names and glows all take it from here.
 */
export const QUALITY_COLORS = [
  '#9a8f7f',
  '#5f8a5a',
  '#4a78a4',
  '#7d5a9e',
  '#cb752c',
  '#b23a2e',
  '#cfa83e',
  '#2f8f8a',
] as const;

/** A colour between two "#rrggbb" colours; a share of 0 gives the first. */
export function mix(from: string, to: string, share: number): string {
  const a = Number.parseInt(from.slice(1), 16);
  const b = Number.parseInt(to.slice(1), 16);
  let result = 0;
  for (const shift of [16, 8, 0]) {
    const low = (a >> shift) & 0xff;
    result |= Math.round(low + (((b >> shift) & 0xff) - low) * share) << shift;
  }
  return `#${result.toString(16).padStart(6, '0')}`;
}
