import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { InkSpinner } from '#ui/loading/InkSpinner';
import { gameName, licence } from '../../view/loginPieces';

export const SplashViewH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0 }),
    gameNameTF: gameName({ x: 0, y: 360 }),
    paperImg: image('', { w: 760, h: 408, x: 0, y: -652, alpha: 0.9, stretch: true }),
    waitSpinner: view(() => InkSpinner, { x: 0, y: -392, scale: 0.75 }),
    titleTxt: label('', { w: 640, size: 24, color: Look.ink, stroke: Look.paper, x: 0, y: -496 }),
    copsHtml: licence({ x: 0, y: -576 }),
  },
  { w: 720, h: 1280 },
);
