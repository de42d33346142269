import { component } from '#engine/scene/ClassRegistry';
import { MallModule } from '#features/mall/MallModule';
import { MallMsg } from '#features/mall/MallMsg';
import { MallCommonSixShelfView } from '#features/mall/view/MallShelf';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { currencyPanel } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { InstallationVoData } from '../../buildings/InstallationVoData';

const InsBuildSystemShopViewH = bind(
  CBaseView,
  { currencyBox: currencyPanel(), shelfView: view(() => MallCommonSixShelfView, { grow: true }) },
  { w: 640, h: 600, gap: 8 },
);

/** The shop of a building. */
@component('InsBuildSystemShopView')
export class InsBuildSystemShopView extends InsBuildSystemShopViewH {
  private mallId = '';

  override regView(): void {
    const { MALL_CHANGE, BUY_MALL, MALL_ZERO_UPDATE, MALL_REFRESH } = MallMsg;
    this.regViewFun(MallModule.ins, [MALL_CHANGE, BUY_MALL, MALL_ZERO_UPDATE, MALL_REFRESH], this.showGoods);
  }

  onUpdate({ baseLo }: InstallationVoData): void {
    const mall = MallSettingLO.get(baseLo.mallId);
    if (!mall) return;
    this.mallId = mall.id;
    void this.currencyBox.Show(mall.currencyTypes);
    this.shelfView.onUpdate(mall);
    this.showGoods();
  }

  private showGoods(): void {
    if (!this.mallId) return;
    if (!MallModule.ins.GetMallLogByMallId(this.mallId)) MallModule.ins.reqBuyLog(this.mallId);
    this.shelfView.updateTableList();
  }
}
