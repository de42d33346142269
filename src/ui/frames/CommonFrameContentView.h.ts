import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { closeButton, image, title, view } from '../layout/pieces';
import { HelperBtn } from './HelperBtn';
import { currencyPanel } from './pieces';

/** The head of a window. The currencies are above it, so that the content stays in place without them. */
export const CommonFrameContentViewH = bind(
  CBaseView,
  {
    titleDiImg: image('img_1ji_btd01', { x: 0, y: 0, w: 440, h: 88, stretch: true, visible: false }),
    titleImg: image('', { x: 0, y: 0 }),
    titleTF: title('', { x: 0, y: 0 }),
    helpBtn: view(() => HelperBtn, { x: 0, y: 0, visible: false }),
    closeBtn: closeButton({ x: 288, y: 0 }),
    currencyBox: currencyPanel({ x: 0, y: 80, w: 640, visible: false }),
  },
  { w: 640, h: 88 },
);
