import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MOVES } from './moves';

export default rows(
  MartialArtsZhaoShiConfigLO,
  MOVES.map(({ id, name, quality, icon, passiveOf, desc }) => ({
    id,
    name,
    desc,
    icon,
    minIcon: icon,
    quality,
    attrs: [id % 2 === 0 ? { type: 'DEFEND', value: 2 * quality } : { type: 'ATTACK', value: 5 * quality }],
    fragmentRewards: quality < 4 ? `2_1921_${10 * quality}` : `2_1922_${2 * quality}`,
    skillTag2Lv: passiveOf ? { [`ZHAOSHI_${id}`]: 1 } : undefined,
  })),
);
