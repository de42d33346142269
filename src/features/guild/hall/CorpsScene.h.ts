import { UiId } from '#framework/UiId';
import { BOTTOM_BAR_HEIGHT } from '#main/scene/MainPlace';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, image, medalButton, row, scroll, spine, title, view } from '#ui/layout/pieces';
import { CorpsTabBtnComponent } from './CorpsTabBtnComponent';

const MAP = { w: 1640, h: 960 };

/** `x` and `y` are where its door stands, from the lower left of the map. */
const building = (uiid: UiId, picture: string, x: number, y: number, page?: UiId) =>
  view(() => CorpsTabBtnComponent, { x: x - MAP.w / 2, y: y + 144 - MAP.h / 2 }, { uiid, picture, page });
const mist = (play: string, x: number, wbottom: number) =>
  spine('xinbangpai', { play, loop: true, wcenterX: x, wbottom: BOTTOM_BAR_HEIGHT + wbottom });
const tree = (picture: string, x: number) => image(picture, { wleft: x, wbottom: 0 });

export const CorpsSceneH = bind(CBaseScene, {
  farImg: image('bg_guild_lake', { wleft: -16, wtop: -690, w: 900, h: 2050 }),
  upSpine: mist('up', 40, 1080),
  downOneSpine: mist('down1', -160, 900),
  nearBox: box(
    { wleft: 0, wbottom: BOTTOM_BAR_HEIGHT + 616, w: MAP.w, h: 320 },
    {
      treeOne: tree('home_pine', -40),
      treeTwo: tree('home_bamboo', 200),
      treeThree: tree('home_maple', 460),
      treeFour: tree('home_pine_2', 780),
      treeFive: tree('home_peach', 960),
    },
  ),
  downTwoSpine: mist('down2', 120, 800),
  panel: scroll(
    { horizontal: true, wleft: 0, wright: 0, wbottom: BOTTOM_BAR_HEIGHT - 16, h: MAP.h },
    {
      mapBox: box(MAP, {
        groundImg: image('guild_ground', { wleft: 0, wbottom: 0, w: MAP.w, h: 760 }),
        treasureBtn: building(UiId.CORPS_TREASURE, 'home_treasury_3', 210, 500),
        hallBtn: building(UiId.CORPS_HALL, 'home_hall_3', 620, 500),
        expeditionBtn: building(UiId.CORPS_EXPEDITION, 'home_tower_3', 1060, 500),
        treasureBoxBtn: building(UiId.TREASURE_BOX, 'home_forge_3', 1430, 500),
        mallBtn: building(UiId.MALL_ENTER, 'home_inn_3', 190, 130, UiId.MALL_CORPS),
        bossBtn: building(UiId.CORPS_BOSS, 'home_shrine_3', 560, 130),
        trialBtn: building(UiId.CORPS_TRIAL, 'home_drill_3', 930, 130),
        secretBtn: building(UiId.CORPS_SECRET, 'home_mine_3', 1300, 130),
      }),
    },
  ),
  leafSpine: spine('xinbangpai_yezi', { wcenterX: 0, wtop: 400 }),
  leaderBox: backed(
    row(
      { live: true, wcenterX: 0, wtop: 40, w: 336, h: 72, gap: 16 },
      {
        badgeImg: image('badge_主', { w: 48, h: 48 }),
        leaderTF: title('', { ...ON_PICTURE, size: TypeSize.large }),
      },
    ),
    'ui_plate',
  ),
  rankBtn: medalButton('排行', { emblem: 'podium-winner', wright: 24, wtop: 32 }),
});
