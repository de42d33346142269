import { rows } from '#tables/core/TableWriter';
import { InstallationFurnitureConfigLO } from '#tables/home/InstallationFurnitureConfigLO';
import { HOUSES, MATERIALS } from './buildings';

/** The last piece of a building comes later than the others. */
const LAST_PIECE_LEVEL = 3;

export default rows(
  InstallationFurnitureConfigLO,
  HOUSES.flatMap(({ id, furniture = [] }) =>
    furniture.map(([name, icon, desc], index) => ({
      id: id * 10 + index + 1,
      name,
      icon,
      desc,
      quality: 2 + index,
      installBaseId: id,
      installLevel: index > 0 && index === furniture.length - 1 ? LAST_PIECE_LEVEL : 1,
      levelType: MATERIALS[index]?.levelType,
      exp: 10 * (index + 1),
    })),
  ),
);
