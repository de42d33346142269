import { CONVOY_LAND } from '#features/convoy/convoyLand';
import { drawLand } from '../../maps/roads/drawLand';

export default {
  [CONVOY_LAND.picture]: () =>
    drawLand(CONVOY_LAND, {
      grass: { far: '#e0d2a8', near: '#d8bd85', light: '#ead7a4', dark: '#a88c58' },
      earth: '#efe0bd',
      river: [
        { x: 780, y: -330 },
        { x: 620, y: -350 },
        { x: 420, y: -330 },
        { x: 240, y: -390 },
        { x: 60, y: -330 },
        { x: -100, y: -420 },
        { x: -280, y: -440 },
        { x: -450, y: -370 },
        { x: -640, y: -430 },
        { x: -780, y: -400 },
      ],
      trees: ['home_pine_2', 'home_maple', 'home_bush', 'home_rock', 'home_rock', 'home_tree'],
    }),
};
