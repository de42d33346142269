import { drawGround } from '../../maps/homestead/drawGround';
import { HOME_BUILDINGS, homeBuilding } from '../../maps/homestead/houses';
import { HOME_SCENERY } from '../../maps/homestead/scenery';
import { HOME_SIGNS } from '../../maps/homestead/signs';

export default {
  home_ground: drawGround,
  ...HOME_SIGNS,
  ...HOME_SCENERY,
  ...Object.fromEntries(HOME_BUILDINGS.map((name) => [name, () => homeBuilding(name)])),
};
