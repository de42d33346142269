import { rows } from '#tables/core/TableWriter';
import { VeinInfoConfigLO } from '#tables/vein/VeinInfoConfigLO';

const TITLES =
  '金针渡穴 烧山火 透天凉 青龙摆尾 白虎摇头 苍龟探穴 赤凤迎源 龙虎交战 子午捣臼 阳中隐阴 灵龟八法 鬼门十三针';
const TYPES = [
  'CRITICAL',
  'HIT',
  'DODGE',
  'DAMAGE_BOOST',
  'DAMAGE_REDUCE',
  'UN_CRITICAL',
  'CRITDMG_RESIST',
  'BLOCK_VALUE',
  'ACC_VALUE',
  'THORNS_RESIST',
  'EXTRA_RESIST',
  'ENERGY_REGEN',
  'THORNS_DAMAGE',
  'RESISTANCE',
];

export default rows(
  VeinInfoConfigLO,
  TITLES.split(' ').map((title, index) => ({
    id: index + 1,
    title,
    needPoint: 5 + index * (index + 7),
    fixedValues: [index, index + 2].map((at) => ({
      type: TYPES[at % TYPES.length],
      value: (1 + Math.floor(index / 3)) / 200,
    })),
  })),
);
