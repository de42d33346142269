import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { DrawStage } from '#features/activity/HeldDraw';
import { watchActivities } from '#features/activity/watchActivities';
import { yuanOf } from '#features/payment/price';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { followOwned } from '#model/followOwned';
import { openSelector } from '#ui/openSelector';
import { LuckyWheelParser } from '../LuckyWheelParser';
import type { LuckySpin } from '../records';
import { LuckyWheelInnerItem } from './LuckyWheelInnerItem';
import { LuckyWheelOuterItem } from './LuckyWheelOuterItem';
import { LuckyWheelWinH } from './LuckyWheelWin.h';
import { ringOf, TURN, withinTurn } from './ring';

const DRIFT = { everyMs: 50, degrees: 0.5 };
const INNER = { rounds: 7, ms: 7000 };
const OUTER = { rounds: 3, speedUpMs: 2500, slowDownMs: 3000 };
/** The pause between the wheels' stop and the rewards. */
const SETTLE_MS = 200;
const COLLECT_DELAY_MS = 300;

/** The lucky wheel. The chosen multiplier and reward come to rest under their pointers. */
@component('LuckyWheelWin')
export class LuckyWheelWin extends LuckyWheelWinH implements DrawStage<LuckySpin> {
  private innerSlots: LuckyWheelInnerItem[] = [];
  private outerSlots: LuckyWheelOuterItem[] = [];
  private parser: LuckyWheelParser | undefined;

  override onInit(): void {
    this.innerSlots = ringOf(this.innerBox, LuckyWheelInnerItem, { count: 6, radius: 84 });
    this.outerSlots = ringOf(this.outerBox, LuckyWheelOuterItem, { count: 8, radius: 176 });
    this.banner.timeTF.setTemplate('活动倒计时:$1');
  }

  override regView(): void {
    watchActivities(this, this.onActivityChange);
    followOwned(this, this.showButtons);
  }

  override onShow(param?: unknown): void {
    this.addClick(this.challegeBtn, () => this.parser?.spin());
    this.addClick(this.watchBtn, () => this.parser?.spinForVideo());
    this.innerBox.angle = this.outerBox.angle = 0;
    const uiId = openSelector(param, '');
    this.headView.setData(uiId);
    this.parser = ActivityModule.ins.getActivityByUiId(uiId, LuckyWheelParser);
    if (this.parser) this.updateView(this.parser);
  }

  override onHide(): void {
    this.stopWheels();
    this.list.array = [];
    this.parser?.draw.leave();
    this.parser = undefined;
  }

  playDraw({ content }: LuckySpin): void {
    const { parser, innerBox, outerBox } = this;
    if (!parser || !content) {
      this.showResult();
      return;
    }
    this.stopWheels();
    const innerEnd = restingAngle(this.innerSlots, parser.multiList, content.multiId) + TURN * INNER.rounds;
    const outerEnd = restingAngle(this.outerSlots, parser.rewardList, content.rewardId) - TURN * OUTER.rounds;
    innerBox.angle = withinTurn(innerBox.angle);
    outerBox.angle = withinTurn(outerBox.angle);
    App.Tween.to(outerBox, { angle: outerEnd + TURN }, OUTER.speedUpMs, 'quadIn', () => {
      App.Tween.to(outerBox, { angle: outerEnd }, OUTER.slowDownMs, 'quadOut');
    });
    // The inner wheel is the last to stop.
    App.Tween.to(innerBox, { angle: innerEnd }, INNER.ms, 'quadInOut', () => {
      this.timer.once(SETTLE_MS, this, this.showResult);
    });
  }

  onDrawShown(): void {
    this.stopWheels();
    this.timer.loop(DRIFT.everyMs, this, this.drift);
    this.showButtons();
    this.updateLuckyWheel();
  }

  private updateView(parser: LuckyWheelParser): void {
    const { baseLo, multiList, rewardList } = parser;
    if (!baseLo) return;
    parser.draw.enter(this);
    parser.draw.useSwitch(this.jumpBtn);
    this.skipBox.visible = baseLo.showJump;
    this.headView.setTitle(baseLo.titleImg || 'img_xyzp_bt');
    this.banner.show({
      title: '鸿运当头',
      slogan: `双轮同转，最高${Math.max(1, ...multiList.map(({ multiplate }) => multiplate))}倍`,
      color: 'red',
      emblem: 'cartwheel',
      endTime: parser.endTime,
      onEnd: () => this.closeSelf(),
    });
    for (const [index, slot] of this.innerSlots.entries()) slot.show(multiList[index]);
    for (const [index, slot] of this.outerSlots.entries()) slot.show(rewardList[index]);
    this.showButtons();
    this.updateLuckyWheel();
    this.timer.loop(DRIFT.everyMs, this, this.drift);
  }

  /** While the wheels turn, the list would give the result away. */
  private onActivityChange(): void {
    if (!this.parser?.isOpen()) this.closeSelf();
    else if (!this.parser.draw.isPlaying) this.updateLuckyWheel();
    this.showButtons();
  }

  private updateLuckyWheel(): void {
    const { parser } = this;
    if (!parser) return;
    const { records, currentTaskCfg: next } = parser;
    // The list is drawn again at every change of an activity, but moves only for a new record.
    const isNew = records.at(-1) !== this.list.array.at(-1);
    this.list.array = records;
    if (isNew) this.list.scrollTo(records.length - 1);
    this.emptyTF.visible = records.length === 0;
    const spins = parser.baseLo?.lotteryCost?.amount ?? 0;
    const day = parser.baseLo?.dailyResetMoney ? '今日' : '';
    this.descTF.text = next
      ? StringUtil.formatStr('$1再充值$2元可获得$3次转动机会', day, yuanOf(next.money - parser.money), spins)
      : `${day || '本期'}转动机会已全部获得`;
    // Collects what is charged while the window is open, too.
    this.timer.once(COLLECT_DELAY_MS, this, this.autoDrawTask);
  }

  private showButtons(): void {
    const cost = this.parser?.baseLo?.lotteryCost;
    const { videoSpins = 0 } = this.parser ?? {};
    this.watchBtn.visible = videoSpins > 0;
    this.watchBtn.text = `免费转动 ${videoSpins}次`;
    this.challegeBtn.visible = videoSpins === 0;
    this.costItem.visible = !!cost && videoSpins === 0;
    if (cost) this.costItem.setCost(cost);
  }

  private autoDrawTask(): void {
    const { parser } = this;
    if (parser?.canAutoDrawTask() && !parser.draw.isPlaying) {
      ActivityNetCmd.ins.drawTaskRewardVo(parser.activityId, null);
    }
  }

  private showResult(): void {
    this.parser?.draw.reveal();
  }

  private drift(): void {
    this.innerBox.angle += DRIFT.degrees;
    this.outerBox.angle -= DRIFT.degrees;
  }

  private stopWheels(): void {
    this.timer.clear(this, this.drift);
    this.timer.clear(this, this.showResult);
    App.Tween.clearAll(this.innerBox);
    App.Tween.clearAll(this.outerBox);
  }
}

/** The wheel's angle at which the slot of a row is at the top. */
function restingAngle(slots: readonly { angle: number }[], rows: readonly { id: number }[], id: Id): number {
  const slot = slots[rows.findIndex((each) => isSameId(each.id, id))];
  return TURN - withinTurn(slot?.angle ?? 0);
}
