import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, closeButton, editBox, title } from '#ui/layout/pieces';

export const SuperLoginWinH = bind(
  CBaseWin,
  {
    titleTF: title('超级登录'),
    postTF: editBox('请输入神秘代码', { fill: true, kind: 'multiline' }),
    enterBtn: button('进入', { main: true }),
    closeBtn: closeButton(),
  },
  { gap: 32 },
);
