import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { SLOTS } from './equips';

export default rows(
  MartialArtsEquipTypeConfigLO,
  SLOTS.map(({ id, name, icon }) => ({ id, name, icon })),
);
