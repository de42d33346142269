import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { followOwned } from '#model/followOwned';
import { bonusText, valueText } from '../attrTexts';
import { VeinAcupointState as State } from '../VeinAcupointState';
import type { VeinAcupointVo } from '../VeinAcupointVo';
import { VeinHelper } from '../VeinHelper';
import { VeinModule } from '../VeinModule';
import { VeinMsg } from '../VeinMsg';
import { VeinNetCmd } from '../VeinNetCmd';
import type { VeinPointItemVo } from '../VeinPointItemVo';
import type { VeinElixirItem } from './VeinElixirItem';
import { VeinOperateViewH } from './VeinOperateView.h';

const CAPTIONS: Partial<Record<State, string>> = {
  [State.CANWENYANG]: '温养穴位',
  [State.WENYANGLEVELMAX]: '已圆满',
  [State.LEVELMAX]: '已大成',
};

/** The one thing that can be done with an acupoint: a strike with a chosen elixir, or warming. */
@component('VeinOperateView')
export class VeinOperateView extends VeinOperateViewH {
  private acupoint: VeinAcupointVo | undefined;
  /** The player's choice outlasts the warming between two strikes. */
  private elixir: VeinPointItemVo | undefined;

  override regView(): void {
    followOwned(this, this.updateBottomView);
    this.regViewFun(VeinModule.ins, VeinMsg.COMPOSE_VEIN, this.refresh);
  }

  override onShow(): void {
    this.addClick(this.chongAcupointsBtn, this.operate);
  }

  override onHide(): void {
    this.acupoint = this.elixir = undefined;
  }

  setData(acupoint: VeinAcupointVo): void {
    this.acupoint = acupoint;
    this.refresh();
  }

  /** For the guide: the cell to be used. */
  getFirstItemBox(): VeinElixirItem | undefined {
    const { acupoint } = this;
    const cells = this.itemContentBox.items;
    if (!acupoint || acupoint.getState() === State.CANWENYANG) return cells[0];
    return cells[VeinModule.ins.veinItemByLevel(acupoint.level).findIndex((kind) => kind.isEnoughFor(acupoint))];
  }

  /** Another elixir takes the place of one that was used up or composed away. */
  private refresh(): void {
    const { acupoint } = this;
    if (acupoint && awaitsStrike(acupoint)) this.elixir = VeinHelper.ins.elixirFor(acupoint, this.elixir);
    this.updateBottomView();
  }

  private updateBottomView(): void {
    const { acupoint } = this;
    if (!acupoint) return;
    const state = acupoint.getState();
    this.redImg.visible = acupoint.canStrike || acupoint.canWarm;
    this.chongAcupointsBtn.text = CAPTIONS[state] ?? '冲击穴位';
    this.descTF.text = obstacleOf(acupoint);
    this.chongAcupointsBtn.gray = this.descTF.text !== '';
    this.gainTF.text = awaitsStrike(acupoint) ? gainOf(acupoint) : '';
    this.conditionBox.visible = awaitsStrike(acupoint) && !!this.elixir;
    this.warmConditionBox.visible = state === State.CANWENYANG;
    if (this.conditionBox.visible && this.elixir) this.updateCost(acupoint, this.elixir);
    if (state === State.CANWENYANG) this.showWarming(acupoint);
    else this.showElixirs(acupoint, state === State.CANCHONG ? VeinModule.ins.veinItemByLevel(acupoint.level) : []);
    GuideMgr.ins.delayUpDis();
  }

  private updateCost({ lvConfig }: VeinAcupointVo, { reward, config }: VeinPointItemVo): void {
    const elixirs = { type: reward.type, code: reward.code, amount: lvConfig?.num ?? 0 };
    this.costContentBox.show([elixirs, ...(lvConfig?.otherCosts?.list ?? [])], (cell, cost) => cell.setCost(cost));
    this.successRateTF.text = `成功率：${StringUtil.num2Per(config.rate, 0)}`;
  }

  private showElixirs(acupoint: VeinAcupointVo, kinds: readonly VeinPointItemVo[]): void {
    this.itemContentBox.show(kinds, (cell, kind) => {
      cell.setData(kind, () => {
        this.elixir = kind;
        this.updateBottomView();
      });
      cell.selected = kind === this.elixir;
      cell.redPoint = acupoint.canStrike && kind.isEnoughFor(acupoint);
    });
  }

  private showWarming(acupoint: VeinAcupointVo): void {
    const { warmLvConfig, warmAttr, warmFixeValue } = acupoint;
    this.itemContentBox.show(warmLvConfig?.costItem ? [warmLvConfig.costItem] : [], (cell, cost) => {
      cell.setData(cost);
      cell.redPoint = acupoint.canWarm;
    });
    if (!warmAttr) {
      App.log.error(`PlayValuesLO.get(${acupoint.config?.warmFixeValue}) is null`);
      return;
    }
    const value = warmAttr.isRate ? StringUtil.num2Per(warmFixeValue, 0) : warmFixeValue;
    this.additionTF.text = `${warmAttr.proName}+${value}`;
    this.progress.progress = acupoint.warmProgress;
  }

  private operate(): void {
    GuideTaskModel.ins.submitTask();
    const { acupoint } = this;
    if (!acupoint) return;
    const obstacle = obstacleOf(acupoint);
    if (obstacle) App.tips.toast(obstacle);
    else if (acupoint.getState() === State.CANCHONG) this.strike(acupoint);
    else if (acupoint.warmLvConfig?.costItem?.isEnough(true) ?? true) VeinNetCmd.ins.warm(acupoint);
  }

  private strike(acupoint: VeinAcupointVo): void {
    const { elixir } = this;
    const { num = 0, otherCosts } = acupoint.lvConfig ?? {};
    if (!elixir) App.tips.toast('请选择要冲穴道具');
    else if (elixir.reward.isEnough(true, num) && (otherCosts?.isEnough(true) ?? true))
      VeinNetCmd.ins.chongAcupoints(acupoint, elixir.id);
  }
}

function awaitsStrike(acupoint: VeinAcupointVo): boolean {
  return [State.CANCHONG, State.WENYANGMAXBUTNOTCHONG].includes(acupoint.getState());
}

/** What a strike that succeeds makes of the acupoint's attribute. */
function gainOf({ name, lvConfig, nextLvConfig }: VeinAcupointVo): string {
  const next = nextLvConfig?.fixedValues?.[0];
  if (!next) return '';
  const now = lvConfig?.fixedValues?.find(({ type }) => type === next.type);
  return `${name}：${now ? `${bonusText(now)} → +${valueText(next)}` : bonusText(next)}`;
}

/** Why nothing can be done; empty when something can. */
function obstacleOf(acupoint: VeinAcupointVo): string {
  switch (acupoint.getState()) {
    case State.CANCHONG:
    case State.CANWENYANG:
      return '';
    case State.LEVELMAX:
      return '该穴位修炼达至大成';
    case State.WENYANGLEVELMAX:
      return '该穴位修炼已达圆满，无须再修炼';
    default:
      return acupoint.previous ? '前置穴位未完成冲穴' : '经脉重数不足';
  }
}
