import { loadNames } from '../loadNames';
import { badge } from './artCards';
import { critSplash, popWords, spaceShade } from './battleMarks';
import * as controls from './controls';
import { isEmblem } from './emblems';
import { FAMILIES } from './families';
import { MAIN_SCREEN } from './mainScreen';
import * as marks from './marks';
import { OVER_UNITS } from './overUnits';
import { type Picture, resized, svgOf } from './Picture';
import { Ink } from './palette';
import { RESULTS } from './results';
import { thing } from './tiles';
import { nameWords, plaque, titleWords } from './words';

/** By the name of a picture: another name, which tells what it shows, or the drawing itself. */
const named = await loadNames<string | (() => Picture)>(new URL('./names/', import.meta.url));

/** The parts that every window is made of. */
const shared: Record<string, () => Picture> = {
  ...MAIN_SCREEN,
  ...RESULTS,
  ...OVER_UNITS,
  ui_window: controls.window,
  ui_ribbon: () => controls.stroke('ribbon', Ink.lacquer, { width: 440, height: 88 }, Ink.gold),
  ui_lacquer: () => ({ width: 16, height: 16, body: `<rect width="16" height="16" fill="${Ink.lacquer}"/>` }),
  ui_toast: () => controls.stroke('toast', Ink.ink, { width: 320, height: 56 }),
  ui_card: () => controls.card(),
  ui_tips: controls.tips,
  ui_button_main: () => controls.stroke('main', Ink.cinnabar, { width: 208, height: 80 }),
  ui_button: controls.button,
  ui_button_close: controls.closeButton,
  ui_field: controls.field,
  ui_bar: () => controls.bar(Ink.ink, false),
  ui_bar_fill: () => controls.bar(Ink.jade, true),
  ui_bar_foe: () => controls.bar(Ink.cinnabar, true),
  ui_handle: controls.handle,
  ui_selected: controls.selection,
  ui_bubble_tail: marks.bubbleTail,
  ui_shade: () => ({ width: 16, height: 16, body: `<rect width="16" height="16" fill="#14110f" opacity=".9"/>` }),
  ui_fade_window: () => controls.fadingEdge(Ink.paper),
  ui_fade_card: () => controls.fadingEdge(controls.CARD_PAPER),
  ui_fade_tips: () => controls.fadingEdge(controls.TIPS_PAPER),
  ui_plate: controls.plate,
  ui_milestone: () => controls.milestone(true),
  ui_milestone_off: () => controls.milestone(false),
  ui_price: controls.priceTag,
  ui_hand_scroll: controls.handScroll,
  realm_seat: marks.cloudSeat,
  ui_slot: controls.slot,
  ui_empty: controls.lonelyBoat,
  ui_side_edge: controls.sideEdge,
  battle_crit: critSplash,
  battle_space: spaceShade,
  ui_bookmark: () => controls.bookmark(true),
  ui_bookmark_off: () => controls.bookmark(false),
};

/** Draws the picture that bears this name, as the text of an SVG file. The same name always gives the same picture. */
export function pictureOf(givenName: string): string {
  const known = named.get(givenName) ?? givenName;
  if (typeof known === 'function') return svgOf(known());
  const name = known;
  const make = Object.hasOwn(shared, name) ? shared[name] : undefined;
  if (make) return svgOf(make());
  const shown = name.replace(/^(tiny|normal|big)_/, '');
  if (shown.startsWith('ware_') || isEmblem(shown)) return svgOf(thing(name, iconSize(name)));
  const [, kind, words = ''] = /^([a-z]+)_([^!-~].*)/.exec(name) ?? [];
  const write = WRITTEN[kind ?? ''];
  if (write) return svgOf(write(words));
  const [, size = '', caption = captionIn(name)] = /^(tiny_|big_)?seal_(.+)/.exec(name) ?? [];
  if (caption)
    return svgOf(resized(caption === '上阵' ? marks.wornSeal() : marks.seal(caption), SEAL_SCALES[size] ?? 1));
  const family = FAMILIES.find(([words]) => words.test(name));
  return svgOf(family ? family[1](name) : thing(name, iconSize(name)));
}

/** Pictures of the words that follow in their names. */
const WRITTEN: Readonly<Record<string, (words: string) => Picture>> = {
  title: titleWords,
  name: (words) => nameWords(words, false),
  vname: (words) => nameWords(words, true),
  plaque,
  badge,
  pop: popWords,
};

const SEAL_SCALES: Readonly<Record<string, number>> = { tiny_: 0.7, big_: 2 };

/** Icons come in three sizes, named by their first word. */
function iconSize(name: string): number {
  if (name.startsWith('tiny_')) return 48;
  return name.startsWith('big_') ? 256 : 128;
}

/** Pictures that are nothing but a word. */
const CAPTIONS: [RegExp, string][] = [
  [/CONGEST/, '火爆'],
  [/slts_12/, '12+'],
  [/slts/, '适龄'],
  [/RECOMMEND/, '推荐'],
  [/MAINTENANCE/, '维护'],
  [/xinhuode|_new$/, '新'],
  [/shibai|jjsb$/, '失败'],
  [/shengli/, '胜利'],
  [/_sheng\d+$/, '胜'],
  [/_fu\d+$/, '负'],
  [/chenggong|cg$/, '成功'],
  [/gxhd$/, '恭喜获得'],
  [/yilingqu|_ylq$/, '已领'],
  [/yigoumai|_ygm$/, '已购'],
  [/kelingqu|_klq\d*$/, '可领'],
  [/tuijian/, '推荐'],
  // What companions are called by their quality, and their part in a fight.
  [/_xuchang/, '寻常'],
  [/_youxiu/, '优秀'],
  [/_zuoyue/, '卓越'],
  [/_chaunqi/, '传奇'],
  [/_wushaung/, '无双'],
  [/_zhugong/, '主攻'],
  [/_xiezhu/, '协助'],
];

function captionIn(name: string): string | undefined {
  return CAPTIONS.find(([words]) => words.test(name))?.[1];
}
