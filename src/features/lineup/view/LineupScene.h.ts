import { STAGE_GOLD } from '#features/martialArts/view/cell/cardSheet';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  image,
  label,
  repeat,
  row,
  stack,
  title,
  view,
} from '#ui/layout/pieces';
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
            fieldBox: backed(
              column(
                { w: 660, gap: 0, pad: [0, 0, 8, 0] },
                {
                  roleBox: box(
                    { w: 640, h: 96 },
                    {
                      // The cards hide all but head and shoulders.
                      roleModel: view(() => RoleSpineAni, { x: -248, y: -168, scale: 1.1 }),
                      roleTF: title('', { x: -144, y: 8, w: 112, size: 32, color: Look.paper, align: 'left' }),
                      fightCaptionTF: label('战力', { x: -24, y: 8, align: 'left', color: Look.deepPaper }),
                      fightTF: label('', {
                        x: 36,
                        y: 8,
                        w: 112,
                        size: TypeSize.large,
                        color: STAGE_GOLD,
                        align: 'left',
                      }),
                      changeBtn: button('换角色', { x: 228, y: 4, w: 144, h: 64 }),
                    },
                  ),
                  board: view(() => LineupBoard),
                },
              ),
              'art_stage_2',
            ),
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
