import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { backed, box, image, spine, title } from '#ui/layout/pieces';
import { lockLabel } from './lockedLook';

export const GameplayListItemH = bind(
  CBaseView,
  {
    box: box(
      { x: 0, y: 0 },
      {
        // The picture shows the skeleton at rest, and stands on the same ground.
        iconImg: image('', { x: 0, y: 32, w: 288, h: 256 }),
        uiSpine: spine('', { x: 0, y: -56 }),
        nameBox: backed(
          box({ x: 0, y: -84, w: 184, h: 52 }, { descTF: title('', { w: 152, size: 32 }), redPoint: redPoint() }),
          'main_tablet',
        ),
        lockTF: lockLabel({ x: 0, y: -126 }),
        autoImg: image('seal_战斗中', { x: 96, y: 56, w: 80, h: 80, visible: false }),
      },
    ),
  },
  { w: 256, h: 232 },
);
