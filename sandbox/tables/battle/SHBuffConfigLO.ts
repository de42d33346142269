import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BUFF_LOOKS } from './buffLooks';

/** `layer`: how many of them a unit carries at a time. */
const buff = (id: string, dispelType: string, effectType: string, time: number, content = '', layer = 1) => ({
  id,
  effectType,
  dispelType,
  content,
  time,
  layer,
  effectId: id in BUFF_LOOKS ? `BUFF_${id}` : '',
  group: id,
  tags: [id],
});

/** `ticks` times, with `time` ms between them. */
const ticking = (ticks: number, row: ReturnType<typeof buff>) => ({ ...row, buffType: 'REPEAT', effectTimes: ticks });

export default rows(SHBuffConfigLO, [
  buff('STUN', 'HARMFUL', 'STUN', 1500),
  buff('FROZEN', 'HARMFUL', 'STUN', 2000),
  buff('SILENCE', 'HARMFUL', 'SILENCE', 3000),
  buff('BREACH', 'HARMFUL', 'DE_ATTRS_LOWEST_ZERO', 6000, 'DEFEND:0.3'),
  buff('FROST', 'HARMFUL', 'FROSTBITE', 30000, '3,0.8,1,FROZEN', 3),
  buff('BURN', 'HARMFUL', 'BURN', 4000, '[0.3,0.6,1]'),
  ticking(3, buff('BLEED', 'HARMFUL', 'BLEED', 2000, '0.1', 3)),
  ticking(5, buff('POISON', 'HARMFUL', 'POISON', 1000, '0.06', 3)),
  buff('WARCRY', 'USEFUL', 'ADD_ATTRS', 8000, 'ATTACK:0.2'),
  buff('LIGHT_FEET', 'USEFUL', 'ADD_ATTRS', 3000, 'DODGE:0.3'),
  buff('SWIFT', 'USEFUL', 'ADD_ATTRS', 5000, 'HASTE:0.3'),
  buff('STILL_WATER', 'USEFUL', 'HP_PER_SHILED', 8000, '0.1'),
  { ...buff('LAST_STAND', 'USEFUL', 'IMMUNO_DEATH', 0, '0.3,0'), buffType: 'ONCE' },
]);
