import type { Picture } from './Picture';
import { Ink, mix } from './palette';

function bar(color: string): Picture {
  return {
    width: 96,
    height: 8,
    body:
      `<rect width="96" height="8" rx="3" fill="${color}"/>` +
      `<rect x="2" y="1" width="92" height="2.5" rx="1" fill="${mix(color, '#ffffff', 0.45)}"/>`,
  };
}

const ground = (): Picture => ({
  width: 102,
  height: 14,
  body: `<rect x=".5" y=".5" width="101" height="13" rx="6" fill="${Ink.ink}" opacity=".85" stroke="${Ink.paper}" stroke-opacity=".5"/>`,
});

/** Light that fades towards its edge. */
function light(color: string, width: number, height: number): Picture {
  return {
    width,
    height,
    body:
      `<defs><radialGradient id="p"><stop offset=".2" stop-color="${color}"/><stop offset=".6" stop-color="${color}" stop-opacity=".45"/>` +
      `<stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient></defs>` +
      `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${width / 2}" ry="${height / 2}" fill="url(#p)"/>`,
  };
}

/** The head bars of fighters, and the light of what they drop. */
export const OVER_UNITS: Record<string, () => Picture> = {
  battle_bar_ground: ground,
  battle_bar_enemy: () => bar('#d8402f'),
  battle_bar_friend: () => bar('#49a877'),
  battle_bar_lost: () => bar('#f6e3ac'),
  battle_bar_shield: () => bar('#9fd6f0'),
  // White, to be tinted.
  drop_glow: () => light('#ffffff', 56, 176),
  drop_halo: () => light('#fff6d2', 104, 104),
};
