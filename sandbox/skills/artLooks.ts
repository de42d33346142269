import { EffectLayerType, type SkillEditorEffectCfg } from '#battle/sim/data/SkillEditorConfig';
import type { ArtShow } from '../skeletons/show/arts/artShows';
import type { LIGHTS } from '../skeletons/show/shapes';
import type { Blow } from './blow';
import { atCaster, bullet, sentOut, shake, sound, toss, worn } from './effectRecords';

type Timing = Pick<Blow, 'move' | 'isNear' | 'hitsMs'>;

/** A martial art that strikes. Its skeleton has "sing" and "strike". */
export interface ArtLook extends Timing {
  show: ArtShow;
  /** The colour of its sparks. */
  light: keyof typeof LIGHTS;
  /** The sound of a hit. */
  noise: string;
  /** The layer of "strike", unless that is in front of the target. */
  layer?: EffectLayerType;
  /** What is shown beside "sing" and "strike"; `res` is the art's skeleton. */
  sing?(res: string): SkillEditorEffectCfg[];
  release?(res: string): SkillEditorEffectCfg[];
}

const FLURRY: Timing = { move: ['skill_5', 300, 1200], isNear: true, hitsMs: [0, 150, 300, 450] };
const LEAP: Timing = { move: ['skill_3', 650, 1250], isNear: true, hitsMs: [0] };
const SWEEPS: Timing = { move: ['skill_6', 420, 1200], isNear: true, hitsMs: [0, 240] };
const THROWS: Timing = { move: ['skill_2', 270, 1000], hitsMs: [260, 370, 480] };
const DANCE: Timing = { move: ['skill_7', 900, 2150], hitsMs: [100, 250, 400, 550, 820] };
const gathered = (hitMs: number): Timing => ({ move: ['skill_4', 700, 1400], hitsMs: [hitMs] });
const HEAVY: Timing = { ...gathered(100), isNear: true };

const BEHIND = EffectLayerType.EffectDown;

/** One bullet for each of the three throws. */
const volley = (arcs: number[]) => (res: string) => arcs.map((arc, i) => bullet(res, 'fly', 1.5, arc, i * 110));
const dragonFlight = (res: string) => [atCaster(res, 'cast'), shake(14, 200), sound('skill_dragon')];

export const ANGER_LOOK: ArtLook = {
  ...gathered(200),
  show: 'dragonRage',
  light: 'gold',
  noise: 'hit_quan',
  release: dragonFlight,
};

/** By the id of the martial art. */
// biome-ignore format: a table
export const ART_LOOKS: Readonly<Record<number, ArtLook>> = {
  1: { ...FLURRY, show: 'rainSword', light: 'rain', noise: 'hit_jian' },
  2: { ...LEAP, show: 'waterSabre', light: 'water', noise: 'hit_dao', release: () => [shake(9), sound('skill_water')] },
  3: { ...HEAVY, show: 'tigerFist', light: 'gold', noise: 'hit_quan', layer: BEHIND, release: () => [shake(8, 100)] },
  4: { ...SWEEPS, show: 'armyBreaker', light: 'blood', noise: 'hit_qiang', release: (res) => [atCaster(res, 'cast'), shake(7, 240)] },
  5: { ...THROWS, show: 'blossomNeedles', light: 'venom', noise: 'hit_anqi', release: volley([0.15, 0.7, 0.4]) },
  6: { ...gathered(250), show: 'frozenRiver', light: 'ice', noise: 'hit_jian', release: () => [shake(7, 250), sound('skill_ice')] },
  7: { ...gathered(260), show: 'sunPalm', light: 'fire', noise: 'hit_quan', release: (res) => [bullet(res, 'fly', 1.4), shake(10, 260), sound('skill_fire')] },
  8: { ...DANCE, show: 'swanDance', light: 'violet', noise: 'hit_jian', release: () => [shake(14, 820)] },
  9: { ...SWEEPS, show: 'grassStaff', light: 'jade', noise: 'hit_gun' },
  10: { ...THROWS, show: 'locustStones', light: 'sand', noise: 'hit_quan', release: volley([0.5, 0.2, 0.8]) },
  13: { ...FLURRY, show: 'pineWind', light: 'jade', noise: 'hit_jian' },
  14: { ...SWEEPS, show: 'bloodRiver', light: 'blood', noise: 'hit_dao', release: () => [shake(7, 240), sound('skill_water')] },
  15: { ...THROWS, show: 'cobraPalm', light: 'venom', noise: 'hit_quan', release: volley([0.1, 0.35, 0.2]) },
  16: { ...HEAVY, show: 'sandColumn', light: 'sand', noise: 'hit_dao', release: () => [toss(150, 100), shake(7, 100)] },
  17: { ...HEAVY, show: 'demonPestle', light: 'gold', noise: 'hit_gun', release: () => [shake(12, 100)] },
  18: { ...LEAP, show: 'thunderSabre', light: 'thunder', noise: 'hit_dao', release: () => [shake(12)] },
  19: { ...SWEEPS, show: 'wildfireSpear', light: 'fire', noise: 'hit_qiang', release: (res) => [atCaster(res, 'cast'), shake(8, 240), sound('skill_fire')] },
  20: { ...DANCE, show: 'zitherSong', light: 'jade', noise: 'hit_jian', sing: (res) => [worn(res, 'held')], release: (res) => [0, 150, 300, 600].map((ms) => sentOut(res, 'fly', ms)) },
  21: { ...gathered(250), show: 'frostPalm', light: 'ice', noise: 'hit_quan', release: (res) => [bullet(res, 'fly', 1.4), shake(8, 250), sound('skill_ice')] },
  22: { ...DANCE, show: 'twinSwords', light: 'violet', noise: 'hit_jian', release: () => [shake(10, 820)] },
  23: { ...THROWS, show: 'netherFinger', light: 'nether', noise: 'hit_anqi', layer: BEHIND, release: volley([0, 0, 0]) },
  24: { ...gathered(200), show: 'seaDragon', light: 'water', noise: 'hit_quan', release: (res) => [...dragonFlight(res), toss(110, 200)] },
  25: { ...gathered(260), show: 'phoenixSabre', light: 'fire', noise: 'hit_dao', release: () => [shake(14, 260), sound('skill_fire')] },
  26: { ...gathered(200), show: 'seaPillar', light: 'thunder', noise: 'hit_gun', release: () => [shake(16, 200), sound('skill_water')] },
};

/** Light feet and inner methods, whose skeleton has "sing" alone. */
export const STANCE_SHOWS: Readonly<Record<number, ArtShow>> = {
  11: 'snowStep',
  12: 'stillWater',
  27: 'grassStep',
  28: 'swallowStep',
  29: 'breathing',
  30: 'goldenBell',
  31: 'pureYang',
  32: 'lotusSteps',
  33: 'taiChi',
  34: 'windRide',
};
