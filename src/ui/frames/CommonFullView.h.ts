import { bind } from '../layout/bind';
import { LookPicture } from '../layout/look';
import { box, closeButton, column, image, scroll, stack, template, view } from '../layout/pieces';
import { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFullTitle } from './CommonFullTitle';
import { TabFrame } from './TabFrame';

export const TAB_GAP = 4;
/** From the last tab to the edge of the screen. */
export const TAB_MARGIN = 8;

export const CommonFullViewH = bind(
  TabFrame,
  {
    bgImg: image('bg_scene_night', { x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle),
    sheetBox: stack(
      { grow: true, fill: true },
      {
        sheetImg: image(LookPicture.window, { fill: true, stretch: true }),
        bodyBox: column({ fill: true, pad: 40 }, { viewBox: box({ grow: true, fill: true }) }),
      },
    ),
    barBox: box(
      { fill: true, h: 104 },
      {
        closeBtn: closeButton({ x: -312, y: 0 }),
        tabPanel: scroll({ horizontal: true, x: -256, y: 14, w: 608, h: 96, anchorX: 0, gap: TAB_GAP }),
      },
    ),
    tabItem: template(() => CommonFrameTabBtn),
  },
  { w: 720, h: 1280, gap: 0 },
);
