import { rows } from '#tables/core/TableWriter';
import { InstallationFurnitureLevelConfigLO } from '#tables/home/InstallationFurnitureLevelConfigLO';
import { furnitureLimit, furnitureTrack, MATERIALS, MAX_HOUSE_LEVEL, PIECE_LEVELS } from './buildings';

const TRACKS = Object.values(PIECE_LEVELS).flatMap((from) =>
  MATERIALS.map(({ thing, price }, material) => ({ levelType: furnitureTrack(material, from), from, thing, price })),
);

export default rows(
  InstallationFurnitureLevelConfigLO,
  TRACKS.flatMap(({ levelType, from, thing, price }, track) => {
    const levels = Array.from({ length: furnitureLimit(from, MAX_HOUSE_LEVEL) }, (_, index) => index + 1);
    return levels.map((level) => ({
      id: (track + 1) * 100 + level,
      levelType,
      level,
      installLevel: from - 1 + Math.max(1, Math.floor(level / 2)),
      ...(level < levels.length && { costItemList: `${thing}_${price * level}` }),
    }));
  }),
);
