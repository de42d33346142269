import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

/** Lies over a reward cell of 110 and draws the piece itself. */
export const RewardBoxMartialArtsEquipTagItemH = bind(
  CBaseView,
  { qualityK2Img: image('', { x: 0, y: 0, w: 100, h: 100 }), iconImg: image('', { x: 0, y: 0, w: 80, h: 80 }) },
  { w: 110, h: 110 },
);
