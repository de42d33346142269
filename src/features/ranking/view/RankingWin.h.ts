import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { bind } from '#ui/layout/bind';
import { CLOSE_PLACE, TITLE_PLACE } from '#ui/layout/frame';
import { LookPicture } from '#ui/layout/look';
import { box, closeButton, image, title, view } from '#ui/layout/pieces';
import { RankingView } from './RankingView';

const HEIGHT = 1120;

/** Either a frame with the caller's tabs, or a paper of the same size with the ranking on it. */
export const RankingWinH = bind(
  CBaseWin,
  {
    tabBox: view(() => CommonFramView, { h: HEIGHT }),
    sheetBox: box(
      { w: 640, h: HEIGHT },
      {
        sheetImg: image(LookPicture.window, { wtop: 0, wbottom: 84, wcenterX: 0, w: 640, stretch: true }),
        ribbonImg: image(LookPicture.ribbon, { wtop: -12, wcenterX: 0, w: 440, h: 88, stretch: true }),
        titleTF: title('', TITLE_PLACE),
        rankView: view(() => RankingView, { wtop: 104, wcenterX: 0 }),
        closeBtn: closeButton(CLOSE_PLACE),
      },
    ),
  },
  { frame: 'none', flow: 'stack' },
);
