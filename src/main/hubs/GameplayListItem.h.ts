import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, richText, spine, title } from '#ui/layout/pieces';
import { lockLabel } from './lockedLook';

const SMALL_PRINT = { w: 208, align: 'center', color: Look.paper, size: TypeSize.small } as const;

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
        standingBox: backed(
          box({ x: 0, y: -128, w: 208, h: 36 }, { standingTF: richText('', { x: 0, y: 0, ...SMALL_PRINT }) }),
          LookPicture.plate,
        ),
        lockTF: lockLabel({ x: 0, y: -126 }),
        autoImg: image('seal_战斗中', { x: 96, y: 56, w: 80, h: 80, visible: false }),
      },
    ),
  },
  { w: 256, h: 232 },
);
