import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpPickWin } from '#features/speedUp/SpeedUpPickWin';
import { WaitBar } from '#features/speedUp/WaitBar';
import { GuideMgr } from '#main/guides/GuideMgr';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, label, row, view } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { FurnaceModule, SmeltState } from '../FurnaceModule';
import { FurnaceMsg } from '../FurnaceMsg';
import { FurnaceNetCmd } from '../FurnaceNetCmd';

const FurnaceAlchemyRefiningViewH = bind(
  CBaseView,
  {
    headRow: row(
      { gap: 24 },
      {
        elixirCell: view(() => RewardCell),
        textBox: column(
          { w: 400, align: 'start', gap: 8 },
          {
            nameTF: label('', { w: 400, align: 'left', size: TypeSize.large }),
            stateTF: label('', { w: 400, align: 'left', color: Look.fadedInk }),
          },
        ),
      },
    ),
    batchBar: view(() => WaitBar, { w: 560, h: 48 }),
    buttonRow: row(
      { gap: 24, live: true },
      {
        cancelBtn: button('熄火', { w: 184 }),
        speedBtn: button('加速炼制', { w: 184 }),
        collectBtn: button('领取', { main: true, w: 184 }),
      },
    ),
  },
  { frame: 'card', w: 696, h: 456, gap: 32 },
);

/** The fire burns, or elixirs wait. What is ready can be taken out while the rest goes on. */
@component('FurnaceAlchemyRefiningView')
export class FurnaceAlchemyRefiningView extends FurnaceAlchemyRefiningViewH {
  override regView(): void {
    this.regViewFun(FurnaceModule.ins, Object.values(FurnaceMsg), this.redraw);
  }

  override onShow(): void {
    this.setTap(() => this.cancel(), this.cancelBtn);
    this.setTap(() => this.hurry(), this.speedBtn);
    this.setTap(() => this.collect(), this.collectBtn);
    this.redraw();
  }

  /** For guides. */
  getSmeltBtn(): Button {
    return this.collectBtn.visible ? this.collectBtn : this.speedBtn;
  }

  private redraw(): void {
    const { elixiSmeltInfo: smelt, currentElixirLo: elixir, elixiSmeltState, canCollectAmount } = FurnaceModule.ins;
    if (!smelt) return;
    const isRunning = elixiSmeltState === SmeltState.RUNNING;
    const product = elixir?.produceReward?.item1st?.parser;
    this.elixirCell.setData(product);
    this.nameTF.text = product?.getName() ?? '';
    this.stateTF.text = `${isRunning ? '炼制中' : '炼制完成'} ${smelt.finishAmount}/${smelt.amount}炉`;
    this.batchBar.show({ endTime: smelt.singleEndTime, totalMs: FurnaceModule.ins.singleSmeltTime });
    this.cancelBtn.visible = this.speedBtn.visible = isRunning;
    this.collectBtn.visible = canCollectAmount > 0;
  }

  private collect(): void {
    if (FurnaceModule.ins.canCollectAmount === 0) return;
    FurnaceNetCmd.ins.collect();
    GuideMgr.ins.submitTaskOf('ElixirReceiveGuide');
  }

  private hurry(): void {
    SpeedUpPickWin.openUI({
      endTime: () => FurnaceModule.ins.elixiSmeltInfo?.finishTime ?? 0,
      totalMs: FurnaceModule.ins.totalSmeltTime,
      use: (itemId, count, close) => FurnaceNetCmd.ins.speedUp(itemId, count, close),
    });
  }

  private cancel(): void {
    const { finishAmount = 0, amount = 0 } = FurnaceModule.ins.elixiSmeltInfo ?? {};
    const question = `当前丹药已完成${finishAmount}/${amount}，是否确认取消炼制？`;
    const hint = '<size=24><color=#808FA3>(未完成的炼丹材料将会全部返回)</color></size>';
    ConfirmWin.openTips(`${question}<br/>${hint}`, () => {
      if (FurnaceModule.ins.elixiSmeltState === SmeltState.RUNNING) FurnaceNetCmd.ins.cancel();
    });
  }
}
