import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { tabs, title, view } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsApplyRecordView } from './CorpsApplyRecordView';
import { CorpsApplyView } from './CorpsApplyView';

const CorpsApplyWinH = bind(CBaseWin, {
  titleTF: title('帮派事务'),
  partTabs: tabs(['申请', '事件']),
  applyView: view(() => CorpsApplyView),
  recordView: view(() => CorpsApplyRecordView, { over: true }),
});

/** The applicants to the guild, and what has happened in it. */
@component('CorpsApplyWin')
export class CorpsApplyWin extends CorpsApplyWinH {
  override onInit(): void {
    this.partTabs.selectHandler = (index) => this.select(index);
  }

  override regView(): void {
    closeWithGuild(this);
  }

  override onShow(): void {
    this.partTabs.selectIndex = 0;
    this.select(0);
  }

  private select(index: number): void {
    this.applyView.node.active = index === 0;
    this.recordView.node.active = index === 1;
  }
}
