import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { emptyState, label, list, title } from '#ui/layout/pieces';
import { type FightRecordData, FightRecordItem } from './FightRecordItem';

const MOST_HEIGHT = 880;

const FightRecordsWinH = bind(CBaseWin, {
  titleTF: title('战报'),
  recordList: list(() => FightRecordItem, { h: MOST_HEIGHT }),
  emptyView: emptyState(),
  hintTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
});

/** The window of a mode's fights, as high as they need. The mode extends it, and calls `redraw` when its records change. */
export abstract class FightRecordsWin extends FightRecordsWinH {
  /** Below the list: how long records are kept. */
  protected readonly hint: string = '';

  /** Shown while there are no records. */
  protected readonly emptyText: string = '暂无战报，且去会会江湖同道';

  /** The newest first, on a copy: the model keeps its own order. */
  protected abstract records(): FightRecordData[];

  override onShow(): void {
    this.hintTF.text = this.hint;
    this.emptyView.text = this.emptyText;
    this.redraw();
  }

  protected redraw(): void {
    const records = this.records();
    this.recordList.array = records;
    this.emptyView.visible = records.length === 0;
    fitList(this.node, this.recordList, MOST_HEIGHT);
  }
}
