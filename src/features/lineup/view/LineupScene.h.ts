import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, button, closeButton, column, image, label, repeat, row, stack, view } from '#ui/layout/pieces';
import { LineupBoard } from './LineupBoard';
import { LineupPositionTabView } from './LineupPositionTabView';
import { LineupTabItem } from './LineupTabItem';
import { LineupListView } from './lists/LineupListView';
import { LineupMAListView } from './lists/LineupMAListView';

const LIST = { fill: true, visible: false };

export const LineupSceneH = bind(
  CBaseScene,
  {
    bgImg: image('bg_scene_night', { x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle),
    sheetBox: stack(
      { grow: true, w: 720 },
      {
        sheetImg: image(LookPicture.window, { fill: true, stretch: true }),
        bodyBox: column(
          { fill: true, pad: 40, gap: 4 },
          {
            numberBox: row(
              { gap: 8 },
              { tabView: view(() => LineupPositionTabView), settingBtn: button('调序', { w: 152, h: 72 }) },
            ),
            roleBox: box(
              { w: 640, h: 88 },
              {
                avatar: view(() => PlayerHead, { x: -276, y: 0, scale: 0.75 }),
                roleTF: label('', { x: -220, y: 20, align: 'left' }),
                fightCaptionTF: label('战力', { x: -220, y: -18, align: 'left', color: Look.fadedInk }),
                fightTF: label('', { x: -160, y: -18, size: 28, align: 'left', color: Look.cinnabar }),
                changeBtn: button('换角色', { x: 244, y: 0, w: 152, h: 72 }),
              },
            ),
            board: view(() => LineupBoard),
            tabContentBox: repeat(() => LineupTabItem, { flow: 'row', gap: 8, w: 640, h: 72 }),
            listContentBox: stack(
              { grow: true, fill: true },
              {
                mainList: view(() => LineupMAListView, LIST),
                auxList: view(() => LineupMAListView, LIST),
                petList: view(() => LineupListView, LIST),
                immortalList: view(() => LineupListView, LIST),
                weaponList: view(() => LineupListView, LIST),
              },
            ),
          },
        ),
      },
    ),
    barBox: box(
      { w: 720, h: 104 },
      {
        closeBtn: closeButton({ x: -312, y: 0 }),
        resetBtn: button('重置', { x: -16, y: 4, w: 200 }),
        sureBtn: button('确定', { x: 220, y: 4, w: 240, main: true }),
      },
    ),
  },
  { gap: 0, pad: 0 },
);
