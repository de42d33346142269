import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, image, label, spine, title } from '#ui/layout/pieces';

const spring = [
  [0, 0.4],
  [0.3, 1, 'backOut'],
] as const;
const WORDS = { size: TypeSize.small, ...ON_PICTURE };

defineClip('HangBossBtnEnter', {
  tracks: {
    '': {
      alpha: [
        [0, 0],
        [0.2, 1],
      ],
      scaleX: spring,
      scaleY: spring,
    },
  },
});
defineClip('HangBossBtnFight', {
  tracks: {
    '': {
      angle: [
        [0, -14],
        [0.3, 14, 'backOut'],
      ],
    },
  },
});

export const HangBossBtnH = bind(
  CBaseView,
  {
    uiAnim: spine('', { x: 0, y: 0, scale: 1 }),
    chpaterBox: animated(
      box(
        { x: 0, y: 0 },
        {
          plateImg: image('mainline_boss_plate', { x: 0, y: 0, w: 280, h: 104 }),
          challengeTF: title('挑战首领', { x: 0, y: 14, size: 42, color: '#ffe9a8', stroke: Look.ink }),
          chapterNameTF: label('', { x: 4, y: -22, align: 'right', ...WORDS }),
          lvNameTF: label('', { x: 12, y: -22, align: 'left', ...WORDS }),
        },
      ),
      'HangBossBtnEnter',
    ),
    guanBox: box(
      { x: 0, y: 0 },
      {
        tabletImg: image('main_tablet', { x: 0, y: 0, w: 280, h: 88, stretch: true }),
        guanAmim: animated(image('', { x: -84, y: 0, w: 64, h: 64 }), 'HangBossBtnFight'),
        fightingTF: title('激战中', { x: 32, y: 14, size: 32, color: '#ffe9a8' }),
        watchTF: label('点击观战', { x: 32, y: -20, ...WORDS }),
      },
    ),
  },
  { w: 280, h: 112 },
);
