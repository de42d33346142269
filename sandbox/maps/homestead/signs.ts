import { landscape } from '../../art/landscape';
import { medallion } from '../../art/mainScreen';
import { fill, line, type Picture } from '../../art/Picture';
import { Ink } from '../../art/palette';

/** Round, with a tip below. */
const bubble = (): Picture => {
  const shape = 'M52 114L38 92A45 45 0 1 1 66 92Z';
  return { width: 104, height: 120, body: line(shape, Ink.ink, 9) + fill(shape, Ink.paper) + line(shape, Ink.gold, 2) };
};

/** The ground of a sign that points to the right. */
const pointer = (): Picture => {
  const shape = 'M122 64L94 88A46 46 0 1 1 94 40Z';
  return {
    width: 128,
    height: 128,
    body: line(shape, Ink.ink, 9) + fill(shape, Ink.cinnabar) + line(shape, Ink.gold, 2.5),
  };
};

/** A meadow before hills, on which a house is shown. */
const stage = (): Picture => {
  const size = { width: 560, height: 312 };
  const hills = landscape('home_stage', size.width, size.height).body;
  return {
    ...size,
    body: `${hills}${fill('M0 236Q280 196 560 236V312H0Z', '#9db67a')}${line('M3 3H557V309H3Z', Ink.ink, 6)}${line('M9 9H551V303H9Z', Ink.gold, 2)}`,
  };
};

/** Out of doors and windows at night. */
const lamplight = (): Picture => ({
  width: 360,
  height: 240,
  body:
    '<defs><radialGradient id="l"><stop stop-color="#ffd27a" stop-opacity=".75"/><stop offset=".45" stop-color="#ffb45c" stop-opacity=".35"/>' +
    '<stop offset="1" stop-color="#ffa040" stop-opacity="0"/></radialGradient></defs><ellipse cx="180" cy="120" rx="180" ry="120" fill="url(#l)"/>',
});

/** What hovers over the valley and lies on it, and the parts of its windows. */
export const HOME_SIGNS: Readonly<Record<string, () => Picture>> = {
  home_stage: stage,
  home_light: () => ({ width: 8, height: 8, body: fill('M0 0H8V8H0Z', '#ffffff') }),
  home_lamplight: lamplight,
  home_pointer: pointer,
  home_bubble: bubble,
  /** Through a price that holds no more. */
  home_strike: () => ({ width: 96, height: 8, body: line('M2 6L94 2', Ink.cinnabar, 3) }),
  home_mark_build: () => medallion('hammer-nails', '#8a5a2b'),
  home_mark_up: () => medallion('upgrade', Ink.jade),
  home_mark_station: () => medallion('meeple', '#2f5a86'),
  home_mark_speed: () => medallion('fast-forward-button', '#8a5a2b'),
};
