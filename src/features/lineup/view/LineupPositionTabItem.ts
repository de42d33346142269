import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';
import { LineupMgr } from '../LineupMgr';

const NUMERALS = '壹贰叁';

/** Makes its lineup the current one. */
@component('LineupPositionTabItem')
export class LineupPositionTabItem extends bind(TabItem, {}, { w: 152, h: 64 }) {
  protected override readonly looks = { ...tabLooks('tab_on', 'tab_off'), size: TypeSize.large };

  setData(lineupType: number, isSelected: boolean): void {
    this.showTab(`阵容${NUMERALS[lineupType - 1]}`, isSelected);
    this.setTap(() => {
      LineupMgr.ins.lineupType = lineupType;
    });
  }
}
