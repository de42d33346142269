import { HOME_CROPS } from '../../maps/homestead/crops';
import { drawGround, drawSoil } from '../../maps/homestead/drawGround';
import { cauldron, cauldronLid, fireRoom } from '../../maps/homestead/furnace';
import { HOME_BUILDINGS, homeBuilding } from '../../maps/homestead/houses';
import { HOME_SCENERY } from '../../maps/homestead/scenery';
import { HOME_SIGNS } from '../../maps/homestead/signs';

export default {
  home_ground: drawGround,
  home_soil: drawSoil,
  ...HOME_SIGNS,
  ...HOME_SCENERY,
  ...HOME_CROPS,
  home_cauldron: cauldron,
  home_cauldron_lid: cauldronLid,
  home_fire_room: fireRoom,
  ...Object.fromEntries(HOME_BUILDINGS.map((name) => [name, () => homeBuilding(name)])),
};
