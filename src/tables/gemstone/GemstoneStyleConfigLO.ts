import { Attrs } from '../core/columns';
import { Costs, Float, Int, Lang, table } from '../core/table';

/** Levels of gemstone styles. */
export const GemstoneStyleConfigLO = table('GemstoneStyleConfigLO', {
  id: Int,
  baseId: Int,
  level: Int,
  unlockLevel: Int,
  costItems: Costs,
  baseAttrs: Attrs,
  addPerFight: Float,
  desc: Lang,
  /** Chance that the gemstones' passives join a cast. */
  skillPro: Float,
});
