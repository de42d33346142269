import { Costs, dict, Int, Lang, Text, table } from '../core/table';

/** Qualities of the equipment of martial arts. */
export const MartialArtsEquipQualityConfigLO = table('MartialArtsEquipQualityConfigLO', {
  id: Int,
  kIcon: Text,
  detailIcon: Text,
  colorName: Lang,
  /** How many other pieces of each quality a rise from this one consumes. */
  costEquips: dict(Int),
  costItemList: Costs,
});
