import { watchFunds } from '#features/fund/watchFunds';
import { DateUtil } from '#framework/time/DateUtil';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';

const PredestinationTabH = bind(
  CBaseView,
  { banner: view(() => ActivityBanner, { fill: true }) },
  { w: 560, h: 892, gap: 8 },
);

/** What the four tabs share: the banner at their top, and when they are filled. */
export class PredestinationTab extends PredestinationTabH {
  override onInit(): void {
    this.banner.timeTF.format = (leftMs) => DateUtil.chineseCountDown2(leftMs, false);
  }

  override regView(): void {
    watchFunds(this, this.onChange);
  }

  onUpdate(): void {
    this.fill();
    this.scrollToStart();
  }

  protected fill(): void {}

  protected scrollToStart(): void {}

  private onChange(): void {
    if (this.visible) this.fill();
  }
}
