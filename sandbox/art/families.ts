import { vista } from '../maps/vista';
import { ART_CARDS } from './artCards';
import { Brush } from './Brush';
import { HUD_PICTURES } from './battleHud';
import * as controls from './controls';
import { DEN_PICTURES } from './dens';
import { SCENERY_PICTURES } from './drawScenery';
import { DREAM_PICTURES } from './dreams';
import { FAIR_PICTURES } from './fair';
import { FESTIVAL_PICTURES } from './festivals';
import { HONOUR_PICTURES } from './honours';
import { banner, distantHills, eventLand, framed, heavenlyNight, landscape, lostHills, stageSky } from './landscape';
import { LOTTERY_PICTURES } from './lottery';
import { building, groupedMedallion, medallion, poster } from './mainScreen';
import * as marks from './marks';
import type { Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { beastPortrait, heroPortrait, talkingHero } from './portraits';
import { colorIn, qualityIn } from './qualities';
import { avatarFrame, goldEmblem, qualityBanner, qualityFrame, qualityTile, thing } from './tiles';
import { digit, numeral } from './words';

const CARD = { width: 240, height: 336 };
const CELL = { width: 128, height: 128 };

/** Whether it is the picture of what is chosen, lit or full; "wei" is "not yet". */
const isOn = (name: string) => !/wei?xuan|_wxz|01$|_off|_hui$/.test(name);
const numberIn = (name: string) => Number(/(\d+)$/.exec(name)?.[1] ?? 1);
/** A card, or what fits a cell. */
const sizeIn = (name: string) => (/card|kp|kapai|bust|lihui/.test(name) ? CARD : CELL);
const isGround = (name: string) => /d[ik]?$|d[ik]\d+$|bg|zz$/.test(name);

function coloredButton(name: string): Picture {
  const size = /_xiao|small/.test(name) ? { width: 144, height: 64 } : { width: 208, height: 80 };
  // These two are light, under a dark text.
  if (name === 'img_btn_red01') return controls.button(mix(Ink.cinnabar, Ink.deepPaper, 0.82), Ink.cinnabar);
  if (name === 'img_btn_blue01') return controls.stroke(name, mix(QUALITY_COLORS[2], Ink.paper, 0.55), size);
  if (/red|_hong/.test(name)) return controls.stroke(name, Ink.cinnabar, size);
  if (/yellow|gold|huang/.test(name)) return controls.stroke(name, mix(Ink.gold, Ink.wood, 0.25), size);
  if (/green|_lv/.test(name)) return controls.stroke(name, Ink.jade, size);
  if (/blue|_lan/.test(name)) return controls.stroke(name, mix(QUALITY_COLORS[2], Ink.ink, 0.45), size);
  return controls.button();
}

const beast = (name: string, isPet: boolean) => beastPortrait(name, isPet, sizeIn(name).width, sizeIn(name).height);

/** "panel_damo_2" is the second stretch of a landscape for a page of the comic; a backdrop fills the screen. */
function scenery(name: string): Picture {
  const [kind, mapId = ''] = name.split('_');
  return vista(mapId, kind === 'panel' ? [576, 680] : [720, 1640], numberIn(name));
}

/** "vista_damo"; "vista_damo_272x248" has a size of its own, and a frame. */
function stillLandscape(name: string): Picture {
  const [, mapId = '', size = ''] = name.split('_');
  if (!size) return vista(mapId, [560, 432]);
  const [width = 0, height = 0] = size.split('x').map(Number);
  return framed(new Brush(name), { width, height }, () => vista(mapId, [width, height]).body);
}

/** The ground of a reward has a golden edge while it can be taken, and is faint once it is done. */
function ground(name: string): Picture {
  if (/klq|jianglibg01/.test(name)) return controls.card(Ink.gold);
  return /ylq|yzp|_hui/.test(name) ? controls.card(Ink.fadedInk, 0.3) : controls.card();
}

/** Behind a title; one that goes with a quality is written on its colour. */
function titlePlate(name: string): Picture {
  const quality = /biaoti_0\d$|btdi0\d$/.test(name) ? qualityIn(name) : 0;
  const color = mix(quality ? (QUALITY_COLORS[quality] as string) : Ink.ink, Ink.ink, 0.35);
  return controls.stroke('title', color, { width: 320, height: 64 }, Ink.gold);
}

/**
 * What a name shows, by what stands in it: the first that fits. Old names are made of Chinese syllables or
 * their initials. Their end says what they are ("btn" or "an" a button, "yeqian" or "yq" a tab, "dk", "di" or
 * "kuang" a ground, "bt" a title, "pz" a quality), their beginning only where they belong: it comes last.
 */
export const FAMILIES: readonly (readonly [words: RegExp, draw: (name: string) => Picture])[] = [
  [/^ui_banner_/, banner],
  [/^ui_hills$/, distantHills],
  [/^ui_vista_/, lostHills],
  [/^ui_emblem_/, (name) => goldEmblem(name.slice('ui_emblem_'.length))],
  [/^menu_\d_/, groupedMedallion],
  [/^menu_/, (name) => medallion(name.replace('menu_', ''))],
  [/^poster_/, (name) => poster(name.replace('poster_', ''))],
  [/^jianzhu_\d+$/, building],
  ...ART_CARDS,
  ...LOTTERY_PICTURES,
  ...SCENERY_PICTURES,
  [/^bg_stage_(?:dunes|banquet)/, eventLand],
  [/^bg_stage_(?:stars|moon)_/, heavenlyNight],
  [/^bg_stage_/, stageSky],
  [/^(?:tiny_)?skill_/, (name) => thing(name, name.startsWith('tiny_') ? 48 : 128)],
  ...HUD_PICTURES,
  ...DEN_PICTURES,
  ...DREAM_PICTURES,
  [/^vista_/, stillLandscape],
  [/^(panel|backdrop)_[a-zA-Z]+_\d$/, scenery],
  ...HONOUR_PICTURES,
  ...FAIR_PICTURES,
  ...FESTIVAL_PICTURES,
  [/close|guanbi|chachacha|btn_gb/, controls.closeButton],
  [/yingzi|shadow/, marks.shadow],
  [/red_?(dot|point)|hongdian/, marks.redDot],
  [/tab\b|tab_|yeqian(?!icon)|_\w*yq(?:xz)?\d*$/, (name) => controls.tab(isOn(name))],
  [/xuanzhong/, (name) => controls.tab(!/wei/.test(name))],
  [/btn|button|anniu|but$|_an\d*$/, coloredButton],
  [/jiaobiao|corner/, (name) => marks.corner(QUALITY_COLORS[qualityIn(name)] ?? Ink.cinnabar)],
  [/modelBg_pz/, (name) => qualityBanner(qualityIn(name))],
  [/modelBg_dk/, (name) => qualityFrame(qualityIn(name), CELL)],
  [/miaoxian|kpk_|_kp\d+_1$/, (name) => qualityFrame(qualityIn(name), CARD)],
  [
    /pzk|pz_?(?:[a-z]*_)*\d*$|_pz|wuxiepz|pinzhi|kpdk|kpqk|jnpz|quality|zmkp_|_kp\d+$|kapai/,
    (name) => qualityTile(qualityIn(name), { ...sizeIn(name), isRound: /ypz/.test(name) }),
  ],
  // The plates on which things stand.
  [/dizuo/, (name) => qualityTile(qualityIn(name), { ...CELL, isRound: true })],
  [/txk|avatar_frame|touxiangkuang/, avatarFrame],
  [
    /_xing(?:ji|\d|_|$)|star|_xx\d*$/,
    (name) => marks.star(isOn(name.replace(/01$/, '')) && !/dk$/.test(name), colorIn(name)),
  ],
  [/jiesuo|suokai|unlock/, () => marks.lock(true)],
  [/_suo(?:ding)?\d*$|_js\d+$|(?<![a-z])lock(?!ed)/, () => marks.lock(false)],
  [/yiwancheng|_gou\d*$|_dg\d*$|check|tick(?!et)/, marks.tick],
  [/cross/, marks.cross],
  [/_(?:phb|ph_icon)_(?:no)?\d+$|rank_\d+$/, (name) => marks.medal(numberIn(name))],
  [/^digit_\d$/, (name) => digit(numberIn(name))],
  [/shuzi_?\d+$|_ts\d+$/, (name) => numeral(numberIn(name))],
  [/(?:icon|common|btn|ui|hc|tzs)_jia$|_jh\d+$|plus/, () => marks.plus(true)],
  [/(?:icon|common|btn|ui)_jian$|minus/, () => marks.plus(false)],
  [/arrow_(?:better|worse)|zhanli\w*jt$/, (name) => marks.trend(/better|sheng/.test(name))],
  [/_jt\d*$|jiantou|arrow/, marks.arrow],
  [/fgx|divider|_line\d*$/, marks.divider],
  [/dian\d*$|page_dot/, (name) => marks.pageDot(isOn(name))],
  [/jdt|jindutiao|progress/, (name) => controls.bar(isGround(name) ? Ink.ink : Ink.jade, !isGround(name))],
  [/bt(?:di)?\d*$|biaoti|title/, titlePlate],
  [/texiao|guang\d*$/, marks.glow],
  [/_w?xz\d*$|qiuxz|selected/, (name) => (isOn(name.replace(/01$/, '')) ? controls.selection() : controls.card())],
  [/mask|zhezhao|zz\d*$/, controls.shade],
  [/_bx\d*$|baoxiang\d*$/, (name) => thing(name, 128)],
  [/banner(?!_?di)/, (name) => landscape(name, 640, 240)],
  // "jianglibg" is what lies behind a reward, "xx_bg" behind everything.
  [/[a-z]bg\d*$|(?:d[ik]|kuang|ban|_lb)_?\d*$|_dk|panel|tipsdk|modelBg|_di_/, ground],
  [
    /bg|beijing|background|scene|ditu|floor/,
    (name) => landscape(name, 720, 1640, /battle|zhandou|night|dungeon/.test(name)),
  ],
  [/^hero_talk_/, talkingHero],
  [/^(?:pet|monster)_(?:head|round|card|bust)/, (name) => beast(name, name.startsWith('pet'))],
  [
    /hero|role|juese|_xk|^xk|xkp|head|touxiang|_tx\d*|player|npc|avatar/,
    (name) => heroPortrait(name, sizeIn(name).width, sizeIn(name).height),
  ],
  [/pet|_cw|chongwu|monster|boss|beast/, (name) => beast(name, /pet|_cw|chongwu/.test(name))],
  [/card/, (name) => qualityTile(qualityIn(name), CARD)],
];
