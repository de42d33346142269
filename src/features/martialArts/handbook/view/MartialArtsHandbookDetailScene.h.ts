// Offered to servers, data and hosts: nothing in the game calls it.

import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, button, column, image, row, tabs, view } from '#ui/layout/pieces';
import { SHEET_SIZE, stepButtons } from '../../view/cell/cardSheet';
import { MartialArtsKaPaiItem } from '../../view/cell/MartialArtsKaPaiItem';
import { MartialArtsHandbookLevelView } from './MartialArtsHandbookLevelView';

const SIDE = { w: 160, h: 72 };

export const MartialArtsHandbookDetailSceneH = bind(CBaseScene, {
  bgImg: image('bg_scene_night', { x: 0, y: 0 }),
  sheetBox: backed(
    column(
      { wcenterX: 0, wcenterY: 0, w: 720, pad: 40, gap: 16 },
      {
        topBox: box(
          { w: 640, h: SHEET_SIZE.h },
          {
            item: view(() => MartialArtsKaPaiItem, { x: 0, y: 0 }),
            ...stepButtons(),
          },
        ),
        sideBox: row(
          { gap: 24 },
          { mutualismBox: button('羁绊', SIDE), yishiBtn: button('轶事', SIDE), dianpinBtn: button('点评', SIDE) },
        ),
        starTabs: tabs([], { w: 560, fill: false }),
        levelView: view(() => MartialArtsHandbookLevelView),
        closeBtn: button('返回'),
      },
    ),
    LookPicture.window,
  ),
});
