import { component } from '#engine/scene/ClassRegistry';
import { MINUTE_MS } from '#framework/core/durations';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { AmountPicker } from '#model/cell/AmountPicker';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, label, repeat, row, scroll, title, view } from '#ui/layout/pieces';
import { SpeedUpChoice } from './SpeedUpChoice';
import type { Wait } from './SpeedUpItem';
import { coverWait, type SpeedUp, timeQueueSpeedInfos } from './speedUps';
import { WaitBar } from './WaitBar';

const CHOICE_GAP = 8;
const MOST_WIDTH = 568;

const SpeedUpPickWinH = bind(CBaseWin, {
  titleTF: title('加速'),
  waitBar: view(() => WaitBar, { w: 520, h: 48 }),
  hintTF: label('选择加速道具进行加速', { color: Look.fadedInk }),
  choicePanel: scroll(
    { horizontal: true, fill: false, h: 168 },
    { choiceBox: repeat(() => SpeedUpChoice, { flow: 'row', gap: CHOICE_GAP }) },
  ),
  picker: view(() => AmountPicker),
  speedUpTimeTF: label('', { color: Look.jade }),
  buttonRow: row(
    { gap: 24, align: 'end', live: true },
    {
      finishBox: column(
        { gap: 0 },
        { finishItem: view(() => CostItemComp, {}, { isPriceOnly: true }), finishBtn: button('立即完成') },
      ),
      useBtn: button('使用', { main: true }),
    },
  ),
});

/** Shortens a wait by items of one kind, no more than it needs. It closes when the wait is over. */
@component('SpeedUpPickWin')
export class SpeedUpPickWin extends SpeedUpPickWinH {
  protected wait: Wait | undefined;
  private chosen: SpeedUp | undefined;

  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.redraw);
  }

  override onShow(wait: Wait): void {
    this.wait = wait;
    this.setTap(() => this.use(), this.useBtn);
    this.setTap(() => this.finish(), this.finishBtn);
    this.picker.round = Math.ceil;
    this.picker.onChange = () => this.showSaved();
    this.timer.loop(1000, this, this.recount);
    this.choose(this.firstOf(this.items));
  }

  protected get items(): readonly SpeedUp[] {
    return timeQueueSpeedInfos();
  }

  /** The item that is chosen when the window opens. */
  protected firstOf(items: readonly SpeedUp[]): SpeedUp | undefined {
    return items[0];
  }

  /** The most that can be chosen. */
  protected mostOf(item: SpeedUp): number {
    return Math.min(this.neededOf(item), item.cost.parser?.getTotalNum() ?? 0);
  }

  /** How many of the item end the wait. */
  protected neededOf({ minutes }: SpeedUp): number {
    return coverWait((this.wait?.endTime() ?? 0) - TimerMgr.time, minutes).count;
  }

  protected choose(item: SpeedUp | undefined): void {
    this.chosen = item;
    if (item) this.picker.setRange(1, this.mostOf(item), 1);
    this.redraw();
  }

  protected redraw(): void {
    const { wait, chosen } = this;
    if (!wait || !this.waitBar.showLeft(wait, () => this.redraw())) {
      this.wait = undefined;
      this.closeSelf();
      return;
    }
    this.choiceBox.show(this.items, (view, item) => {
      view.setData(item, item.cost.code === chosen?.cost.code, () => this.choose(item));
    });
    // A few stand in the middle, many are scrolled.
    const [choice] = this.choiceBox.items;
    this.choicePanel.w = Math.min(MOST_WIDTH, this.items.length * ((choice?.w ?? 0) + CHOICE_GAP) - CHOICE_GAP);
    this.useBtn.gray = !wait.use;
    this.finishBox.visible = !!wait.finish;
    this.recount();
    fitView(this.node);
  }

  /** With each minute that passes fewer items are needed, and less is paid. */
  private recount(): void {
    const { wait, chosen, picker } = this;
    if (!wait) return;
    const most = chosen ? this.mostOf(chosen) : 0;
    if (chosen) picker.setRange(1, most, Math.max(1, Math.min(picker.amount, most)));
    this.finishItem.setTimes(wait.finish?.costOfMinute, this.minutesLeft);
    this.showSaved();
  }

  private showSaved(): void {
    const savedMs = this.picker.amount * (this.chosen?.minutes ?? 0) * MINUTE_MS;
    this.speedUpTimeTF.text = `总加速时间：${DateUtil.chineseCountDown(savedMs)}`;
  }

  private get minutesLeft(): number {
    return coverWait((this.wait?.endTime() ?? 0) - TimerMgr.time, 1).count;
  }

  private finish(): void {
    const { costOfMinute, pay } = this.wait?.finish ?? {};
    const minutes = this.minutesLeft;
    if (minutes > 0 && costOfMinute?.isEnough(true, minutes)) pay?.(minutes);
  }

  private use(): void {
    const { wait, chosen, picker } = this;
    if (!wait?.use || !chosen || this.minutesLeft === 0) return;
    const count = Math.min(picker.amount, Math.max(1, this.mostOf(chosen)));
    if (chosen.cost.isEnough(true, count)) wait.use(chosen.cost.code, count, this.closer());
  }
}
