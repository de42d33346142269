import type { CartLand } from '#features/escort/map/CartLand';

/** The land of either guild: roads lead from the front, at the river, to the heart. Strongholds follow the table. */
export const WAR_LAND: CartLand = {
  picture: 'guild_war_land',
  w: 720,
  /** It reaches the lower edge of the highest screen, and below the head at the upper one. */
  h: 1800,
  strongholds: {
    1: { x: -226, y: -402 },
    2: { x: 0, y: -342 },
    3: { x: 226, y: -402 },
    4: { x: -226, y: -166 },
    5: { x: 226, y: -166 },
    6: { x: 0, y: -76 },
    7: { x: 0, y: 154 },
  },
  roads: {
    '1_4': [{ x: -250, y: -286 }],
    '2_4': [{ x: -110, y: -266 }],
    '2_5': [{ x: 110, y: -266 }],
    '3_5': [{ x: 250, y: -286 }],
    '4_6': [{ x: -120, y: -136 }],
    '5_6': [{ x: 120, y: -136 }],
    '6_7': [{ x: 24, y: 34 }],
  },
};
