import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, label, title } from '#ui/layout/pieces';

export const LoginBtnWinH = bind(
  CBaseWin,
  { titleTF: title('登录'), hintTF: label('登录后即可进入江湖'), loginBtn: button('登录游戏', { main: true, w: 320 }) },
  { frame: 'dialog', gap: 40 },
);
