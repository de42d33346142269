import type { CartLand } from './CartLand';

/** Between the capital in the south and the passes of the north. Its edges lie under the scene's buttons. */
export const ESCORT_LAND: CartLand = {
  picture: 'escort_land',
  w: 1440,
  h: 2000,
  strongholds: {
    1: { x: 400, y: -500, building: 'hall_3' },
    2: { x: -60, y: -600, building: 'farm_3' },
    3: { x: -470, y: -420, building: 'inn_3' },
    4: { x: -480, y: 20, building: 'forge_3' },
    5: { x: 10, y: -160, building: 'tower_3' },
    6: { x: 500, y: -40, building: 'shrine_3' },
    7: { x: -250, y: 480, building: 'drill_2' },
    8: { x: 330, y: 430, building: 'mine_2' },
  },
  roads: {
    '1_2': [
      { x: 270, y: -600 },
      { x: 110, y: -640 },
    ],
    '2_3': [
      { x: -200, y: -530 },
      { x: -330, y: -520 },
    ],
    '3_4': [
      { x: -560, y: -290 },
      { x: -430, y: -130 },
    ],
    '1_5': [
      { x: 300, y: -390 },
      { x: 170, y: -320 },
      { x: 130, y: -210 },
    ],
    '2_5': [
      { x: -130, y: -460 },
      { x: -40, y: -300 },
    ],
    '4_5': [
      { x: -330, y: -60 },
      { x: -170, y: -40 },
    ],
    '5_6': [
      { x: 160, y: -120 },
      { x: 290, y: 10 },
      { x: 400, y: -10 },
    ],
    '1_6': [
      { x: 560, y: -380 },
      { x: 590, y: -200 },
    ],
    '4_7': [
      { x: -540, y: 170 },
      { x: -420, y: 330 },
    ],
    '5_7': [
      { x: -80, y: 40 },
      { x: -10, y: 190 },
      { x: -170, y: 330 },
    ],
    '6_8': [
      { x: 560, y: 120 },
      { x: 430, y: 270 },
    ],
    '7_8': [
      { x: -110, y: 560 },
      { x: 60, y: 460 },
      { x: 200, y: 520 },
    ],
  },
};
