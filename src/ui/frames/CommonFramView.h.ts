import { bind } from '../layout/bind';
import { HEAD_PLACE } from '../layout/frame';
import { LookPicture } from '../layout/look';
import { box, column, image, scroll, stack, template, view } from '../layout/pieces';
import { CommonFrameContentView } from './CommonFrameContentView';
import { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { TabFrame } from './TabFrame';

/** The tabs hang below the paper, where the thumb reaches them. */
export const CommonFramViewH = bind(
  TabFrame,
  {
    sheetBox: stack(
      { grow: true, fill: true },
      {
        sheetImg: image(LookPicture.window, { fill: true, stretch: true }),
        bodyBox: column({ fill: true, pad: [104, 40, 40, 40] }, { viewBox: box({ grow: true, fill: true }) }),
      },
    ),
    tabPanel: scroll({ horizontal: true, fill: false, gap: 4, w: 640, h: 96 }),
    contentView: view(() => CommonFrameContentView, HEAD_PLACE),
    tabItem: template(() => CommonFrameTabBtn),
  },
  { w: 640, h: 960, gap: -12 },
);
