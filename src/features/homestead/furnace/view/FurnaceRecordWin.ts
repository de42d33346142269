import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { FurnaceModule } from '../FurnaceModule';
import { FurnaceRecordItem } from './FurnaceRecordItem';

const MOST_HEIGHT = 640;

const FurnaceRecordWinH = bind(CBaseWin, {
  titleTF: title('炼丹记录'),
  list: list(() => FurnaceRecordItem, { h: MOST_HEIGHT, empty: '还没有开过炉' }),
});

/** What came out of the furnace, the latest first. */
@component('FurnaceRecordWin')
export class FurnaceRecordWin extends FurnaceRecordWinH {
  override onShow(): void {
    this.list.array = [...FurnaceModule.ins.records].reverse();
    fitList(this.node, this.list, MOST_HEIGHT);
  }
}
