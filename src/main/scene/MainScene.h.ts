import { CurrencyItemComp } from '#model/wallet/CurrencyItemComp';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { box, image, row, view } from '#ui/layout/pieces';
import { circleButton } from '../menus/circleButton';
import { MainMoreMenuView } from '../menus/MainMoreMenuView';
import { MainSideMenuView } from '../menus/MainSideMenuView';
import { UiSettingType } from '../opening/UiSettingType';
import { MissionEntryBtn } from '../tasks/mission/view/MissionEntryBtn';
import { MainTaskBarView } from '../tasks/trunk/MainTaskBarView';
import { MainLeftSwiper } from '../widgets/MainLeftSwiper';
import { MainPlace } from './MainPlace';
import { RoleInfoNode } from './RoleInfoNode';

/** The shades at the edges reach this far beyond the safe area, under a notch. */
const OVERHANG = 128;

export const MainSceneH = bind(CBaseScene, {
  topWashImg: image('main_wash_top', { wleft: 0, wright: 0, wtop: -OVERHANG, h: 168 + OVERHANG }),
  bottomWashImg: image('main_wash_bottom', { wleft: 0, wright: 0, wbottom: 0, h: 480 }),
  playerView: view(() => RoleInfoNode, { wleft: 8, wtop: 8 }),
  walletBox: row(
    { gap: 8, wright: 16, wtop: 24 },
    { copperBox: view(() => CurrencyItemComp), goldBox: view(() => CurrencyItemComp) },
  ),
  leftSwiper: view(() => MainLeftSwiper, { wleft: 8, wtop: 132 }, { uiType: UiSettingType.SWIPER_LEFT }),
  // Views of the idle battle and of tasks stand here at their `MainPlace`, so that menus open over them.
  taskBarView: view(() => MainTaskBarView, MainPlace.taskBar),
  targetSystemView: view(() => MissionEntryBtn, MainPlace.missionEntry),
  lotteryBtn: circleButton('LOTTERY', { wright: 104, wbottom: 224 }),
  widgetBox: box({ sidedAlign: 0 }),
  leftMenuView: view(
    () => MainSideMenuView,
    { sidedAlign: 0 },
    { uiTypeOut: UiSettingType.LEFT_OUT, uiTypeIn: UiSettingType.LEFT_IN, isDrawer: true },
  ),
  rightMenuView: view(() => MainSideMenuView, { sidedAlign: 0 }, { isDrawer: true }),
  moreMenuView: view(() => MainMoreMenuView, { sidedAlign: 0 }),
  idleFlightBox: box({ x: 0, y: 0 }),
});
