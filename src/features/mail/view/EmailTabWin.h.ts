import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, list, repeat, row } from '#ui/layout/pieces';
import { EmailListItem } from './EmailListItem';
import { EmailTabItem } from './EmailTabItem';

export const EmailTabWinH = bind(
  CBaseView,
  {
    tabContentBox: repeat(() => EmailTabItem, { flow: 'row', gap: 8, w: 560, h: 72 }),
    emailList: list(() => EmailListItem, { empty: '暂无邮件，且去江湖走走' }),
    bottomBox: row({ gap: 24 }, { delredBtn: button('删除已读'), getallBtn: button('一键领取', { main: true }) }),
  },
  { w: 560, h: 920 },
);
