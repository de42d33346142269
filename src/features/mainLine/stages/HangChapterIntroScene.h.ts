import type { ClipTracks } from '#engine/animation/AnimationClip';
import { defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, image, spine, title } from '#ui/layout/pieces';

const fadeIn = (from: number, to: number): ClipTracks => ({
  alpha: [
    [from, 0],
    [to, 1],
  ],
});
const settle = [
  [0.3, 1.5],
  [0.9, 1, 'circOut'],
] as const;
const VERSE = { size: 44, ...ON_PICTURE, alpha: 0 };

defineClip('mainTransEnter', {
  duration: 2.4,
  tracks: {
    bgImgOp: fadeIn(0, 0.4),
    chapterBoxOp: { ...fadeIn(0.3, 0.7), scaleX: settle, scaleY: settle },
    chapterCutTF1: {
      ...fadeIn(0.9, 1.4),
      x: [
        [0.9, -96],
        [1.5, -48, 'circOut'],
      ],
    },
    chapterCutTF2: {
      ...fadeIn(1.5, 2),
      x: [
        [1.5, 96],
        [2.1, 48, 'circOut'],
      ],
    },
  },
});
defineClip('mainTransExit', {
  tracks: {
    '': {
      alpha: [
        [0, 1],
        [0.5, 0],
      ],
    },
  },
});

export const HangChapterIntroSceneH = bind(CBaseScene, {
  bgImgOp: box(
    { x: 0, y: 0, alpha: 0 },
    {
      shadeImg: image('main_mask', { x: 0, y: 0, w: 1400, h: 2000, alpha: 0.7 }),
      bandImg: image('result_band_win', { x: 0, y: 64, w: 960, h: 440, stretch: true }),
    },
  ),
  chapterSpine: spine('', { x: 0, y: 284, scale: 1.1 }),
  chapterBoxOp: box(
    { x: 0, y: 200, alpha: 0 },
    {
      chapterTF: title('', { x: 0, y: 98, size: 40 }),
      chapterNameTF: title('', { x: 0, y: -40, size: 112, color: '#ffe08a', stroke: Look.ink }),
    },
  ),
  chapterCutTF1: title('', { x: -48, y: 16, ...VERSE }),
  chapterCutTF2: title('', { x: 48, y: -64, ...VERSE }),
});
