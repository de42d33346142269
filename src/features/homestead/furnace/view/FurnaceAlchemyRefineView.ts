import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { GuideMgr } from '#main/guides/GuideMgr';
import { AmountPicker } from '#model/cell/AmountPicker';
import { CostList } from '#model/cell/CostList';
import { RewardCell } from '#model/cell/RewardCell';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, label, row, view } from '#ui/layout/pieces';
import { FurnaceModule, SmeltState } from '../FurnaceModule';
import { FurnaceMsg } from '../FurnaceMsg';
import { FurnaceNetCmd } from '../FurnaceNetCmd';
import { FurnaceChooseAlchemyWin } from './FurnaceChooseAlchemyWin';

const FurnaceAlchemyRefineViewH = bind(
  CBaseView,
  {
    headRow: row(
      { gap: 24 },
      {
        elixirCell: view(() => RewardCell),
        textBox: column(
          { w: 400, align: 'start', gap: 8 },
          {
            nameTF: label('', { w: 400, align: 'left', size: 28 }),
            timeTF: label('', { w: 400, align: 'left', color: Look.fadedInk }),
          },
        ),
      },
    ),
    picker: view(() => AmountPicker),
    costList: view(() => CostList),
    buttonRow: row({ gap: 24 }, { changeBtn: button('更换丹方'), smeltBtn: button('开炉炼制', { main: true }) }),
  },
  { frame: 'card', w: 696, h: 456, gap: 12 },
);

/** A recipe is chosen: how many batches, and what they take. */
@component('FurnaceAlchemyRefineView')
export class FurnaceAlchemyRefineView extends FurnaceAlchemyRefineViewH {
  override regView(): void {
    this.regViewFun(FurnaceModule.ins, FurnaceMsg.INSTALLATION_ELIXIR_SELECT, this.begin);
    followOwned(this, this.redraw);
  }

  override onShow(): void {
    this.setTap(() => FurnaceChooseAlchemyWin.openUI(), this.changeBtn);
    this.setTap(() => this.smelt(), this.smeltBtn);
    this.picker.onChange = () => this.showCosts();
    this.picker.onEnd = (isMost) => App.tips.toast(isMost ? '已达可炼制的最大数量' : '至少炼制一炉丹药');
    this.begin();
  }

  getSmeltBtn(): Button {
    return this.smeltBtn;
  }

  private get elixir() {
    return FurnaceModule.ins.elixirLo(FurnaceModule.ins.selectElixirId);
  }

  private begin(): void {
    this.picker.setRange(1, 1, 1);
    this.redraw();
  }

  private redraw(): void {
    const { elixir, picker } = this;
    if (!elixir) return;
    const product = elixir.produceReward?.item1st?.parser;
    const most = Math.max(1, FurnaceModule.ins.maxSelectNum(elixir));
    this.elixirCell.setData(product);
    this.nameTF.text = product?.getName() ?? '';
    const time = DateUtil.chineseCountDown(FurnaceModule.ins.smeltTimeOf(elixir));
    this.timeTF.text = `每炉用时${time}，可得${elixir.amount?.join('~')}颗`;
    picker.setRange(1, most, Math.min(picker.amount, most));
    this.showCosts();
  }

  private showCosts(): void {
    this.costList.setCosts(this.elixir?.costItems, this.picker.amount);
  }

  private smelt(): void {
    const { elixir, picker } = this;
    GuideMgr.ins.submitTaskOf('ElixirFormulaSelectGuide');
    if (!elixir || FurnaceModule.ins.elixiSmeltState !== SmeltState.IDLE) return;
    if (elixir.costItems?.isEnough(true, picker.amount)) FurnaceNetCmd.ins.smelt(elixir.id, picker.amount);
  }
}
