import * as arts from './arts';
import { auras, blows, clash, greatWords, signs, sparks, stun } from './commonShows';
import { floatingWeapon, forge, qualityHalo } from './dartsShows';
import { DRAW_SHOWS } from './draws';
import { angerFlames, cardFlash, immortalVeil, shoutGleam } from './hudShows';
import { gearBurst, inkSweep, levelPillar, levelSparks } from './idleShows';
import type { Show } from './Mote';
import { slotGlow } from './slotGlow';
import { WEATHERS } from './weather';

const SHOWS: Readonly<Record<string, () => Show>> = {
  fx_art_rain: arts.rainSword,
  fx_art_water: arts.waterSabre,
  fx_art_tiger: arts.tigerFist,
  fx_art_spear: arts.armyBreaker,
  fx_art_needles: arts.blossomNeedles,
  fx_art_ice: arts.frozenRiver,
  fx_art_sun: arts.sunPalm,
  fx_art_swan: arts.swanDance,
  fx_art_snow: arts.snowStep,
  fx_art_lotus: arts.stillWater,
  fx_art_dragon: arts.dragonRage,
  fx_battle_blows: blows,
  fx_battle_sparks: sparks,
  fx_battle_signs: signs,
  fx_battle_auras: auras,
  fx_zhandou_kaiqi: clash,
  fx_hanzhao_liuguang: shoutGleam,
  hanzhao_hongyan: immortalVeil,
  fx_kapai_shifang_skill: cardFlash,
  fx_nuqiji: angerFlames,
  fx_xuanyun: stun,
  zhenfa_zbk: slotGlow,
  anqi_cuilian: forge,
  anqi_guanghuan: qualityHalo,
  fx_baozha: gearBurst,
  shengjie_zhujue: levelPillar,
  shengji_2: levelSparks,
  zhuanchang_shuimo: inkSweep,
  ...DRAW_SHOWS,
  ...Object.fromEntries(Object.entries(WEATHERS).map(([mapId, show]) => [`fx_tianqi_${mapId}`, show])),
};

/** The battle effect of this name, if there is one. */
export function showOf(name: string): Show | undefined {
  const words = /^fx_words_(.+)/.exec(name)?.[1];
  if (words) return greatWords(words);
  const weapon = /^anqi_show_(.+)/.exec(name)?.[1];
  if (weapon) return floatingWeapon(weapon);
  return Object.hasOwn(SHOWS, name) ? SHOWS[name]?.() : undefined;
}
