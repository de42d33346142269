import * as controls from './controls';
import { landscape } from './landscape';
import { loadNames } from './loadNames';
import * as marks from './marks';
import { type Picture, resized, svgOf } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { beastPortrait, heroPortrait } from './portraits';
import { colorIn, qualityIn } from './qualities';
import { avatarFrame, qualityBanner, qualityFrame, qualityTile, thing } from './tiles';
import { titleWords } from './words';

const telling = await loadNames();

/** The parts that every window is made of. */
const shared: Record<string, () => Picture> = {
  ui_window: controls.window,
  ui_ribbon: () => controls.stroke('ribbon', Ink.ink, { width: 440, height: 88 }, Ink.gold),
  ui_toast: () => controls.stroke('toast', Ink.ink, { width: 320, height: 56 }),
  ui_card: controls.card,
  ui_tips: controls.tips,
  ui_button_main: () => controls.stroke('main', Ink.cinnabar, { width: 208, height: 80 }),
  ui_button: controls.button,
  ui_button_close: controls.closeButton,
  ui_field: controls.field,
  ui_bar: () => controls.bar(Ink.ink, false),
  ui_bar_fill: () => controls.bar(Ink.jade, true),
  ui_handle: controls.handle,
  ui_selected: controls.selection,
  ui_plate: controls.plate,
  ui_bookmark: () => controls.bookmark(true),
  ui_bookmark_off: () => controls.bookmark(false),
};

const isOn = (name: string) => !/wei?xuan|_wxz|01$|_off|_hui$/.test(name);
const isSmall = (name: string) => /_xiao|small/.test(name);

/**
 * Families by what stands in the name, the first that fits. Old names are made of Chinese syllables or
 * their initials: "btn" and "an" are buttons, "yeqian" and "yq" tabs, "dk" panels, "bt" titles, "pz" qualities.
 */
const families: [RegExp, (name: string) => Picture][] = [
  [/close|guanbi|chachacha|btn_gb/, controls.closeButton],
  [/red_?(dot|point)|hongdian/, marks.redDot],
  [/tab\b|tab_|yeqian|_yq(?:xz)?\d*$/, (name) => controls.tab(isOn(name))],
  [/btn|button|anniu|_an\d*$/, (name) => coloredButton(name)],
  [/modelBg_pz/, (name) => qualityBanner(qualityIn(name))],
  [/modelBg_dk/, (name) => qualityFrame(qualityIn(name))],
  [/pzk|_pz(?:_|\d|$)|pinzhi|kpdk|jnpz|quality/, (name) => qualityTile(qualityIn(name), /ypz/.test(name))],
  [/jiaobiao|corner/, (name) => marks.corner(QUALITY_COLORS[qualityIn(name)] ?? Ink.cinnabar)],
  [/txk|avatar_frame|touxiangkuang/, avatarFrame],
  [
    /xing(?:ji)?_?|star|_xx\d*$/,
    (name) => marks.star(isOn(name.replace(/01$/, '')) && !/dk$/.test(name), colorIn(name)),
  ],
  [/_suo\d*$|(?<![a-z])lock(?!ed)/, marks.lock],
  [/yiwancheng|_gou\d*$|check|tick/, marks.tick],
  [/_no$|cross/, marks.cross],
  [/(?:icon|common|btn|ui|hc)_jia$|plus/, () => marks.plus(true)],
  [/(?:icon|common|btn|ui)_jian$|minus/, () => marks.plus(false)],
  [/arrow_(?:better|worse)/, (name) => marks.trend(/better/.test(name))],
  [/_jt\d*$|jiantou|arrow/, marks.arrow],
  [/fgx|divider/, marks.divider],
  [/_dian\d*$|page_dot/, (name) => marks.pageDot(isOn(name))],
  [
    /jdt|jindutiao|progress/,
    (name) => controls.bar(/di$|d$|bg/.test(name) ? Ink.ink : Ink.jade, !/di$|d$|bg/.test(name)),
  ],
  [/_btd?\d*$|_btdi?\d*|biaoti|title/, () => controls.stroke('title', Ink.ink, { width: 320, height: 64 }, Ink.gold)],
  [/banner|guanggao/, (name) => landscape(name, 640, 240)],
  [
    /bg|beijing|background|scene|ditu|floor/,
    (name) => landscape(name, 720, 1600, /battle|zhandou|night|dungeon/.test(name)),
  ],
  [/_d[ki]\d*$|_dk|dikuang|panel|kuang|tipsdk|modelBg|_di_/, controls.card],
  [
    /hero|role|juese|_xk|^xk|xkp|head|touxiang|_tx\d*|player|npc|avatar/,
    (name) => heroPortrait(name, ...portraitSize(name)),
  ],
  [
    /pet|_cw|chongwu|monster|boss|beast/,
    (name) => beastPortrait(name, /pet|_cw|chongwu/.test(name), ...portraitSize(name)),
  ],
  [/card|kapai|_kp/, (name) => qualityTile(qualityIn(name), false)],
];

/** Draws the picture that bears this name, as the text of an SVG file. The same name always gives the same picture. */
export function pictureOf(givenName: string): string {
  const name = telling.get(givenName) ?? givenName;
  const make = Object.hasOwn(shared, name) ? shared[name] : undefined;
  if (make) return svgOf(make());
  const [, words] = /^title_([^!-~].*)/.exec(name) ?? [];
  if (words) return svgOf(titleWords(words));
  const [, size = '', caption = captionIn(name)] = /^(tiny_|big_)?seal_(.+)/.exec(name) ?? [];
  if (caption) return svgOf(resized(marks.seal(caption), SEAL_SCALES[size] ?? 1));
  const family = families.find(([words]) => words.test(name));
  return svgOf(family ? family[1](name) : thing(name, iconSize(name)));
}

const SEAL_SCALES: Readonly<Record<string, number>> = { tiny_: 0.7, big_: 2 };

/** Icons come in three sizes, named by their first word. */
function iconSize(name: string): number {
  if (name.startsWith('tiny_')) return 48;
  return name.startsWith('big_') ? 256 : 128;
}

/** Width and height: a card, or a picture for a cell. */
function portraitSize(name: string): [number, number] {
  return /card|kp|bust|lihui/.test(name) ? [240, 336] : [128, 128];
}

function coloredButton(name: string): Picture {
  const size = isSmall(name) ? { width: 144, height: 64 } : { width: 208, height: 80 };
  if (/red|hong/.test(name)) return controls.stroke(name, Ink.cinnabar, size);
  if (/yellow|gold|huang/.test(name)) return controls.stroke(name, mix(Ink.gold, Ink.wood, 0.25), size);
  if (/green|lv/.test(name)) return controls.stroke(name, Ink.jade, size);
  if (/blue|lan/.test(name)) return controls.stroke(name, mix(QUALITY_COLORS[2], Ink.ink, 0.45), size);
  return controls.button();
}

/** Pictures that are nothing but a word. */
const CAPTIONS: [RegExp, string][] = [
  [/CONGEST/, '火爆'],
  [/slts_12/, '12+'],
  [/slts/, '适龄'],
  [/RECOMMEND/, '推荐'],
  [/MAINTENANCE/, '维护'],
  [/xinhuode|_new$/, '新'],
  [/shibai/, '失败'],
  [/shengli/, '胜利'],
  [/chenggong/, '成功'],
  [/yilingqu|_ylq/, '已领'],
  [/tuijian/, '推荐'],
];

function captionIn(name: string): string | undefined {
  return CAPTIONS.find(([words]) => words.test(name))?.[1];
}
