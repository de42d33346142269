import { rows } from '#tables/core/TableWriter';
import { InstallationFurnitureConfigLO } from '#tables/home/InstallationFurnitureConfigLO';
import { furnitureTrack, HOUSES, PIECE_LEVELS } from './buildings';

export default rows(
  InstallationFurnitureConfigLO,
  HOUSES.flatMap(({ id, furniture = [] }) =>
    furniture.map(([name, icon, desc], index) => {
      const installLevel = index > 0 && index === furniture.length - 1 ? PIECE_LEVELS.last : PIECE_LEVELS.first;
      return {
        id: id * 10 + index + 1,
        name,
        icon,
        desc,
        quality: 2 + index,
        installBaseId: id,
        installLevel,
        levelType: furnitureTrack(index, installLevel),
        exp: 10 * (index + 1),
      };
    }),
  ),
);
