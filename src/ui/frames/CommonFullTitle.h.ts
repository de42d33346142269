import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { image, row, title, view } from '../layout/pieces';
import { HelperBtn } from './HelperBtn';
import { currencyPanel } from './pieces';

export const HEAD_HEIGHT = 96;

/** Covers the screen above a head up to its edge, where the backdrop would be visible beside a notch. */
export const lacquerAbove = () => image('ui_lacquer', { x: 0, y: 40, w: 880, h: 160, anchorY: 0, stretch: true });

export const CommonFullTitleH = bind(
  CBaseView,
  {
    lacquerImg: lacquerAbove(),
    // Reaches down to the scene's sheet, so that no backdrop is visible between them.
    titleDiImg: image('ui_ribbon', { x: 0, y: -2, w: 880, h: 120, stretch: true }),
    titleBox: row(
      { x: -336, y: 0, h: 72, anchorX: 0, gap: 8, live: true },
      { titleImg: image(), titleTF: title(), helpBtn: view(() => HelperBtn, { visible: false }) },
    ),
    currencyBox: currencyPanel({ wright: 28, wtop: 24, w: 400, justify: 'end', visible: false }),
  },
  { w: 720, h: HEAD_HEIGHT },
);
