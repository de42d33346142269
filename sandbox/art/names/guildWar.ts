import { WAR_LAND } from '#features/guild/war/map/warLand';
import { drawLand } from '../../maps/roads/drawLand';

export default {
  [WAR_LAND.picture]: () =>
    drawLand(WAR_LAND, {
      grass: { far: '#cfc99a', near: '#b9ad74', light: '#d8cf9c', dark: '#877b4c' },
      earth: '#e6d3ac',
      river: [
        { x: -420, y: -510 },
        { x: -220, y: -545 },
        { x: 0, y: -520 },
        { x: 210, y: -550 },
        { x: 420, y: -520 },
      ],
      trees: ['home_maple', 'home_pine', 'home_pine_2', 'home_rock', 'home_bush'],
    }),
};
