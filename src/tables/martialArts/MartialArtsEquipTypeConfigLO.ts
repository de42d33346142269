import { Int, Lang, Text, table } from '../core/table';

/** Slots for the equipment of martial arts, in their order. */
export const MartialArtsEquipTypeConfigLO = table('MartialArtsEquipTypeConfigLO', {
  id: Int,
  name: Lang,
  icon: Text,
});
