import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';

const move = () => spine('', { x: 0, y: -40, scale: 3, visible: false });

export const CreateRoleFigureH = bind(
  CBaseView,
  {
    luoyeSpine: spine('', { x: 0, y: 160, scale: 1.6 }),
    yanwuSpine: spine('', { x: 0, y: -200, scale: 3 }),
    zhaoshi1Spine: move(),
    zhaoshi2Spine: move(),
    zhaoshi3Spine: move(),
    zhaoshi4Spine: move(),
    uiSpine: spine('', { x: 0, y: -280, scale: 3 }),
    weiyiSpine: spine('', { x: 0, y: -240, scale: 2, alpha: 0.5 }),
  },
  { w: 720, h: 900 },
);
