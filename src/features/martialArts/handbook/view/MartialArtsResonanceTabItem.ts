import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';

const COLORS = ['#6C4832', '#4C6D83'] as const;

/** The tab of one type; its dot says that the type's mastery can rise. */
@component('MartialArtsResonanceTabItem')
export class MartialArtsResonanceTabItem extends bind(TabItem, {}, { w: 112, h: 72 }) {
  protected override readonly looks = {
    ...tabLooks('img_btn_wx_wxgm_yeqian02', 'img_btn_wx_wxgm_yeqian01', COLORS),
    size: TypeSize.large,
  };

  show(type: string, selected: string): void {
    const canRise = MartialArtsHandBookMgr.ins.checkUpgradMastery(type);
    this.showTab(MartialArtsTypeConfigLO.get(type)?.name ?? '', type === selected, canRise);
  }
}
