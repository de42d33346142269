import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';
import type { LineupTabType } from '../LineupTabType';
import { LineupUtil } from '../LineupUtil';

const COLORS = ['#714D43', '#515F7D'] as const;

/** The tab of one kind of fighters. */
@component('LineupTabItem')
export class LineupTabItem extends bind(TabItem, {}, { w: 120, h: 60 }) {
  protected override readonly looks = {
    ...tabLooks('img_btn_wx_wxgm_yeqian02', 'img_btn_wx_wxgm_yeqian01', COLORS),
    size: TypeSize.large,
  };

  setData(type: LineupTabType, isSelected: boolean, onTap: () => void): void {
    this.showTab(LineupUtil.TAB_NAMES[type], isSelected);
    this.setTap(onTap);
  }
}
