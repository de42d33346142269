import { drawGround } from '../../maps/homestead/drawGround';
import { HOME_BUILDINGS, homeBuilding } from '../../maps/homestead/houses';
import { HOME_SCENERY } from '../../maps/homestead/scenery';

export default {
  home_ground: drawGround,
  ...HOME_SCENERY,
  ...Object.fromEntries(HOME_BUILDINGS.map((name) => [name, () => homeBuilding(name)])),
};
