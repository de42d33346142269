import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, editBox, list, row, title } from '#ui/layout/pieces';
import { DebugRewardBox } from './DebugRewardBox';
import { DebugTabItem } from './DebugTabItem';

export const DebugRewardWinH = bind(CBaseWin, {
  titleTF: title('领取奖励'),
  tabList: list(() => DebugTabItem, { horizontal: true, h: 72 }),
  searchRow: row(
    { fill: true, h: 72, gap: 8 },
    { seachInput: editBox('名字或编号', { grow: true }), seachBtn: button('搜索', { w: 128, h: 72 }) },
  ),
  rewardList: list(() => DebugRewardBox, { h: 720, empty: '没有这样的奖励' }),
});
