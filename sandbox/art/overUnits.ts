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

/** White, to be tinted: a pool of light with a beam above it. */
const dropGlow = (): Picture => ({
  width: 96,
  height: 144,
  body:
    '<defs><radialGradient id="p"><stop stop-color="#fff"/><stop offset=".5" stop-color="#fff" stop-opacity=".6"/>' +
    '<stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>' +
    '<ellipse cx="48" cy="78" rx="20" ry="66" fill="url(#p)" opacity=".8"/><circle cx="48" cy="100" r="44" fill="url(#p)"/>',
});

/** The head bars of fighters, and the light of what they drop. */
export const OVER_UNITS: Record<string, () => Picture> = {
  battle_bar_ground: ground,
  battle_bar_enemy: () => bar('#d8402f'),
  battle_bar_friend: () => bar('#49a877'),
  battle_bar_lost: () => bar('#f6e3ac'),
  battle_bar_shield: () => bar('#9fd6f0'),
  drop_glow: dropGlow,
};
