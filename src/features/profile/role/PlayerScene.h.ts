import { gearSlots, heroInRoom } from '#features/equip/view/heroAmongGear';
import { CBaseScene } from '#ui/base/CBaseScene';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, image, label, title, view } from '#ui/layout/pieces';
import { PlayerView } from './PlayerView';

/** Everything counts from the middle of the room, whatever the height of the screen. */
export const PlayerSceneH = bind(CBaseScene, {
  stageBox: box(
    { wcenterX: 0, wcenterY: 0 },
    {
      ...heroInRoom(),
      titleImg: image('', { y: 436, w: 224, h: 64 }),
      equipSlots: gearSlots(),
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
