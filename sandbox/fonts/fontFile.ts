import { readdir, readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { openFour } from './openFour';

const FILE = createRequire(import.meta.url).resolve(
  '@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
);
/** What titles are made of: the layouts, the comic, and the tables with the names of functions, chapters and battles. */
const TEXTS: [folder: string, files: RegExp][] = [
  ['../../src/', /\.h\.ts$/],
  ['../../src/login/view/', /\.ts$/],
  ['../functions/', /\.ts$/],
  ['../tables/hang/', /\.ts$/],
  ['../tables/main/', /\.ts$/],
];
/** Where the short texts are names that stand in titles: of martial arts, of their moves, of who speaks in a story. */
const NAMED = ['martialArts', 'martialArtsEquip', 'guides'];
const NAME = /'[^'\n]{2,8}'/g;
const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
/** Numbers of chapters and of damage, which no layout writes out. */
const NUMBERS = '零一二三四五六七八九十百千万亿暴第章关';

let title: Promise<Uint8Array> | undefined;

/** The game's font files by name; null for any other name. */
export async function fontFile(name: string): Promise<Uint8Array | null> {
  if (name === 'titleRest') return readFile(FILE);
  if (name !== 'title') return null;
  title ??= titleFont();
  return title;
}

/** The signs of the titles that are seen before the whole font can have come. */
async function titleFont(): Promise<Uint8Array> {
  const texts = await Promise.all(TEXTS.map(([folder, files]) => textsIn(new URL(folder, import.meta.url), files)));
  const tables = await Promise.all(
    NAMED.map((name) => textsIn(new URL(`../tables/${name}/`, import.meta.url), /\.ts$/)),
  );
  const names = tables.flatMap((table) => table.match(NAME) ?? []);
  const signs = [ASCII, NUMBERS, ...texts, ...names].join('');
  const font = openFour(await subsetFont(await readFile(FILE), signs, { targetFormat: 'truetype' }));
  return subsetFont(font, signs, { targetFormat: 'woff2' });
}

async function textsIn(folder: URL, files: RegExp): Promise<string> {
  const names = (await readdir(folder, { recursive: true })).filter((name) => files.test(name));
  return (await Promise.all(names.map((name) => readFile(new URL(name, folder), 'utf8')))).join('');
}
