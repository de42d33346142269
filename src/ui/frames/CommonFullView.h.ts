import { bind } from '../layout/bind';
import { LookPicture } from '../layout/look';
import { box, closeButton, image, scroll, stack, template, view } from '../layout/pieces';
import { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { CommonFullTitle } from './CommonFullTitle';
import { HEAD_HEIGHT } from './CommonFullTitle.h';
import { TabFrame } from './TabFrame';

export const TAB_GAP = 4;
/** Distance from the last tab to the edge of the screen. */
export const TAB_MARGIN = 8;

const SHEET_RIM = 40;

export const CommonFullViewH = bind(
  TabFrame,
  {
    bgImg: image('bg_scene_night', { x: 0, y: 0 }),
    headRoom: box({ h: HEAD_HEIGHT }),
    sheetBox: stack(
      { grow: true, fill: true },
      {
        sheetImg: image(LookPicture.window, { fill: true, stretch: true }),
        viewBox: box({ wleft: SHEET_RIM, wright: SHEET_RIM, wtop: SHEET_RIM, wbottom: SHEET_RIM }),
      },
    ),
    barBox: box(
      { fill: true, h: 104 },
      {
        closeBtn: closeButton({ x: -312, y: 0 }),
        tabPanel: scroll({ horizontal: true, x: -256, y: 14, w: 608, h: 96, anchorX: 0, gap: TAB_GAP }),
      },
    ),
    // Above the tab's view, whose pictures may reach behind the title.
    titleView: view(() => CommonFullTitle, { wcenterX: 0, wtop: 0 }),
    tabItem: template(() => CommonFrameTabBtn),
  },
  { w: 720, h: 1280, gap: 0 },
);
