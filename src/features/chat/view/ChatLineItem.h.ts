import { PlayerHead } from '#model/player/view/PlayerHead';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { animated, box, image, label, richText, view } from '#ui/layout/pieces';

export const LINE_WIDTH = 560;
export const TEXT_WIDTH = 360;
const SYSTEM_TEXT_WIDTH = 432;
export const FACE_SIZE = 96;

defineClip('flickerAnimation', {
  tracks: {
    '': {
      alpha: [
        [0, 1],
        [0.2, 0.3],
        [0.4, 1],
        [0.6, 0.3],
        [0.8, 1],
      ],
    },
  },
});

/** A player's line is laid out as another's, on the left; the player's own is its mirror image. */
export const ChatLineItemH = bind(
  CBaseView,
  {
    playerBox: animated(
      box(
        { x: 0, y: 0 },
        {
          headBox: box(
            { y: -52, w: 104, h: 104 },
            {
              avatar: view(() => PlayerHead, { scale: 0.85 }),
              levelImg: image('main_tablet', { y: -40, w: 104, h: 44, scale: 0.7, stretch: true }),
              levelTF: label('', { y: -40, w: 60, size: TypeSize.small, color: Look.paper }),
            },
          ),
          boundaryImg: image('', { y: -18, w: 136, h: 38 }),
          nameHTML: richText('', { y: -18, size: TypeSize.small }),
          bubbleImg: image('', { w: 96, h: 64, stretch: true }),
          contentHTML: richText('', { color: '#222B41' }),
          faceImg: image('', { w: FACE_SIZE, h: FACE_SIZE }),
          otherContentBox: box({}),
        },
      ),
      'flickerAnimation',
    ),
    systemBox: box(
      { x: 0, y: 0 },
      {
        systemImg: image(LookPicture.tips, { w: LINE_WIDTH, h: 64, stretch: true }),
        systemTF: label('【江湖】', { x: -224, size: TypeSize.small, color: Look.gold }),
        systemHTML: richText('', {
          x: -176,
          anchorX: 0,
          w: SYSTEM_TEXT_WIDTH,
          size: TypeSize.small,
          color: Look.paper,
        }),
      },
    ),
  },
  { w: LINE_WIDTH, h: 112 },
);
