import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { HeroPermanentLotteryMgr, type LotteryTypeEntry } from '../pools/HeroPermanentLotteryMgr';
import { MartialArtsLotteryRecordItem } from './MartialArtsLotteryRecordItem';

const MartialArtsLotteryRecordWinH = bind(CBaseWin, {
  titleTF: title('绝学记录'),
  list: list(() => MartialArtsLotteryRecordItem, { h: 640, gap: 0 }),
});

/** How many draws each great art took, below those that count towards the next. */
@component('MartialArtsLotteryRecordWin')
export class MartialArtsLotteryRecordWin extends MartialArtsLotteryRecordWinH {
  override onRefresh(entry: LotteryTypeEntry): void {
    const { record } = HeroPermanentLotteryMgr.ins.pool(entry);
    this.list.renderHandler = (item, index) => item.setData(this.list.getItem(index), index, entry);
    this.list.array = [{ times: record?.specialRewardTimes ?? 0 }, ...(record?.specialRewardLogs ?? [])];
    this.list.scrollToTop();
  }
}
