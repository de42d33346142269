import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { box, image, progress, row, view } from '#ui/layout/pieces';
import { BOTTOM_BAR_HEIGHT } from '../scene/MainPlace';
import { MainBottomBtn } from './MainBottomBtn';
import { MainBottomHangBtn } from './MainBottomHangBtn';

/** The beam reaches this far beyond the safe area, under a phone's home line. */
const OVERHANG = 96;

const entry = (uiid: UiId, caption: string, icon: string) => view(() => MainBottomBtn, {}, { uiid, caption, icon });

export const MainBottomAreaSceneH = bind(CBaseScene, {
  barImg: image('main_bar', {
    wleft: 0,
    wright: 0,
    wbottom: -OVERHANG,
    h: BOTTOM_BAR_HEIGHT + OVERHANG,
    stretch: true,
  }),
  expNode: box(
    { wcenterX: 0, wbottom: BOTTOM_BAR_HEIGHT - 14, w: 720, h: 12 },
    { expImg: progress({ x: 0, y: 0, w: 1440, h: 24, scale: 0.5 }) },
  ),
  entryBox: row(
    { wcenterX: 0, wbottom: 4, gap: 0, align: 'end' },
    {
      cultivateBtn: entry(UiId.CULTIVATE_ENTER, '主角', 'menu_ninja-heroic-stance'),
      martialArtsBtn: entry(UiId.MARTIAL_ARTS_ENTER, '功法', 'menu_secret-book'),
      gameplayBtn: entry(UiId.GAMEPLAY_LIST, '历练', 'menu_mountain-road'),
      homeBtn: view(() => MainBottomHangBtn),
      corpsBtn: entry(UiId.CORPS, '帮派', 'menu_tattered-banner'),
      installationBtn: entry(UiId.INSTALLATION, '门派', 'menu_mountain-gate'),
      slgBtn: entry(UiId.SLG, '江湖', 'menu_treasure-map'),
    },
  ),
});
