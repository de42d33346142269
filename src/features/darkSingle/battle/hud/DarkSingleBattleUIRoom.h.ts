import { caption, disc } from '#battle/view/hud/controls/pieces';
import { RoundBattleUIRoom } from '#battle/view/hud/RoundBattleUIRoom';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { box, button, image, row, title, view } from '#ui/layout/pieces';
import { DarkSingleEnemyInfoView } from './DarkSingleEnemyInfoView';
import { DarkSingleProgressView } from './DarkSingleProgressView';
import { DarkSingleSideInfoView } from './DarkSingleSideInfoView';
import { DarkSingleTitleView } from './DarkSingleTitleView';

/** Over a door of the field, as it is seen when the camera has the hero in the middle. */
const door = (y: number) => box({ x: 230, y, w: 216, h: 240 });

export const DarkSingleBattleUIRoomH = bind(
  CBaseView,
  {
    battleRoom: view(() => RoundBattleUIRoom, { sidedAlign: 0 }),
    progressView: view(() => DarkSingleProgressView, { x: 184, wtop: 16 }),
    enemyInfoView: view(() => DarkSingleEnemyInfoView, { x: 200, wtop: 16, visible: false }, { isMirrored: true }),
    // The middle is for the names of great arts, and the left for the shouts of the hero's side.
    titleView: view(() => DarkSingleTitleView, { x: 0, wtop: 128 }),
    sideInfoView: view(() => DarkSingleSideInfoView, { x: 264, y: 96 }),
    doorBox: box(
      { x: 0, y: 0, visible: false },
      {
        doorHintTF: title('— 选择前路 —', { x: 0, y: 160, size: 48, ...ON_PICTURE }),
        topDoor: door(-64),
        bottomDoor: door(-308),
      },
    ),
    buttonBox: row(
      { wleft: 12, wbottom: 248, w: 152, h: 72, gap: 8, visible: false },
      {
        exitBtn: button('', disc({}), { exitTF: caption('退出') }),
        backpackBtn: button('', disc({}), { backpackImg: image('ui_emblem_swap-bag', { x: 0, y: 0, w: 56, h: 56 }) }),
      },
    ),
  },
  { w: 720, h: 1280, sidedAlign: 0 },
);
