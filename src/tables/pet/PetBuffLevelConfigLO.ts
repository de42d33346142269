import { Attrs } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Levels of the buffs that companions grant. */
export const PetBuffLevelConfigLO = table('PetBuffLevelConfigLO', {
  id: Int,
  buffId: Int,
  level: Int,
  quality: Int,
  name: Lang,
  icon: Text,
  fixedValues: Attrs,
});
