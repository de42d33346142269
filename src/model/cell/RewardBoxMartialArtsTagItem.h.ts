import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, row } from '#ui/layout/pieces';

/** The layout fits a reward cell of 110. */
export const RewardBoxMartialArtsTagItemH = bind(
  CBaseView,
  {
    typeImg: image('', { x: -36, y: 36, w: 32, h: 32 }),
    suiImg: image('img_ck_spicon', { x: 38, y: 38, scale: 0.4 }),
    starBox: row({ live: true, x: 0, y: -40, w: 110, h: 24, gap: -4, scale: 0.46 }, {}),
  },
  { w: 110, h: 110 },
);
