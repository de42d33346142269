import { defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, image, spine, title } from '#ui/layout/pieces';

export const ENTER_CLIP = 'functionon_enter';
export const ICON_Y = 32;

const appear = [
  [0, 0],
  [0.4, 1, 'backOut'],
] as const;
const stay = [
  [0, 0],
  [0.25, 1],
  [1.4, 1],
  [1.6, 0],
] as const;

defineClip(ENTER_CLIP, {
  tracks: {
    shadeImg: { alpha: stay },
    duskImg: { alpha: stay },
    stageBox: { alpha: stay },
    iconImg: { scaleX: appear, scaleY: appear },
  },
  events: [
    [0.1, 'onEnterAnimation'],
    [1.6, 'onFlyTarget'],
  ],
});

const shade = () => image('main_mask', { sidedAlign: -128, w: 720, alpha: 0 });

export const FunctionOnSceneH = bind(CBaseScene, {
  // There are two shades, as the name of a great art would still be visible behind the title through one.
  shadeImg: shade(),
  duskImg: shade(),
  stageBox: box(
    { x: 0, y: ICON_Y, alpha: 0 },
    {
      bgAnim: spine('fx_xingongneng_guang', { x: 0, y: 0, scale: 3 }),
      headTF: title('新功能开启', { x: 0, y: 216, size: 72, color: '#ffe08a', stroke: Look.ink }),
      ribbonImg: image(LookPicture.ribbon, { x: 0, y: -168, w: 400, h: 88, stretch: true }),
      titleImg: image('', { x: 0, y: -168 }),
    },
  ),
  iconImg: image('', { x: 0, y: ICON_Y, w: 176, h: 176, visible: false }),
});
