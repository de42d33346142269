import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { FontOutlines } from '../fonts/FontOutlines';
import { fill, type Picture } from './Picture';
import { Ink } from './palette';

const FONT = '@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff';
const SIZE = 38;

let font: FontOutlines | undefined;

/** Words written with the brush, for the plate at the head of a window. */
export function titleWords(text: string): Picture {
  font ??= new FontOutlines(readFileSync(createRequire(import.meta.url).resolve(FONT)));
  const { path, width } = font.write(text, SIZE);
  const body = `<g transform="translate(4 ${SIZE})">${fill(path, Ink.paper)}</g>`;
  return { width: Math.ceil(width) + 8, height: SIZE + 10, body };
}
