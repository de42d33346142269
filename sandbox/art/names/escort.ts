import { ESCORT_LAND } from '#features/escort/map/escortLand';
import { drawLand } from '../../maps/roads/drawLand';
import { cart } from '../carts';
import { medallion } from '../mainScreen';
import { fill } from '../Picture';
import { Ink } from '../palette';
import { oval } from '../paths';

const QUALITIES = [1, 2, 3, 4, 5, 6];

const stop = () => ({
  width: 24,
  height: 24,
  body: fill(oval(12, 12, 11), Ink.ink) + fill(oval(12, 12, 9), Ink.gold) + fill(oval(12, 12, 4), Ink.paper),
});

export default {
  cart_stop: stop,
  ...Object.fromEntries(QUALITIES.map((quality) => [`img_rcbxfy_biaoche0${quality}`, () => cart(quality)])),
  img_rcbxfy_linshijianzu01: () => medallion('village', '#8a5a2b'),
  [ESCORT_LAND.picture]: () =>
    drawLand(ESCORT_LAND, {
      grass: { far: '#c3cfa4', near: '#9db673', light: '#c8d493', dark: '#6f9058' },
      earth: '#dcc59a',
      river: [
        { x: 760, y: 330 },
        { x: 600, y: 300 },
        { x: 420, y: 240 },
        { x: 230, y: 230 },
        { x: 90, y: 130 },
        { x: -100, y: 130 },
        { x: -250, y: 200 },
        { x: -440, y: 330 },
        { x: -600, y: 300 },
        { x: -780, y: 360 },
      ],
      trees: [
        'home_pine',
        'home_pine_2',
        'home_tree',
        'home_peach',
        'home_maple',
        'home_bamboo',
        'home_bush',
        'home_rock',
      ],
    }),
};
