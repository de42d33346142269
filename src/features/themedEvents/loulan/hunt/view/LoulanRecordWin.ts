import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { image, list, title } from '#ui/layout/pieces';
import { LoulanLotteryModule } from '../LoulanLotteryModule';
import type { HuntRecord } from '../records';
import { LoulanTreasureHuntRecordItem } from './LoulanTreasureHuntRecordItem';

/** The opacity of the ground of every other line. */
const ODD_ALPHA = 0.82;

const LoualnRecordItemH = bind(
  LoulanTreasureHuntRecordItem,
  { bgImg: image('ui_plate', { x: 0, y: 0, w: 560, h: 48, stretch: true }) },
  { w: 560, h: 48 },
);

/** A line of the list, on a ground of its own. */
@component('LoualnRecordItem')
class LoualnRecordItem extends LoualnRecordItemH {
  override onInit(): void {
    this.bgImg.node.setSiblingIndex(0);
  }

  override setData(record: HuntRecord & { index: number }): void {
    super.setData(record);
    this.bgImg.alpha = record.index % 2 === 0 ? 1 : ODD_ALPHA;
  }
}

const LoulanRecordWinH = bind(CBaseWin, {
  titleTF: title('寻宝录'),
  list: list(() => LoualnRecordItem, { h: 720, gap: 4, empty: '宝藏尚无人寻得' }),
});

/** What all players have found in a treasure hunt, the newest first. */
@component('LoulanRecordWin')
export class LoulanRecordWin extends LoulanRecordWinH {
  private uiId = '';

  override regView(): void {
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
  }

  override onRefresh(uiId: string): void {
    this.uiId = uiId;
    this.redraw();
    this.list.scrollTo(0);
  }

  private redraw(): void {
    const records = LoulanLotteryModule.ins.getParser(this.uiId)?.records ?? [];
    this.list.array = records.map((record, index) => ({ ...record, index }));
  }
}
