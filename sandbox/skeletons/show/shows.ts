import { ART_SHOWS } from './arts/artShows';
import { auras, blows, clash, signs, sparks, stun } from './commonShows';
import { floatingWeapon } from './dartsShows';
import { DRAW_SHOWS } from './draws';
import { angerFlames, cardFlash, immortalVeil, shoutGleam } from './hudShows';
import { gearBurst, inkSweep, levelPillar, levelSparks } from './idleShows';
import type { Show } from './Mote';
import { slotGlow } from './slotGlow';
import { WEATHERS } from './weather';
import { greatWords } from './words';

const SHOWS: Readonly<Record<string, () => Show>> = {
  ...Object.fromEntries(Object.entries(ART_SHOWS).map(([name, show]) => [`fx_art_${name.toLowerCase()}`, show])),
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
