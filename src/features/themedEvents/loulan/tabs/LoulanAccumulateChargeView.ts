import { component } from '#engine/scene/ClassRegistry';
import { AccumulateChargeTemView } from '#features/chargeActivities/accumulate/AccumulateChargeTemView';
import { LouLanUIAccmulateConfigLO } from '#tables/loulan/LouLanUIAccmulateConfigLO';
import { applySkin, groundOf } from '../../shared/applySkin';

/** The rewards for charging of an edition. */
@component('LoulanAccumulateChargeView')
export class LoulanAccumulateChargeView extends AccumulateChargeTemView {
  override onInit(): void {
    const { tierList } = this;
    tierList.renderHandler = (row, index) => {
      row.setData(tierList.getItem(index));
      applySkin(LouLanUIAccmulateConfigLO.get(this.uiId), {
        itemBgImg: [groundOf(row), 'img_lldb_dbzl_dk01'],
        frontColor: [row.taskTF, '#A34313'],
      });
    };
  }

  protected override redraw(): void {
    super.redraw();
    applySkin(LouLanUIAccmulateConfigLO.get(this.uiId), {
      bannerTopImg: [this.banner.bgImg, 'img_lldb_lclb_bg01'],
      descDiImg: [this.banner.plateImg, 'img_lldb_lclb_dk02'],
    });
  }
}
