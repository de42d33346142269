import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { backed, box, image, spine, title } from '#ui/layout/pieces';
import { lockLabel } from './lockedLook';

export const PlayerFunctionEntranceH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 24, w: 104, h: 104 }),
    uiSpine: spine('', { x: 0, y: 24 }),
    nameNode: backed(box({ x: 0, y: -36, w: 112, h: 44 }, { titleTF: title('', { w: 96, size: 28 }) }), 'main_tablet'),
    lockTF: lockLabel({ x: 0, y: -72 }),
    redPont: redPoint('', { wtop: 0, wright: 8 }),
  },
  { w: 128, h: 152 },
);
