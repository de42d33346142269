import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { closeButton, list, row, title } from '#ui/layout/pieces';
import { ServerAreaTabItem } from './ServerAreaTabItem';
import { ServerListItem } from './ServerListItem';

export const ServerListWinH = bind(
  CBaseWin,
  {
    titleTF: title('选择服务器'),
    closeBtn: closeButton(),
    listBox: row(
      { gap: 16, w: 600 },
      {
        tabList: list(() => ServerAreaTabItem, { w: 160, h: 720, grow: false }),
        serverList: list(() => ServerListItem, { w: 424, h: 720, grow: false }),
      },
    ),
  },
  { w: 680 },
);
