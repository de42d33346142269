import { rows } from '#tables/core/TableWriter';
import { ItemExtraConfigLO } from '#tables/item/ItemExtraConfigLO';

/** The kind of martial art that a fragment or a manual belongs to. */
export default rows(ItemExtraConfigLO, [
  { id: 1211, typeIcon: 'tiny_skill_jian' },
  { id: 1212, typeIcon: 'tiny_skill_quan' },
  { id: 1601, typeIcon: 'tiny_skill_jian' },
]);
