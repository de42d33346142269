import { drawGround } from '../../maps/homestead/drawGround';
import { HOME_BUILDINGS, homeBuilding } from '../../maps/homestead/houses';
import { HOME_SCENERY } from '../../maps/homestead/scenery';
import { medallion } from '../mainScreen';
import { fill, line, type Picture } from '../Picture';
import { Ink } from '../palette';

/** Round, with a tip below. */
const bubble = (): Picture => {
  const shape = 'M52 114L38 92A45 45 0 1 1 66 92Z';
  return { width: 104, height: 120, body: line(shape, Ink.ink, 9) + fill(shape, Ink.paper) + line(shape, Ink.gold, 2) };
};

export default {
  home_bubble: bubble,
  home_mark_build: () => medallion('hammer-nails', '#8a5a2b'),
  home_mark_up: () => medallion('upgrade', Ink.jade),
  home_mark_station: () => medallion('meeple', '#2f5a86'),
  home_mark_speed: () => medallion('fast-forward-button', '#8a5a2b'),
  home_ground: drawGround,
  ...HOME_SCENERY,
  ...Object.fromEntries(HOME_BUILDINGS.map((name) => [name, () => homeBuilding(name)])),
};
