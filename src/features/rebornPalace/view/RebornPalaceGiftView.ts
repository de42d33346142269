import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { CommonGiftParser } from '#features/gifts/common/CommonGiftParser';
import { commonGiftRow, limitLeft } from '#features/gifts/common/commonGifts';
import { GiftListView } from '#features/gifts/view/GiftListView';
import { App } from '#framework/App';
import { RebornPalaceWin } from './RebornPalaceWin';

/** The window closes this long before the gifts end. */
const CLOSES_EARLY_MS = 1800;

/** The gifts that are sold beside a palace. */
@component('RebornPalaceGiftView')
export class RebornPalaceGiftView extends GiftListView {
  private activityId = 0;

  onUpdate(activityId: number): void {
    this.activityId = activityId;
    this.onSelected();
  }

  protected override redraw(): void {
    if (!this.activityId) return;
    const parser = ActivityModule.ins.getActivityVoById(this.activityId, CommonGiftParser);
    this.giftList.array = parser?.giftDataSort.map((gift) => commonGiftRow(parser, gift, limitLeft(parser, gift)));
    if (!parser) {
      // Said once, not at every change of another activity.
      this.activityId = 0;
      App.tips.toast('活动结束');
      return;
    }
    this.banner.show({
      title: '轮回礼包',
      slogan: '备足盘缠，再登一层',
      color: 'blue',
      emblem: 'prayer-beads',
      bestReward: parser.giftLos().at(-1)?.rewards?.item1st,
      endTime: parser.endTime - CLOSES_EARLY_MS,
      onEnd: () => RebornPalaceWin.closeUI(),
    });
  }
}
