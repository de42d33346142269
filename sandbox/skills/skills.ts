import { SHBattleConfig } from '#battle/sim/data/SHBattleConfig';
import {
  EffectLayerType,
  type SkillEditorEffectCfg,
  SkillEditorSkillCfg,
  SkillPosType,
} from '#battle/sim/data/SkillEditorConfig';
import type { BuiltInEffect } from '#battle/view/base/BuiltInEffect';
import type { LIGHTS } from '../skeletons/show/shapes';
import { BUFF_LOOKS } from '../tables/battle/buffLooks';
import { type ArtElement, type ArtType, MARTIAL_ARTS, type MartialArt } from '../tables/martialArts/martialArts';
import {
  atCaster,
  atTargets,
  bullet,
  caption,
  hit,
  onScreen,
  shake,
  sound,
  worn,
  wornBehind,
  written,
} from './effectRecords';

interface Blow {
  /** The caster's animation, when it lets go, and when the caster is free again; ms. */
  move: readonly [action: string, releaseMs: number, endMs: number];
  isNear?: boolean;
  /** When damage is dealt, in ms after the release; in equal shares. */
  hitsMs: readonly number[];
  /** The skeleton and animation of the spark, and the sound, of each hit. */
  spark: readonly [res: string, action: string, sound: string];
  sing?: SkillEditorEffectCfg[];
  release?: SkillEditorEffectCfg[];
}

/** The spark of each hit is timed like its damage, so that it comes with the number. */
function blow(id: string, { move, isNear, hitsMs, spark, sing, release }: Blow): SkillEditorSkillCfg {
  const [action, singTime, afterTime] = move;
  // Rounded up, so that the shares add up to the whole.
  const rate = Math.ceil(10000 / hitsMs.length) / 10000;
  return Object.assign(new SkillEditorSkillCfg(id), {
    action,
    skillPos: isNear ? SkillPosType.near : SkillPosType.stillness,
    singTime,
    hitTime: singTime,
    afterTime,
    multiDamage: hitsMs.map((playTime) => ({ rate, playTime })),
    effect_sing: sing ?? null,
    effect_release: release ?? null,
    effect_Effect: hitsMs.map((ms) => hit(spark[0], spark[1], ms, spark[2])),
  });
}

/** What is played by its id, on one unit. */
const shown = (id: string, ...effects: SkillEditorEffectCfg[]) =>
  Object.assign(new SkillEditorSkillCfg(id), { effect_sing: effects });

/** An art that strikes nobody. */
const stance = (id: string, res: string, action: string, afterTime: number) =>
  Object.assign(shown(id, wornBehind(res, 'sing')), {
    action,
    singTime: 300,
    hitTime: 300,
    afterTime,
    multiDamage: [{ rate: 1, playTime: 0 }],
  });

const BLOWS = 'fx_battle_blows';
const SIGNS = 'fx_battle_signs';

const plain = (id: string, weapon: string) =>
  blow(id, {
    move: ['attack', 270, 760],
    isNear: true,
    hitsMs: [0],
    spark: [BLOWS, weapon, `hit_${weapon}`],
    release: [atCaster(BLOWS, `${weapon}Trail`)],
  });

const dart = (id: string, action: string) =>
  blow(id, {
    move: ['', 0, 500],
    hitsMs: [260],
    spark: [BLOWS, 'jian', 'hit_anqi'],
    release: [bullet(BLOWS, action, 1.8, 0.2)],
  });

/** A martial art, whose skeleton has "sing" and "strike". */
type ArtLook = Omit<Blow, 'spark'> & {
  res: string;
  light: keyof typeof LIGHTS;
  noise: string;
  layer?: EffectLayerType;
};

function art(
  id: string,
  { res, light, noise, layer, sing = [], release = [], ...timing }: ArtLook,
): SkillEditorSkillCfg {
  return blow(id, {
    ...timing,
    spark: ['fx_battle_sparks', light, noise],
    sing: [wornBehind(res, 'sing'), ...sing],
    release: [atTargets(res, 'strike', layer), ...release],
  });
}

const GATHERED: Blow['move'] = ['skill_4', 700, 1400];
const dusk = onScreen(SIGNS, 'dusk', EffectLayerType.ScreenDown);

const RAIN: ArtLook = {
  res: 'fx_art_rain',
  light: 'rain',
  noise: 'hit_jian',
  move: ['skill_5', 300, 1200],
  isNear: true,
  hitsMs: [0, 150, 300, 450],
};
const WATER: ArtLook = {
  res: 'fx_art_water',
  light: 'water',
  noise: 'hit_dao',
  move: ['skill_3', 650, 1250],
  isNear: true,
  hitsMs: [0],
  release: [shake(9), sound('skill_water')],
};
const TIGER: ArtLook = {
  res: 'fx_art_tiger',
  light: 'gold',
  layer: EffectLayerType.EffectDown,
  noise: 'hit_quan',
  move: GATHERED,
  isNear: true,
  hitsMs: [100],
  release: [shake(8, 100)],
};
const SPEAR: ArtLook = {
  res: 'fx_art_spear',
  light: 'blood',
  noise: 'hit_qiang',
  move: ['skill_6', 420, 1200],
  isNear: true,
  hitsMs: [0, 240],
  release: [atCaster('fx_art_spear', 'cast'), shake(7, 240)],
};
const NEEDLES: ArtLook = {
  res: 'fx_art_needles',
  light: 'venom',
  noise: 'hit_anqi',
  move: ['skill_2', 270, 1000],
  hitsMs: [260, 370, 480],
  release: [0.15, 0.7, 0.4].map((arc, i) => bullet('fx_art_needles', 'fly', 1.5, arc, i * 110)),
};
const ICE: ArtLook = {
  res: 'fx_art_ice',
  light: 'ice',
  noise: 'hit_jian',
  move: GATHERED,
  hitsMs: [250],
  release: [shake(7, 250), sound('skill_ice')],
};
const SUN: ArtLook = {
  res: 'fx_art_sun',
  light: 'fire',
  noise: 'hit_quan',
  move: GATHERED,
  hitsMs: [260],
  release: [bullet('fx_art_sun', 'fly', 1.4), shake(10, 260), sound('skill_fire')],
};
const SWAN: ArtLook = {
  res: 'fx_art_swan',
  light: 'violet',
  noise: 'hit_jian',
  move: ['skill_7', 900, 2150],
  hitsMs: [100, 250, 400, 550, 820],
  release: [shake(14, 820)],
};
const DRAGON: ArtLook = {
  res: 'fx_art_dragon',
  light: 'gold',
  noise: 'hit_quan',
  move: GATHERED,
  hitsMs: [200],
  release: [atCaster('fx_art_dragon', 'cast'), shake(14, 200), sound('skill_dragon')],
};

/** The usual look of each type, and the elements that have one of their own. */
const LOOKS: Readonly<Partial<Record<ArtType, Partial<Record<ArtElement, ArtLook>> & { usual: ArtLook }>>> = {
  JIAN: { usual: RAIN, ice: ICE, light: SWAN, thunder: SWAN },
  DAO: { usual: WATER, fire: SUN, earth: TIGER, dark: SPEAR },
  ZHANG_QUAN: { usual: TIGER, fire: SUN, ice: ICE, water: DRAGON, poison: NEEDLES },
  QUN_GUN: { usual: SPEAR, light: TIGER, thunder: DRAGON },
  GUANG: { usual: NEEDLES, wind: SWAN },
};

function skillsOf({ id, type, element, isGreat, skill }: MartialArt): SkillEditorSkillCfg[] {
  if (type === 'QING_GONG')
    return [stance(`MA_${id}`, 'fx_art_snow', 'buff', 800), stance(`QG_${id}`, 'fx_art_snow', 'qinggong', 950)];
  const look = LOOKS[type]?.[element] ?? LOOKS[type]?.usual;
  if (!look) return [stance(`MA_${id}`, 'fx_art_lotus', 'buff', 850)];
  const title = caption(`fx_words_${skill}`, 'animation', 396);
  const own = art(`MA_${id}`, isGreat ? { ...look, sing: [dusk, title, sound('skill_great')] } : look);
  return [own, companionArt(`XK_${id}`, look)];
}

/** A companion's time runs while he is still making his entrance. */
function companionArt(id: string, look: ArtLook): SkillEditorSkillCfg {
  const [action, releaseMs, endMs] = look.move;
  const lateMs = releaseMs + SHBattleConfig.XIAKE_ENTER_TIME;
  // A hit that falls due after the end is never dealt.
  const lastHitMs = lateMs + Math.max(...look.hitsMs);
  return art(id, { ...look, move: [action, lateMs, Math.max(endMs, lastHitMs + 100)] });
}

const BUILT_IN: Record<keyof typeof BuiltInEffect, SkillEditorEffectCfg> = {
  HuDun: worn(SIGNS, 'shield', { loop: true }),
  HuDun_Hit: worn(SIGNS, 'shieldHit'),
  HuDun_Destroy: worn(SIGNS, 'shieldBreak'),
  Zi_Po: written(SIGNS, 'broken'),
  Zi_Zhan: written(SIGNS, 'slain'),
  Hit_HUO: worn(SIGNS, 'fire'),
  Hit_Bing: worn(SIGNS, 'ice'),
  Hit_Xuan: worn(SIGNS, 'dark'),
  Hit_Du: worn(SIGNS, 'venom'),
  ZHILIAO: worn(SIGNS, 'heal'),
  ShanShen: atCaster(SIGNS, 'dodge'),
  WEIYI_PROCEED: atCaster(SIGNS, 'dash'),
};

/** Timing and look of every skill of the sample tables. */
export const SKILLS: readonly SkillEditorSkillCfg[] = [
  plain('DAO_NORMAL', 'dao'),
  plain('JIAN_NORMAL', 'jian'),
  plain('GUN_NORMAL', 'gun'),
  plain('KONG_NORMAL', 'quan'),
  blow('HANG_NORMAL', { move: ['attack', 320, 1100], isNear: true, hitsMs: [0], spark: [BLOWS, 'claw', 'hit_claw'] }),
  dart('anqi_leaf', 'leaf'),
  dart('anqi_nail', 'nail'),
  ...MARTIAL_ARTS.flatMap(skillsOf),
  // The companions' own skills.
  ...Object.entries({ RAIN, WATER, TIGER, SPEAR, NEEDLES, ICE, SUN, DRAGON }).map(([style, look]) =>
    companionArt(`XIAKE_${style}`, look),
  ),
  art('ANGER', { ...DRAGON, sing: [dusk] }),
  ...Object.entries(BUILT_IN).map(([id, effect]) => shown(id, effect)),
  ...Object.entries(BUFF_LOOKS).flatMap(([id, { aura }]) =>
    aura ? shown(`BUFF_${id}`, worn('fx_battle_auras', aura, { loop: true })) : [],
  ),
];
