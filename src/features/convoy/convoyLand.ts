import type { CartLand } from '#features/escort/map/CartLand';

/** The road to the west, on which the guilds' goods travel from the sea to the desert. */
export const CONVOY_LAND: CartLand = {
  picture: 'convoy_land',
  w: 1440,
  h: 2000,
  strongholds: {
    1: { x: 450, y: -580, building: 'inn_2' },
    2: { x: 40, y: -520, building: 'hall_2' },
    3: { x: -440, y: -590, building: 'shrine_2' },
    4: { x: 360, y: -170, building: 'farm_2' },
    5: { x: -230, y: -190, building: 'drill_3' },
    6: { x: 530, y: 190, building: 'tower_2' },
    7: { x: 60, y: 170, building: 'treasury_2' },
    8: { x: -500, y: 210, building: 'mine_1' },
    9: { x: 300, y: 520, building: 'tea_2' },
    10: { x: -240, y: 520, building: 'hall_1' },
  },
  roads: {
    '1_2': [
      { x: 330, y: -650 },
      { x: 190, y: -570 },
    ],
    '2_3': [
      { x: -120, y: -620 },
      { x: -300, y: -570 },
    ],
    '1_4': [
      { x: 580, y: -430 },
      { x: 480, y: -270 },
    ],
    '2_5': [
      { x: 0, y: -380 },
      { x: -150, y: -320 },
    ],
    '3_5': [
      { x: -520, y: -430 },
      { x: -380, y: -280 },
    ],
    '4_5': [
      { x: 220, y: -230 },
      { x: 0, y: -150 },
    ],
    '4_6': [
      { x: 590, y: -90 },
      { x: 570, y: 60 },
    ],
    '4_7': [
      { x: 270, y: -40 },
      { x: 180, y: 110 },
    ],
    '5_8': [
      { x: -400, y: -110 },
      { x: -560, y: 60 },
    ],
    '7_8': [
      { x: -90, y: 110 },
      { x: -310, y: 180 },
    ],
    '6_9': [
      { x: 590, y: 350 },
      { x: 440, y: 480 },
    ],
    '7_10': [
      { x: 20, y: 310 },
      { x: -120, y: 430 },
    ],
    '8_10': [
      { x: -540, y: 380 },
      { x: -400, y: 500 },
    ],
    '9_10': [
      { x: 140, y: 590 },
      { x: -60, y: 560 },
    ],
  },
};
