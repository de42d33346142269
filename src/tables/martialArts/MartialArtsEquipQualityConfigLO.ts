import { Costs, Int, Lang, Text, table } from '../core/table';

/** Qualities of the equipment of martial arts. */
export const MartialArtsEquipQualityConfigLO = table('MartialArtsEquipQualityConfigLO', {
  id: Int,
  kIcon: Text,
  detailIcon: Text,
  colorName: Lang,
  costEquips: Int,
  costItemList: Costs,
});
