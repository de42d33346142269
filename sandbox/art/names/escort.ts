import { ESCORT_LAND } from '#features/escort/map/escortLand';
import { drawLand } from '../../maps/roads/drawLand';
import { riverAcross } from '../../maps/roads/riverAcross';
import { cart } from '../carts';
import { medallion } from '../mainScreen';
import { fill, inked, line, type Picture } from '../Picture';
import { Ink, mix } from '../palette';
import { oval } from '../paths';
import { brushWords } from '../words';

const QUALITIES = [1, 2, 3, 4, 5, 6];

/** Over the player's own cart. */
const ownMark = (): Picture => {
  const shape = 'M28 70L14 52A26 26 0 1 1 42 52Z';
  return {
    width: 56,
    height: 72,
    body:
      line(shape, Ink.ink, 5) +
      fill(shape, Ink.cinnabar) +
      line(shape, Ink.gold, 2.5) +
      `<g transform="translate(28 42)">${brushWords('我', 34, '#fff3d6')}</g>`,
  };
};

/** A ring of light on the ground, around its wheels. */
const halo = (): Picture => ({
  width: 184,
  height: 64,
  body:
    '<defs><radialGradient id="h"><stop stop-color="#fff0a8" stop-opacity=".9"/><stop offset=".7" stop-color="#ffd257" stop-opacity=".55"/>' +
    '<stop offset="1" stop-color="#ffb72e" stop-opacity="0"/></radialGradient></defs><ellipse cx="92" cy="32" rx="92" ry="32" fill="url(#h)"/>' +
    line(oval(92, 32, 72, 23), '#fff6cf', 3, 0.9),
});

const goldPlate = (): Picture => ({
  width: 64,
  height: 36,
  slice: [12, 20, 12, 20],
  body: inked('M10 2H54Q62 18 54 34H10Q2 18 10 2Z', '#f2c75c') + line('M13 6H51M13 30H51', '#fff3d6', 1.5, 0.8),
});

/** The ground below a map: lacquer with a rim of gold. */
const foot = (): Picture => ({
  width: 48,
  height: 48,
  slice: [16, 8, 8, 8],
  body:
    fill('M0 0H48V48H0Z', Ink.lacquer) +
    fill('M0 0H48V3H0Z', Ink.ink) +
    fill('M0 3H48V6H0Z', Ink.gold) +
    fill('M0 10H48V11H0Z', Ink.gold, 0.5),
});

/** A strip of paper, on which the player's cart is seen. */
const way = (): Picture => ({
  width: 48,
  height: 48,
  slice: [12, 8, 12, 8],
  body:
    fill('M0 0H48V48H0Z', Ink.deepPaper) +
    fill('M0 0H48V3H0Z', Ink.ink) +
    fill('M0 3H48V6H0Z', Ink.gold) +
    fill('M0 6H48V9H0Z', Ink.ink, 0.12),
});

const head = (): Picture => ({
  width: 48,
  height: 48,
  slice: [8, 8, 16, 8],
  body:
    fill('M0 0H48V48H0Z', mix(Ink.ink, Ink.lacquer, 0.35)) +
    fill('M0 42H48V45H0Z', Ink.gold) +
    fill('M0 45H48V48H0Z', Ink.ink),
});

const stop = () => ({
  width: 24,
  height: 24,
  body: fill(oval(12, 12, 11), Ink.ink) + fill(oval(12, 12, 9), Ink.gold) + fill(oval(12, 12, 4), Ink.paper),
});

export default {
  cart_own: ownMark,
  cart_halo: halo,
  cart_plate: goldPlate,
  map_foot: foot,
  map_head: head,
  map_way: way,
  cart_stop: stop,
  ...Object.fromEntries(QUALITIES.map((quality) => [`img_rcbxfy_biaoche0${quality}`, () => cart(quality)])),
  img_rcbxfy_linshijianzu01: () => medallion('village', '#8a5a2b'),
  [ESCORT_LAND.picture]: () =>
    drawLand(ESCORT_LAND, {
      grass: { far: '#c3cfa4', near: '#9db673', light: '#c8d493', dark: '#6f9058' },
      earth: '#dcc59a',
      river: riverAcross(ESCORT_LAND, 5),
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
