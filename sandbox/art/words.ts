import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { FontOutlines } from '../fonts/FontOutlines';
import { stroke } from './controls';
import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';

const FONT = '@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff';
const SIZE = 38;

let font: FontOutlines | undefined;

const outlines = () => {
  font ??= new FontOutlines(readFileSync(createRequire(import.meta.url).resolve(FONT)));
  return font;
};

/** Words written with the brush, for the plate at the head of a window. */
export function titleWords(text: string): Picture {
  const { path, width } = outlines().write(text, SIZE);
  const body = `<g transform="translate(4 ${SIZE})">${fill(path, Ink.paper)}</g>`;
  return { width: Math.ceil(width) + 8, height: SIZE + 10, body };
}

/** Words with the middle of their base line at (0, 0), to be put into a picture. */
export function brushWords(text: string, size: number, color: string, edge?: string): string {
  const { path, width } = outlines().write(text, size);
  return `<g transform="translate(${-width / 2} 0)">${edge ? line(path, edge, size / 6) : ''}${fill(path, color)}</g>`;
}

/** A name in ink that can be read on any ground, from left to right or from top to bottom. */
export function nameWords(text: string, isUpright: boolean): Picture {
  const signs = isUpright ? [...text] : [text];
  const lines = signs.map((sign) => outlines().write(sign, SIZE));
  const shapes = lines.map(
    ({ path }, i) =>
      `<g transform="translate(6 ${SIZE * (i + 1)})">${line(path, Ink.paper, 7)}${fill(path, Ink.ink)}</g>`,
  );
  const width = Math.max(...lines.map((each) => each.width));
  return { width: Math.ceil(width) + 12, height: SIZE * signs.length + 12, body: shapes.join('') };
}

/** What a player is called, on a plate to be borne above the head. */
export function plaque(text: string): Picture {
  const { path, width } = outlines().write(text, 34);
  const plate = stroke(
    'plaque',
    mix(Ink.cinnabar, Ink.ink, 0.3),
    { width: Math.ceil(width) + 96, height: 64 },
    Ink.gold,
  );
  return {
    ...plate,
    slice: undefined,
    body: `${plate.body}<g transform="translate(48 44)">${fill(path, Ink.paper)}</g>`,
  };
}

/** A Chinese numeral on its own, up to 99: a day, a place in a row. */
export function numeral(value: number): Picture {
  const { path, width } = outlines().write(numeralOf(value), 56);
  const shape = `<g transform="translate(4 54)">${line(path, Ink.paper, 6)}${fill(path, Ink.ink)}</g>`;
  return { width: Math.ceil(width) + 8, height: 68, body: shape };
}

/** One digit in gold. All are equally wide, so that they can be set side by side. */
export function digit(value: number): Picture {
  const body = `<g transform="translate(16 48)">${brushWords(`${value}`, 54, mix(Ink.gold, Ink.paper, 0.45), Ink.ink)}</g>`;
  return { width: 32, height: 56, body };
}

/** The outline of a numeral in a square of 64. */
export function numeralPath(value: number): string {
  const text = numeralOf(value);
  const size = text.length > 1 ? 24 : 36;
  const { path, width } = outlines().write(text, size);
  return `<g transform="translate(${32 - width / 2} ${32 + size * 0.37})">${fill(path, Ink.paper)}</g>`;
}

const DIGITS = '零一二三四五六七八九';

function numeralOf(value: number): string {
  const [tens, ones] = [Math.floor(value / 10) % 10, value % 10];
  if (tens === 0) return DIGITS[ones];
  return `${tens > 1 ? DIGITS[tens] : ''}十${ones > 0 ? DIGITS[ones] : ''}`;
}
