import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { box, button, editBox, row, title, view } from '#ui/layout/pieces';
import { CreateRoleFigure } from './CreateRoleFigure';
import { CreateRoleWinItem } from './CreateRoleWinItem';

export const CreateRoleWinH = bind(
  CBaseWin,
  {
    titleTF: title('踏入江湖'),
    figureBox: box({ w: 560, h: 560 }, { figureView: view(() => CreateRoleFigure, { x: 0, y: 40, scale: 0.76 }) }),
    itemBox: row({ gap: 24 }, { item1: view(() => CreateRoleWinItem), item2: view(() => CreateRoleWinItem) }),
    nameBox: row(
      { gap: 16 },
      { input: editBox('请输入名称', { w: 360, maxLength: 7 }), randomNameBtn: button('换一个', { w: 144 }) },
    ),
    enterBtn: button('进入游戏', { main: true, w: 320 }),
  },
  { gap: 16 },
);
