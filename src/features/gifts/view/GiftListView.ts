import { GiftRow, type GiftRowData } from '#features/activity/gift/GiftRow';
import { watchActivities } from '#features/activity/watchActivities';
import { ActivityBanner, type Banner } from '#model/cell/ActivityBanner';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';

const GiftListViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    giftList: list(() => GiftRow, { empty: '活动未开启' }),
  },
  { w: 560, h: 852 },
);

/** A tab of a window that is a banner over gifts. */
export abstract class GiftListView extends GiftListViewH {
  override regView(): void {
    watchActivities(this, this.onActivityChange);
  }

  protected abstract redraw(): void;

  protected onSelected(): void {
    this.redraw();
    this.giftList.scrollTo(0);
  }

  protected showGifts(banner: Banner, gifts: GiftRowData[]): void {
    this.banner.timeTF.setTemplate('重置时间：$1');
    this.banner.show(banner);
    this.giftList.array = gifts;
  }

  private onActivityChange(): void {
    if (this.visible) this.redraw();
  }
}
