import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryMsg } from '#main/tasks/realm/BoundaryMsg';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { RewardType } from '#model/reward/RewardType';
import { TimeSettingLO } from '#tables/shop/TimeSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, countdown, label, row, view } from '#ui/layout/pieces';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { MallModule } from '../MallModule';
import { MallNetCmd } from '../MallNetCmd';
import { paidRefreshLimit } from '../mallRules';
import type { Mall } from '../records';

const REGAINING = 'PLA_INTERVAL';
/** New goods may come this much later than the server said. */
const LATE_MS = 5000;
const TIME_CAPTIONS: Readonly<Record<string, string>> = { [REGAINING]: '次数恢复:', NO_AUTO_REF: '购完所有商品刷新' };

const MallRefreshBarH = bind(
  CBaseView,
  {
    textBox: column(
      { grow: true, align: 'start', justify: 'center', gap: 4, live: true },
      {
        countTF: label('', { align: 'left' }),
        timeBox: row(
          { gap: 8, live: true, anchorX: 0 },
          {
            captionTF: label('', { align: 'left', color: Look.fadedInk }),
            timeTF: countdown('$1', { align: 'left', color: Look.jade, endedText: '已结束' }),
          },
        ),
      },
    ),
    refreshBtn: button(
      '',
      { main: true, w: 248 },
      {
        priceBox: row(
          { x: 0, y: 0, gap: 20, live: true },
          {
            refreshTF: label('刷新', { size: 28, color: Look.paper }),
            costView: view(() => CostItemComp, {}, { isPriceOnly: true }),
          },
        ),
      },
    ),
  },
  { flow: 'row', w: 640, h: 88, pad: [0, 8, 0, 8] },
);

/** The bar below a refreshing mall: when new goods come, how often the player may call for them, and at what price. */
@component('MallRefreshBar')
export class MallRefreshBar extends MallRefreshBarH {
  private mall: Mall | undefined;
  /** The server may go on naming a time that has passed, so the log is asked for twice at most for each time. */
  private readonly askedResets = new Map<string, number>();

  override regView(): void {
    followOwned(this, this.redraw);
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.refreshBtn, () => this.refresh());
  }

  setData(mall: Mall): void {
    this.mall = mall;
    this.redraw();
  }

  /** Nothing for a mall without refresh, or while its log is on the way. */
  private get state() {
    const { mall } = this;
    const setting = mall && TimeSettingLO.get(mall.refreshTimeId);
    const log = mall && MallModule.ins.GetMallLogByMallId(mall.id);
    if (!mall || !setting || !log) return undefined;
    const { refCount = 0, freeTimes = 0, reset } = log.buyLog ?? {};
    const paidLimit = paidRefreshLimit(setting, BoundaryModule.ins.current);
    return { mallId: mall.id, setting, reset, freeTimes, paidLimit, paidLeft: Math.max(0, paidLimit - refCount) };
  }

  private redraw(): void {
    const { state } = this;
    this.timeTF.stop();
    this.textBox.visible = !!state;
    this.refreshBtn.visible = !!state?.setting.segCosts;
    if (!state) return;

    const { mallId, setting, reset, freeTimes, paidLimit, paidLeft } = state;
    const isFree = freeTimes > 0;
    const isRegaining = setting.type === REGAINING;
    this.costView.visible = !isFree;
    if (setting.segCosts) this.costView.setCost(setting.segCosts);
    this.refreshBtn.gray = !isFree && paidLeft === 0;
    this.countTF.visible = isRegaining;
    this.countTF.text = isFree ? `免费次数：${freeTimes}/${setting.freeTimes}` : `刷新次数：${paidLeft}/${paidLimit}`;
    this.captionTF.text = TIME_CAPTIONS[setting.type] ?? '自动刷新:';
    this.timeBox.visible = !isRegaining || freeTimes < setting.freeTimes;
    if (!this.timeBox.visible || !reset) return;

    this.timeTF.set(reset, () => this.askAfter(mallId, reset));
    if (reset <= TimerMgr.time) this.askAfter(mallId, reset);
  }

  private askAfter(mallId: string, reset: number): void {
    if (this.askedResets.get(mallId) === reset) return;
    this.askedResets.set(mallId, reset);
    MallModule.ins.reqBuyLog(mallId);
    this.timer.once(LATE_MS, this, this.askAgain, [mallId, reset]);
  }

  private askAgain(mallId: string, reset: number): void {
    if (MallModule.ins.GetMallLogByMallId(mallId)?.buyLog?.reset === reset) MallModule.ins.reqBuyLog(mallId);
  }

  /**
   * The goods may change by themselves while the question is open, so everything is checked again after the answer.
   * `agreed` has the time at which the goods that the player saw were to go.
   */
  private refresh(agreed?: { reset: number | null | undefined }): void {
    const { state } = this;
    if (!state) return;
    const { mallId, setting, reset, freeTimes, paidLeft } = state;
    const send = () => MallNetCmd.ins.refresh(mallId);
    const cost = setting.segCosts?.item1st;
    if (freeTimes > 0) send();
    else if (paidLeft === 0) App.tips.toast('今日刷新次数已用完');
    else if (agreed && agreed.reset !== reset) App.tips.toast('商品已刷新');
    else if (setting.segCosts?.isEnough(true)) {
      if (agreed || cost?.type !== RewardType.CURRENCY.name) send();
      else {
        const question = `是否消耗${cost.amount}${cost.parser?.getName()}刷新`;
        NoRemindConfirmWin.openUIView(mallId, question, () => this.refresh({ reset }));
      }
    }
  }
}
