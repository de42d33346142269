import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { box, closeButton, image, scroll, spine, title, view } from '#ui/layout/pieces';
import { BOTTOM_BAR_HEIGHT } from '../scene/MainPlace';
import { GameplayListItem } from './GameplayListItem';

const MAP = { w: 720, h: 2240 };
/** Height of the map above the scene's upper edge, visible on tall screens when it scrolls. */
const ABOVE = 128;

/** Places the buildings left and right in turn, down the trail of the map. */
const building = (uiid: UiId, stop: number) =>
  view(() => GameplayListItem, { x: stop % 2 ? 160 : -160, y: (MAP.h - ABOVE) / 2 - 334 - stop * 176 }, { uiid });

export const GameplayListSceneH = bind(CBaseScene, {
  bgImg: image('main_paper', { sidedAlign: -128, w: 720 }),
  panel: scroll(
    { wleft: 0, wright: 0, wtop: -ABOVE, wbottom: BOTTOM_BAR_HEIGHT - 16 },
    {
      mapBox: box(
        { w: MAP.w, h: MAP.h + ABOVE },
        {
          mapImg: image('main_trail', { x: 0, y: -ABOVE / 2, ...MAP }),
          itemOne: building(UiId.DARK_SINGLE, 0),
          itemTwo: building(UiId.TOWER, 1),
          itemThree: building(UiId.ARENA_ENTER, 2),
          itemFour: building(UiId.ENDLESS, 3),
          itemFive: building(UiId.RUNE_BOSS, 4),
          itemSix: building(UiId.TEAM_DUNGEON, 5),
          itemSeven: building(UiId.CAVERN, 6),
          itemEight: building(UiId.COPIES_BREAK, 7),
          itemNine: building(UiId.EVILVALLEY, 8),
          itemTen: building(UiId.GROUP_ARENA, 9),
        },
      ),
    },
  ),
  uiSpineCloud: spine('yun', { wcenterX: 0, wtop: 120, scale: 1.2, alpha: 0.7 }),
  uiSpineNiao: spine('feiniao', { wcenterX: -200, wtop: 280 }),
  uiSpineHuaBan: spine('huaban', { wcenterX: 0, wtop: 320, scale: 1.4 }),
  uiSpineJuanZhou: spine('juanzhou', { wcenterX: 0, wtop: 72 }),
  titleTF: title('江湖历练', { wcenterX: 0, wtop: 36 }),
  closeBtn: closeButton({ wright: 16, wtop: 24 }),
});
