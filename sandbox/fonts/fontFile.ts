import { readdir, readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import { GREETINGS } from '#login/flow/EnterGameSteps';
import type { SampleFunction } from '../functions/ui';
import { openFour } from './openFour';

const FILE = createRequire(import.meta.url).resolve(
  '@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
);

/** The texts of a folder's files, or a part of them. */
type Source = [folder: string, files: RegExp, part?: RegExp];

/** Short texts are names: of martial arts, of their moves, of who speaks in a story. */
const NAME = /'[^'\n]{2,8}'/g;

/** Where the titles stand that a player sees before any window: on the way into the game, there, and in greetings. */
const FIRST: Source[] = [
  ...['login', 'main', 'battle', 'model', 'ui'].map(
    (layer): Source => [`../../src/${layer}/`, /\.ts$/, /\btitle\(\s*'[^']*'/g],
  ),
  // The terms that are read before the login: the same window has a title for each.
  ['../../src/login/servers/', /\.ts$/, /\bopenUIView\([^']*'[^']*'/g],
  ['../../src/main/bottom/', /\.h\.ts$/, /\bentry\([^']*'[^']*'/g],
  ['../../src/login/role/', /Comic\w*\.ts$/],
  // Texts of later chapters are read only when the titles of windows have arrived.
  ['../tables/hang/', /Chapter\w*\.ts$/, /.*第[一二]章.*/g],
  ['../tables/guides/', /\.ts$/, NAME],
];
/** Where the titles of windows stand. */
const WINDOWS: Source[] = [
  ['../../src/', /\.h\.ts$/],
  ['../tables/hang/', /\.ts$/],
  ['../tables/main/', /\.ts$/],
  ['../tables/martialArts/', /\.ts$/, NAME],
  ['../tables/martialArtsEquip/', /\.ts$/, NAME],
];
const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
/** Numbers of chapters and of damage, which no layout writes out. */
const NUMBERS = '零一二三四五六七八九十百千万亿暴第章关';

/** Whoever has passed this level in the first session has the titles of windows, too. */
const NEWCOMER_LEVEL = 10;

const makers: Record<string, () => Promise<Uint8Array>> = {
  title: async () => {
    const signs = await firstSigns();
    const font = openFour(await subsetFont(await readFile(FILE), signs, { targetFormat: 'truetype' }));
    return subsetFont(font, signs, { targetFormat: 'woff2' });
  },
  titleWindows: async () => {
    const [first, signs] = await Promise.all([firstSigns(), windowSigns()]);
    const known = new Set(first);
    const further = [...signs].filter((sign) => !known.has(sign)).join('');
    return subsetFont(await readFile(FILE), further, { targetFormat: 'woff2' });
  },
  titleRest: () => readFile(FILE),
};
const made = new Map<string, Promise<Uint8Array>>();

/** The game's font files by name; null for any other name. */
export async function fontFile(name: string): Promise<Uint8Array | null> {
  if (!Object.hasOwn(makers, name)) return null;
  const font = made.get(name) ?? makers[name]();
  made.set(name, font);
  return font;
}

/** The signs for the texts of `FIRST`, and for the names of what a player sees or opens in the first seconds. */
async function firstSigns(): Promise<string> {
  const { allFunctions } = await import('../functions/allFunctions');
  const names = allFunctions.filter(isSeenFirst).map(({ title }) => title);
  return [ASCII, NUMBERS, ...names, await textsIn(FIRST)].join('');
}

/** The main screen has their names on cards, they greet the player, or a new one soon finds them in a menu. */
function isSeenFirst({ id, type, unlock, level = 0 }: SampleFunction): boolean {
  if (unlock || type === 'SWIPER_LEFT' || GREETINGS.some((greeting) => greeting === id)) return true;
  return !!type && level <= NEWCOMER_LEVEL;
}

async function windowSigns(): Promise<string> {
  const { allFunctions } = await import('../functions/allFunctions');
  return [...allFunctions.map(({ title }) => title), await textsIn(WINDOWS)].join('');
}

async function textsIn(sources: readonly Source[]): Promise<string> {
  const texts = sources.map(async ([path, files, part]) => {
    const folder = new URL(path, import.meta.url);
    const names = (await readdir(folder, { recursive: true })).filter((name) => files.test(name));
    const text = (await Promise.all(names.map((name) => readFile(new URL(name, folder), 'utf8')))).join('');
    const found = part ? text.match(part) : text;
    if (!found?.length) throw new Error(`No text for the title font stands in ${path} any more`);
    return found;
  });
  return (await Promise.all(texts)).flat().join('');
}
