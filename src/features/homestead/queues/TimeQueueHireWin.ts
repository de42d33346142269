import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { InstallationConfigValueLO } from '#tables/home/InstallationConfigValueLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, row, stack, title, view } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';
import { TimeQueueNetCmd } from './TimeQueueNetCmd';

const TimeQueueHireWinH = bind(CBaseWin, {
  titleTF: title(' '),
  sceneBox: box(
    { w: 560, h: 312 },
    {
      groundImg: image('home_stage', { x: 0, y: 0, w: 560, h: 312 }),
      worksImg: image('home_works', { x: 0, y: -136, anchorY: 0, scale: 0.86 }),
    },
  ),
  timeTF: label('', { color: Look.jade, size: TypeSize.large }),
  descTF: label('多一名工匠，便能同时营造两处。租期已满时，手上的活也会做完。', { w: 520, wrap: true }),
  costRow: row(
    { gap: 16, live: true },
    {
      priceBox: stack(
        {},
        { priceItem: view(() => CostItemComp, {}, { isPriceOnly: true }), strikeImg: image('home_strike') },
      ),
      costItem: view(() => CostItemComp),
      freeTF: label('免费', { color: Look.jade, size: TypeSize.large }),
    },
  ),
  buttonRow: row({ gap: 24 }, { goBtn: button('更多特权'), hireBtn: button('立即租用', { main: true }) }),
});

/** Rents a further queue, or keeps it for longer. */
@component('TimeQueueHireWin')
export class TimeQueueHireWin extends TimeQueueHireWinH {
  private type = '';

  override regView(): void {
    const { TIME_QUEUE_UPDATE, TIME_QUEUE_PURCHASE_TIMES_UPDATE } = TimeQueueMsg;
    this.regViewFun(TimeQueueModule.ins, [TIME_QUEUE_UPDATE, TIME_QUEUE_PURCHASE_TIMES_UPDATE], this.redraw);
    followOwned(this, this.redraw);
  }

  override onShow(type: string): void {
    this.type = type;
    this.setTap(() => this.hire(), this.hireBtn);
    this.setTap(() => this.learnMore(), this.goBtn);
    this.redraw();
  }

  private get step() {
    return TimeQueueModule.ins.timeQueueBuyLo(this.type);
  }

  private get action(): string {
    return TimeQueueModule.ins.checkHasTimeQueueType(this.type) ? '延长租用' : '立即租用';
  }

  private redraw(): void {
    const { step } = this;
    if (!step) return;
    const count = TimeQueueModule.ins.timeQueueInfos(this.type).length;
    // A rented queue is the last one, and is kept for longer.
    const number = TimeQueueModule.ins.checkHasTimeQueueType(this.type) ? count : count + 1;
    this.titleTF.text = `第${StringUtil.getChineseNum(number)}建造队列`;
    this.timeTF.text = `${step.time}分钟`;
    this.hireBtn.text = this.action;
    this.priceBox.visible = !!step.price;
    if (step.price) this.priceItem.setCost(step.price);
    this.costItem.visible = !!step.cost;
    if (step.cost) this.costItem.setCost(step.cost);
    this.freeTF.visible = !step.cost;
    fitView(this.node);
  }

  /** `agreed`: the player has said yes to it. A purchase that was on its way then may have made the next one dearer. */
  private hire(agreed?: typeof this.step): void {
    const { step, action, type } = this;
    if (!step || step.cost?.isEnough(true) === false) return;
    if (!step.cost || step === agreed) TimeQueueNetCmd.ins.buyTimeQueue(type);
    else {
      const price = `${step.cost.amount}${step.cost.parser?.getName()}`;
      ConfirmWin.openTips(`是否确认花费${price}${action}${step.time}分钟？`, () => this.hire(step));
    }
  }

  private learnMore(): void {
    const jump = InstallationConfigValueLO.PURCHASE_TIME_QUEUE_EXE;
    if (!jump) {
      App.tips.toast('配置找不到');
      return;
    }
    jump.exe();
    this.closeSelf();
  }
}
