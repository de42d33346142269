import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { followOwned } from '#model/followOwned';
import { VeinConfigValueLO } from '#tables/vein/VeinConfigValueLO';
import { VeinHelper } from '../VeinHelper';
import { VeinModule } from '../VeinModule';
import { VeinMsg } from '../VeinMsg';
import { VeinNetCmd } from '../VeinNetCmd';
import type { VeinPointItemVo } from '../VeinPointItemVo';
import { COMPOSE_SLOTS } from '../view/VeinElixirItem';
import { VeinItemComposeWinH } from './VeinItemComposeWin.h';

const SLOTS = Array.from({ length: COMPOSE_SLOTS }, (_, index) => index);

/** Composes elixirs of one kind into a better one: the more of them, the surer. */
@component('VeinItemComposeWin')
export class VeinItemComposeWin extends VeinItemComposeWinH {
  /** The level that is chosen in the menu; nothing for all levels. */
  private level: number | undefined;
  private kind: VeinPointItemVo | undefined;
  private filled = new Set<number>();

  override regView(): void {
    this.regViewFun(VeinModule.ins, VeinMsg.COMPOSE_VEIN, this.startOver);
    followReconnection(this, this.startOver);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.composeBtn, this.compose);
    this.addClick(this.oneKeyBtn, () => VeinHelper.ins.oneKeyCompose(this.level));
    this.menu.setMenu(VeinHelper.ins.getCompositionMenu(), ({ data }) => this.showLevel(data));
    this.panel.renderHandler = (cell, index) => {
      const kind = this.panel.getItem(index) as VeinPointItemVo;
      cell.setComposeData(kind, kind === this.kind ? this.filled.size : 0, () => this.choose(kind));
      cell.selected = kind === this.kind;
    };
    this.level = undefined;
    this.startOver();
  }

  private startOver(): void {
    this.fillMap(undefined);
    this.showLevel(this.level);
  }

  private showLevel(level: number | undefined): void {
    this.level = level;
    this.updateView();
    this.panel.scrollTo(0);
  }

  private fillMap(kind: VeinPointItemVo | undefined): void {
    this.kind = kind;
    this.filled = new Set(SLOTS.slice(0, kind?.totalNum ?? 0));
  }

  private choose(kind: VeinPointItemVo): void {
    this.fillMap(kind === this.kind ? undefined : kind);
    this.updateView();
  }

  /** Doesn't look at the stock: the server refuses what is too much. */
  private onBoxSelect(slot: number): void {
    if (!this.filled.delete(slot) && this.kind) this.filled.add(slot);
    if (this.filled.size === 0) this.kind = undefined;
    this.updateView();
  }

  private updateView(): void {
    const { kind, level, filled } = this;
    const quality = ({ reward }: VeinPointItemVo) => reward.parser?.quality ?? 0;
    const kinds = level === undefined ? VeinModule.ins.veinItems : VeinModule.ins.veinItemByLevel(level);
    const product = kind?.compositeItem?.parser;
    this.panel.array = kinds
      .filter((each) => each.totalNum > 0 && each.compositeItem)
      .sort((a, b) => quality(a) - quality(b));
    this.itemBoxes.show(SLOTS, (item, slot) =>
      item.setData(filled.has(slot) ? kind : undefined, () => this.onBoxSelect(slot)),
    );
    this.rateTF.text = StringUtil.num2Per(VeinConfigValueLO.COMPOSITION_RATE?.[filled.size - 1] ?? 0, 0);
    this.nameTF.text = product?.getName() ?? '选择丹药放入';
    this.composeResultImg.skin = product?.getShowImg(120, 120) ?? '';
  }

  private compose(): void {
    const { kind, filled } = this;
    if (!kind) App.tips.toast('请放入要合成的丹药');
    else if (filled.size < 2) App.tips.toast('至少放入两颗丹药');
    else VeinNetCmd.ins.composition([kind.id], [filled.size]);
  }
}
