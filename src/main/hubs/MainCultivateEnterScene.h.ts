import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { backed, box, spine, title, view } from '#ui/layout/pieces';
import { PlayerFunctionEntrance } from './PlayerFunctionEntrance';

const entrance = (uiid: UiId, icon: string, x: number, y: number) =>
  view(() => PlayerFunctionEntrance, { x, y }, { uiid, icon });

/** All places are measured from the middle of the room, for any height of the screen. */
export const MainCultivateEnterSceneH = bind(CBaseScene, {
  bgImg: backdrop('main_room'),
  chuanghuUiSpine: spine('peiyang', { x: 0, y: 200, scale: 2.4, alpha: 0.25 }),
  guangxianUiSpine: spine('peiyang', { x: 0, y: -40, scale: 2.2, alpha: 0.4 }),
  roleModel: spine('', { x: 0, y: -244, scale: 2.6 }),
  baoshiUiSpine: spine('', { x: -200, y: -352, scale: 0.9 }),
  taohuaUiSpine: spine('taohua', { x: -80, y: 320, scale: 1.4 }),
  nameBox: backed(
    box({ x: 0, y: 536, w: 320, h: 72 }, { nameTF: title('', { w: 272, color: Look.deepPaper }) }),
    'main_tablet',
  ),
  enterNode: box(
    { x: 0, y: 0 },
    {
      equipmentBtn: entrance(UiId.EQUIPMENT, 'menu_rune-sword', -272, 296),
      veinBtn: entrance(UiId.VEIN, 'menu_meditation', -288, 96),
      weaponBtn: entrance(UiId.WEAPON, 'menu_shuriken', -272, -104),
      petBtn: entrance(UiId.PET, 'menu_two-shadows', 272, 296),
      wingBtn: entrance(UiId.WING, 'menu_paw-print', 288, 96),
      superPetBtn: entrance(UiId.SUPER_PET, 'menu_fox-head', 272, -104),
      gemstoneBtn: entrance(UiId.GEMSTONE, 'menu_cut-diamond', -200, -376),
      immortalBtn: entrance(UiId.IMMORTAL, 'menu_lotus', 0, -392),
      mallBtn: entrance(UiId.MALL_ENTER, 'menu_shop', 200, -376),
    },
  ),
});
