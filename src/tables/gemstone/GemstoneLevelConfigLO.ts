import { Attrs } from '../core/columns';
import { Costs, Float, Int, Lang, Text, table } from '../core/table';

/** Gemstones by kind and level. */
export const GemstoneLevelConfigLO = table('GemstoneLevelConfigLO', {
  id: Int,
  baseId: Int,
  level: Int,
  name: Lang,
  img: Text,
  effect: Text,
  quality: Int,
  desc: Lang,
  baseAttrs: Attrs,
  successRate: Float,
  costItems: Costs,
  /** Share of the martial art's value that one worn gemstone adds. */
  addPerFight: Float,
});
