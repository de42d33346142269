import { rows } from '#tables/core/TableWriter';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { bossId, LEVELS } from './dungeon';

export default rows(
  PetDungeonLvConfigLO,
  LEVELS.map(({ id, name, mapId }) => ({
    id,
    name,
    monsterId: bossId(id),
    params: `level_${id}`,
    mapId,
    effectURL: `fx_tianqi_${mapId}`,
  })),
);
