import { EquipSlotItem } from '#features/equip/view/cells/EquipSlotItem';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseScene } from '#ui/base/CBaseScene';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, image, label, title, view } from '#ui/layout/pieces';
import { PlayerView } from './PlayerView';

const slot = (x: number, y: number) => view(() => EquipSlotItem, { x, y });

/** Everything counts from the middle of the room, whatever the height of the screen. */
export const PlayerSceneH = bind(CBaseScene, {
  bgImg: image('main_room', { wcenterX: 0, wcenterY: 0, ...BACKDROP }),
  stageBox: box(
    { wcenterX: 0, wcenterY: 0 },
    {
      shadowImg: image('shadow', { y: -76, w: 300, h: 64 }),
      roleModel: view(() => RoleSpineAni, { y: -76, scale: 2.2 }),
      titleImg: image('', { y: 436, w: 224, h: 64 }),
      equipSlots: box(
        { y: 0 },
        {
          slot1: slot(-280, 400),
          slot2: slot(280, 400),
          slot3: slot(-280, 264),
          slot4: slot(280, 264),
          slot5: slot(-280, 128),
          slot6: slot(280, 128),
          slot7: slot(-280, -8),
          slot8: slot(280, -8),
        },
      ),
      fightImg: image('main_tablet', { y: -116, w: 320, h: 64, stretch: true }),
      fightNameTF: title('战', { x: -104, y: -116, color: '#f08a5d' }),
      fightTF: label('', { x: 24, y: -116, w: 192, size: TypeSize.title, color: '#f6d98a' }),
      playerView: view(() => PlayerView, { y: -340 }),
    },
  ),
  nameBox: backed(
    box({ wcenterX: 0, wtop: 56, w: 360, h: 72 }, { nameTF: title('', { w: 304, color: Look.deepPaper }) }),
    'main_tablet',
  ),
  barBox: box(
    { wcenterX: 0, wbottom: 16, w: 720, h: 96 },
    {
      closeBtn: closeButton({ x: -304, y: 0 }),
      infoBtn: button('名帖', { x: -88, y: 0 }),
      dressBtn: button('装扮', { x: 152, y: 0, main: true }, { dressRed: redPoint() }),
    },
  ),
});
