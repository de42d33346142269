import { CONVOY_LAND } from '#features/convoy/convoyLand';
import { drawLand } from '../../maps/roads/drawLand';
import { riverAcross } from '../../maps/roads/riverAcross';
import { caravanCamp } from '../caravanCamp';

export default {
  convoy_camp: caravanCamp,
  [CONVOY_LAND.picture]: () =>
    drawLand(CONVOY_LAND, {
      grass: { far: '#e0d2a8', near: '#d8bd85', light: '#ead7a4', dark: '#a88c58' },
      earth: '#efe0bd',
      river: riverAcross(CONVOY_LAND, 4),
      trees: ['home_pine_2', 'home_maple', 'home_bush', 'home_rock', 'home_rock', 'home_tree'],
    }),
};
