import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardStrip } from '#model/cell/RewardStrip';
import { defineClip } from '#ui/animation/clips';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE } from '#ui/layout/look';
import {
  animated,
  backed,
  box,
  button,
  column,
  image,
  label,
  redDot,
  repeat,
  row,
  scroll,
  view,
} from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';
import { RichManCookMenuItem } from './RichManCookMenuItem';
import { RichManCookRawItem } from './RichManCookRawItem';

const STEAM = 'kitchenSteam';

defineClip(STEAM, {
  duration: 2.4,
  wrapMode: 'loop',
  tracks: {
    '': {
      alpha: [
        [0, 0],
        [0.8, 0.9, 'sineOut'],
        [2.4, 0, 'sineIn'],
      ],
      '+y': [
        [0, -24],
        [2.4, 40],
      ],
    },
  },
});

export const RichManCookViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    stoveBox: box(
      { w: 640, h: 416 },
      {
        stoveImg: image('kitchen_stove', { x: 0, y: 0, w: 640, h: 416 }),
        dishImg: image('', { x: 0, y: 8, w: 136, h: 136 }),
        steamImg: animated(image('kitchen_steam', { x: 0, y: 56, w: 200, h: 160 }), STEAM),
        rawBox: repeat(() => RichManCookRawItem, { flow: 'row', x: 0, y: 140, w: 624, h: 120, gap: 4 }),
        cookItem: row(
          { x: 0, y: -96, w: 320, gap: 12, live: true },
          { dishTF: label('', ON_PICTURE), proTF: label('', ON_PICTURE) },
        ),
      },
    ),
    cookBox: backed(
      row(
        { fill: true, h: 144, gap: 16, pad: [0, 24, 0, 24] },
        {
          preBox: column(
            { grow: true, align: 'start', gap: 4 },
            {
              limitTF: label('', { fill: true, align: 'left', color: Look.fadedInk }),
              preRewBox: view(() => RewardStrip, { fill: true }),
            },
          ),
          cookBtn: button('烹饪', { w: 168, main: true }, { cookRedImg: redDot() }),
        },
      ),
      LookPicture.card,
    ),
    menuPanel: scroll(
      { horizontal: true, fill: true, h: 152 },
      { menuBox: repeat(() => RichManCookMenuItem, { flow: 'row', gap: 8, pad: 4 }) },
    ),
  },
  { w: 640, h: 1000, gap: 8, justify: 'start' },
);
