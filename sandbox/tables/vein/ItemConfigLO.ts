import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { ELIXIRS, WARM_HERB } from './veins';

const common = { sort: 29, gainType: [{ type: 'MALL_ENTER,MALL_COPPER', actionName: '购买' }] };

/** The shop has only the plainest grade; of it the others are made. */
const composedOf = (lower: string) => ({
  origin: `由${lower}合成。`,
  gainType: [{ type: 'VEIN', actionName: '合成' }],
});

export default rows(ItemConfigLO, [
  { id: WARM_HERB, name: '陈年艾绒', desc: '三年之艾，可温养新开的穴位。', url: 'herbs-bundle', quality: 2, ...common },
  ...ELIXIRS.map(({ id, name, url, quality, level, rate }) => {
    const lower = ELIXIRS.find(({ itemId }) => itemId === id);
    const { origin = '', ...ways } = lower ? composedOf(lower.name) : {};
    return { id, name, url, quality, desc: `${level}阶冲穴丹药，成功率${100 * rate}%。${origin}`, ...common, ...ways };
  }),
]);
