import { rows } from '#tables/core/TableWriter';
import { ImmortalLevelConfigLO } from '#tables/immortal/ImmortalLevelConfigLO';
import { IMMORTALS, MAX_FAVOUR, VISITING_CARD } from './immortals';

const TITLES = [
  '萍水相逢',
  '一见如故',
  '把酒言欢',
  '意气相投',
  '肝胆相照',
  '莫逆之交',
  '高山流水',
  '生死与共',
  '天涯比邻',
];
const EXTRAS = [
  'HEAL_BONUS',
  'CRITICAL',
  'DEF_PEN',
  'DODGE',
  'EFFECT_HIT',
  'CRIT_DAMAGE',
  'BLOCK_RATE',
  'DAMAGE_BOOST',
];
const REWARDS = ['0_1_20', '2_1102_5', '0_0_5000', '2_1003_1', `2_${VISITING_CARD}_1`];

export default rows(
  ImmortalLevelConfigLO,
  IMMORTALS.flatMap(({ id, quality }, index) =>
    Array.from({ length: MAX_FAVOUR }, (_, below) => {
      const level = below + 1;
      const step = Math.floor(level / 5);
      const extras = [
        { type: EXTRAS[index], value: (step + 1) / 200 },
        { type: 'DAMAGE_REDUCE', value: step / 1000 },
      ];
      return {
        id: id * 100 + level,
        baseId: id,
        level,
        tolExp: 20 + 10 * level,
        title: TITLES[step],
        rewards: REWARDS[below % REWARDS.length],
        fixedValues: [
          { type: 'HP', value: 10 * quality },
          { type: 'ATTACK', value: quality },
          { type: 'DEFEND', value: Math.ceil(quality / 3) },
        ],
        subFixedValues: level === 1 || level % 5 === 0 ? extras.filter(({ value }) => value > 0) : [],
        privilegedIds: quality >= 5 && level % 10 === 0 ? [7500 + level / 10] : [],
        skillTagLv: 1 + Math.floor(level / 10),
      };
    }),
  ),
);
