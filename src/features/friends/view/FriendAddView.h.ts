import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, editBox, list, row, title, view } from '#ui/layout/pieces';
import { FriendAddItem } from './FriendAddItem';
import { FriendCounter } from './FriendCounter';

export const FriendAddViewH = bind(CBaseWin, {
  titleTF: title('好友推荐'),
  searchBox: row(
    { gap: 8 },
    {
      searchInput: editBox('输入侠士名号', { w: 328, maxLength: 14 }),
      clearBtn: button('清空', { w: 104, h: 72, size: TypeSize.normal }),
      searchBtn: button('搜索', { w: 112, h: 72, size: TypeSize.normal }),
    },
  ),
  counter: view(() => FriendCounter),
  playerList: list(() => FriendAddItem, { h: 640, empty: '暂无推荐，换一批试试' }),
  bottomBox: row({ gap: 24 }, { refreshBtn: button('换一批'), addAllBtn: button('一键添加', { main: true }) }),
});
