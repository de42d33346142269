import { dict, Float, Int, Lang, Text, table } from '../core/table';

/** Buffs of the companion dungeon. */
export const PetDungeonBuffConfigLO = table('PetDungeonBuffConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  minBuffIcon: Text,
  quality: Int,
  attrs: dict(Float),
});
