import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import { SynthesisConfigLO } from '#tables/item/SynthesisConfigLO';
import { fitView } from '#ui/layout/bind';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { ItemNetCmd } from '../ItemNetCmd';
import { ItemComposeWinH } from './ItemComposeWin.h';

const ENOUGH = '#2D9B3A';
const LACKING = '#D53D3D';

/** Makes a thing out of its pieces. */
@component('ItemComposeWin')
export class ItemComposeWin extends ItemComposeWinH {
  static readonly MIN_NUM = 1;
  composeLO: TableRow<typeof SynthesisConfigLO> | undefined;
  curNum = 1;
  maxNum = 1;

  override onInit(): void {
    this.amountPicker.onChange = (amount) => {
      this.curNum = amount;
      this.showCost();
    };
  }

  override onShow(): void {
    this.addClick(this.composeBtn, this.compose);
  }

  override onRefresh(synthesisId: number): void {
    this.composeLO = SynthesisConfigLO.get(synthesisId);
    const output = this.composeLO?.previewReward?.parser;
    const { input } = this;
    if (!output || !input) return;
    this.headView.setParser(output);
    this.descHtml.text = output.getDescription();
    this.inputCell.setData(input);
    this.inputCell.hideAmount();
    this.inputTF.text = input.getName();
    const owned = input.getTotalNum();
    this.ownTF.fontColor = owned >= input.amount ? ENOUGH : LACKING;
    this.maxNum = Math.max(Math.floor(owned / input.amount), ItemComposeWin.MIN_NUM);
    this.curNum = this.maxNum;
    this.amountPicker.setRange(ItemComposeWin.MIN_NUM, this.maxNum, this.curNum);
    this.showCost();
    fitView(this.node);
  }

  /** The pieces that one composition uses up. */
  private get input(): BaseRewardParser | undefined {
    return this.composeLO?.costItems?.parserList[0];
  }

  private showCost(): void {
    const { input } = this;
    if (input) this.ownTF.text = `拥有：${input.getTotalNum()}/${input.amount * this.curNum}`;
  }

  private compose(): void {
    const { composeLO: row, curNum, maxNum } = this;
    if (!row) return;
    if (curNum <= 0) {
      App.tips.toast('请选择合成数量');
    } else if (curNum === maxNum && !row.costItems?.isEnough(true)) {
      App.tips.toast('合成数量不足');
    } else {
      ItemNetCmd.ins.synthesis(row.id, curNum);
      this.closeSelf();
    }
  }
}
