import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { LineupMgr } from '../LineupMgr';
import { LineupPresetMiddleware } from '../LineupPresetMiddleware';
import { LineupUtil } from '../LineupUtil';
import { LineupPositionTabItem } from './LineupPositionTabItem';

const SIZE = { w: 480, h: 72 };

const LineupPositionTabViewH = bind(
  CBaseView,
  { tabBox: repeat(() => LineupPositionTabItem, { ...SIZE, flow: 'row', gap: 8, justify: 'start' }) },
  SIZE,
);

/** One tab for each lineup of the mode. */
@component('LineupPositionTabView')
export class LineupPositionTabView extends LineupPositionTabViewH {
  setData(): void {
    const numbers = LineupUtil.numbersUpTo(LineupPresetMiddleware.ins.lineupNum);
    this.tabBox.show(numbers, (tab, index) => tab.setData(index, index === LineupMgr.ins.lineupType));
  }
}
