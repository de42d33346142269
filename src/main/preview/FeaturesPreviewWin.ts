import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { followLevel } from '#model/followLevel';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { FeaturesPreviewItem } from './FeaturesPreviewItem';
import { FeaturesPreviewModule } from './FeaturesPreviewModule';
import { FeaturesPreviewMsg } from './FeaturesPreviewMsg';

const FeaturesPreviewWinH = bind(CBaseWin, {
  titleTF: title('功能预告'),
  previewList: list(() => FeaturesPreviewItem, { h: 840, empty: '江湖诸事，少侠均已见识' }),
});

/** Shows the features that open later, and the gifts for reaching them. */
@component('FeaturesPreviewWin')
export class FeaturesPreviewWin extends FeaturesPreviewWinH {
  override onInit(): void {
    this.previewList.renderHandler = (item) => item.setData(item.dataSource);
  }

  override regView(): void {
    followLevel(this, this.fill);
    this.regViewFun(
      FeaturesPreviewModule.ins,
      [FeaturesPreviewMsg.FEATURES_PREVIEW_UPDATE, FeaturesPreviewMsg.FEATURES_PREVIEW_ZERO],
      this.fill,
    );
    followReconnection(this, this.fill);
  }

  override onShow(): void {
    this.fill();
    this.previewList.scrollTo(0);
  }

  private fill(): void {
    this.previewList.array = FeaturesPreviewModule.ins.previewList();
  }
}
