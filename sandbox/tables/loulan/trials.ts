import { bells, LOULAN_TRIALS } from './activities';

const FIRST_STRENGTH = 30_000;
const GAIN = 1.35;

const HEROES = [
  { name: '沙匪头目', model: 'raider', rewards: `${bells(1)},0_0_20000` },
  { name: '驼队镖师', model: 'lancer', rewards: `${bells(1)},2_1102_20` },
  { name: '西域刀客', model: 'wild_sabre', rewards: `${bells(2)},2_1104_10` },
  { name: '龟兹舞姬', model: 'dancer', rewards: `${bells(2)},2_1401_1` },
  { name: '金刚武僧', model: 'tongren_quan', rewards: `${bells(3)},2_1003_1` },
  { name: '楼兰将军', model: 'general', rewards: `${bells(3)},2_1105_3` },
  { name: '古城之王', model: 'tianmo_fentian', rewards: `${bells(8)},2_1302_1,0_1_200` },
];

/** One trial for each day, each stronger than the one before. */
export const STAGES = HEROES.map((hero, index) => ({
  ...hero,
  id: LOULAN_TRIALS * 100 + index + 1,
  days: index + 1,
  monsterId: LOULAN_TRIALS * 100 + index + 51,
  figure: 8951 + index,
  strength: FIRST_STRENGTH * GAIN ** index,
}));
