import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, row, title } from '#ui/layout/pieces';

export const RoleUnlockWinH = bind(CBaseWin, {
  titleTF: title('新形象'),
  stageBox: box(
    { w: 560, h: 440 },
    {
      glowImg: image('ui_guang', { x: 0, y: 0, w: 560, h: 520 }),
      shadowImg: image('shadow', { x: 0, y: -192, w: 280, h: 64 }),
      roleBox: box({ x: 0, y: -192, scale: 1.9 }),
    },
  ),
  nameBox: row({ h: 64 }, { nameTF: title('', { size: 48, color: Look.ink }) }),
  descTF: label('', { w: 560, h: 40, color: Look.fadedInk }),
  sureBtn: button('确定', { main: true }),
});
