import * as art from '../diceBoard';

export default {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((points) => [`img_crlb_tzh0${points}`, () => art.dieFace(points)])),
  img_floor1: () => art.floor(1, false),
  img_floor2: () => art.floor(2, false),
  img_floor1_1: () => art.floor(1, true),
  img_floor2_1: () => art.floor(2, true),
  dice_bubble: art.bubble,
  dice_tray: art.tray,
  dice_land: art.boardLand,
};
