import { CommonFullView } from '#ui/frames/CommonFullView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, label, view } from '#ui/layout/pieces';
import { SHEET_SIZE } from './cell/cardSheet';
import { MartialArtsKaPaiItem } from './cell/MartialArtsKaPaiItem';
import { TabbedScene } from './TabbedScene';

const ARROW = { y: 0, w: 72, h: 120 };

export const MartialArtsUpgradStarSceneH = bind(TabbedScene, {
  comView: view(() => CommonFullView, { grow: true, fill: true }),
  topBox: box(
    { wcenterX: 0, wtop: 148, w: 720, h: SHEET_SIZE.h },
    {
      kaPaiItem: view(() => MartialArtsKaPaiItem, { x: 0, y: 0 }),
      bondBox: box(
        { x: 136, y: -152, w: 248, h: 56 },
        {
          bondImg: image('badge_缘', { x: -104, y: 0, w: 40, h: 40 }),
          bondTF: label('', { x: -76, y: 0, color: Look.cinnabar, align: 'left' }),
        },
      ),
      preBtn: box({ ...ARROW, x: -312 }, { preImg: image('arrow', { x: 0, y: 0, angle: 180 }) }),
      nextBtn: box({ ...ARROW, x: 312 }, { nextImg: image('arrow', { x: 0, y: 0 }) }),
    },
  ),
});
