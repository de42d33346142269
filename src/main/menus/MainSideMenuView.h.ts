import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { animated, backed, box, column, grid, image } from '#ui/layout/pieces';
import { DRAWER_GRID, DRAWER_WIDTH } from '../buttons/pieces';
import { foldButton } from './pieces';

/** Distance from a caption to the next button's red point. The same is left between fold button and column. */
export const COLUMN_GAP = 16;

for (const [side, outside] of [
  ['left', -DRAWER_WIDTH],
  ['right', DRAWER_WIDTH],
] as const) {
  defineClip(`show_${side}`, {
    tracks: {
      '': {
        visible: [[0, true]],
        alpha: [
          [0, 0],
          [0.15, 1],
        ],
        x: [
          [0, outside],
          [0.25, 0, 'quadOut'],
        ],
      },
    },
  });
  defineClip(`hide_${side}`, {
    tracks: {
      '': {
        visible: [
          [0, true],
          [0.15, false],
        ],
        alpha: [
          [0, 1],
          [0.15, 0],
        ],
        x: [
          [0, 0],
          [0.15, outside],
        ],
      },
    },
  });
}

/** The view moves this to its edge of the screen. */
export const MainSideMenuViewH = bind(
  CBaseView,
  {
    btnOutRoot: column({ w: 88, gap: COLUMN_GAP, pad: [COLUMN_GAP, 0, 0, 0], anchorY: 1, wtop: 96 }),
    pickBtn: foldButton('礼遇', 'main_fold_right', { y: 0 }),
    inRoot: box({ sidedAlign: 0, visible: false }),
    maskImg: image('main_mask', { wleft: 0, wright: 0, wtop: -128, wbottom: 0, w: 720, alpha: 0.6, visible: false }),
    // The drawer lies below the line of news, which stays readable.
    drawerBox: box(
      { w: DRAWER_WIDTH, h: 0, wtop: 336 },
      {
        panel: animated(
          backed(
            column(
              { x: 0, y: 0, w: DRAWER_WIDTH, anchorY: 1, pad: 24, live: true, visible: false },
              { btnInRoot: grid({ ...DRAWER_GRID, justify: 'start' }) },
            ),
            LookPicture.tips,
          ),
          'show_right',
          'hide_right',
          'show_left',
          'hide_left',
        ),
      },
    ),
  },
  { w: 720, h: 1280 },
);
