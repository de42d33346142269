import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { SystemModule } from '#model/system/SystemModule';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { type DebugEntry, DebugEntryKind, DebugRegistry } from '../DebugRegistry';
import { idleReport } from '../idleReport';
import { DebugBtn } from './DebugBtn';
import { DebugInputItem } from './DebugInputItem';
import { DebugWinH } from './DebugWin.h';

type Item = DebugBtn | DebugInputItem;

const COLUMNS = 3;

/** All debug commands, and what a tester wants to know at a glance. */
@component('DebugWin')
export class DebugWin extends DebugWinH {
  selectIndex = 0;
  private shown: Item[] = [];

  static override openUI(...params: unknown[]): void {
    WindowMgr.addPopUp(DebugWin, null, LayerType.BATTLE_UP, ...params);
  }

  override regView(): void {
    this.tabList.renderHandler = (item, index) => item.show(index === this.selectIndex);
    this.tabList.selectHandler = (index) => this.select(index);
    this.select(0);
    const task = GuideTaskModel.ins.getTaskVo();
    this.taskTF.text = task ? `指引任务：${task.moduleId}` : '没有指引任务';
  }

  override onShow(): void {
    this.openServerTimeTF.text = `开服时间${DateUtil.timestamp2Chinese(SystemModule.ins.systemOpen ?? 0, true)}`;
    this.showTime();
    this.timer.loop(1000, this, this.showTime);
    const [rate, equipment, experience] = idleReport();
    this.hangRateTF.text = rate;
    this.hangEquipTF.text = equipment;
    this.hangExpTF.text = experience;
  }

  override onHide(): void {
    this.removeItems();
  }

  private showTime(): void {
    const now = TimerMgr.time;
    this.serverTimeTF.text = `系统时间：${DateUtil.timestamp2Chinese(now, true)}`;
    this.dayOfWeekTF.text = `星期${'日一二三四五六'[new Date(now).getDay()]}`;
  }

  private select(index: number): void {
    this.selectIndex = index;
    this.tabList.array = DebugRegistry.getTypeDataArr();
    this.removeItems();
    const tab = DebugRegistry.getTypeDataArr()[index];
    if (!tab) return;
    for (const entry of DebugRegistry.getDataByType(tab.type)) this.addItem(entry);
    const layout = this.content.getComponent(Layout) as Layout;
    layout.type = tab.type === DebugEntryKind.BTN ? 'grid' : 'vertical';
    layout.columns = COLUMNS;
    layout.updateLayout();
    this.wrapPanel.scrollToTop();
  }

  private removeItems(): void {
    for (const { node } of this.shown.splice(0)) node.destroy();
  }

  private addItem(entry: DebugEntry): void {
    const item = this.makeItem(entry.type);
    item.dataSource = entry as never;
    item.show();
    this.content.addChildLast(item);
    this.shown.push(item);
  }

  private makeItem(kind: DebugEntry['type']): Item {
    return kind === DebugEntryKind.BTN
      ? (this.debugBtnPrefab.instantiate().getComponent(DebugBtn) as DebugBtn)
      : (this.debugInputPrefab.instantiate().getComponent(DebugInputItem) as DebugInputItem);
  }

  private get content(): Node {
    return this.wrapPanel.content as Node;
  }
}
