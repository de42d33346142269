import { defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, image, label, title } from '#ui/layout/pieces';

export const BACKGROUND_FADE_MS = 250;

const fade = (from: number, to: number) => ({
  tracks: { '': { alpha: [[0, from] as const, [BACKGROUND_FADE_MS / 1000, to] as const] } },
});
defineClip('hideBackground', fade(1, 0));
defineClip('showBackground', fade(0, 1));

/** Who talks stands in front of the box, who listens behind it. */
const FIGURE = { y: 130, w: 381, h: 442 } as const;

export const PlotSceneH = bind(CBaseScene, {
  shadeImg: image(LookPicture.plate, { stretch: true, x: 0, y: 0, w: 1000, h: 2000 }),
  bgImg: animated(backdrop(), 'hideBackground', 'showBackground'),
  dialogBox: box(
    { x: 0, y: -170, w: 704, h: 232, visible: false },
    {
      listenerImg: image('', FIGURE),
      dialogImg: image(LookPicture.window, { stretch: true, x: 0, y: 0, w: 704, h: 232 }),
      roleImg: image('', FIGURE),
      nameBox: box(
        { x: 0, y: 120, w: 264, h: 64 },
        {
          nameImg: image(LookPicture.ribbon, { stretch: true, x: 0, y: 0, w: 264, h: 64 }),
          nameTF: title('', { x: 0, y: 0, size: TypeSize.large }),
        },
      ),
      dialogTF: label('', { x: -160, y: 0, w: 464, wrap: true, align: 'left', size: TypeSize.large }),
      nextTF: label('轻触继续 ▼', { x: 0, y: -144, size: TypeSize.small, ...ON_PICTURE }),
    },
  ),
  bubbleBox: box(
    { x: 0, y: 0, w: 440, h: 136, visible: false },
    {
      bubbleImg: image(LookPicture.card, { stretch: true, x: 0, y: 0, w: 440, h: 136 }),
      bubbleTF: label('', { x: -192, y: 0, w: 384, wrap: true, align: 'left', size: TypeSize.large }),
    },
  ),
  pointerBox: box(
    { x: 0, y: 0, w: 0, h: 0, visible: false },
    { pointerImg: image('img_plot_pointer', { x: 0, y: -76, w: 40, h: 32 }) },
  ),
});
