import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { button, view } from '#ui/layout/pieces';
import { WingModule } from '../WingModule';
import { WingMsg } from '../WingMsg';
import { WingNetCmd } from '../WingNetCmd';
import { WingState } from '../WingState';
import { WingCostItem } from './WingCostItem';

const WingAutoUpgradeViewH = bind(
  CBaseView,
  {
    oneKeyCostBox: view(() => WingCostItem, { x: 0, y: 48 }),
    costBox: view(() => WingCostItem, { x: 0, y: 48 }),
    oneKeyUpgradeBtn: button(
      '升级',
      { main: true, x: 0, y: -24, w: 288 },
      { levelDot: redPoint(RedPointId.WING_MAIN) },
    ),
    upgradeBtn: button('已达上限', { main: true, x: 0, y: -24, w: 288 }, { stageDot: redPoint(RedPointId.WING_MAIN) }),
  },
  { w: 560, h: 136 },
);

/** The one button of the wing's page with its price: a whole level, or the next stage. */
@component('WingAutoUpgradeView')
export class WingAutoUpgradeView extends WingAutoUpgradeViewH {
  private onReply: ((gain?: number) => void) | undefined;

  override regView(): void {
    this.regViewFun(WingModule.ins, WingMsg.WING_RECONNECT, this.startOver);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.oneKeyUpgradeBtn, this.levelUp);
    this.addClick(this.upgradeBtn, this.stageUp);
    this.startOver();
  }

  override onHide(): void {
    WingNetCmd.ins.isUpping = false;
  }

  /** The handler gets the experience of a level-up, and nothing for a new stage. */
  onChangeExp(handler: (gain?: number) => void): void {
    this.onReply = handler;
  }

  /** The one of the two buttons that is seen. */
  getUpgradeBtn(): Button {
    return this.oneKeyUpgradeBtn.visible ? this.oneKeyUpgradeBtn : this.upgradeBtn;
  }

  private startOver(): void {
    WingNetCmd.ins.isUpping = false;
    this.updateView();
  }

  private updateView(): void {
    const wing = WingModule.ins;
    const state = wing.checkState();
    const canRise = state === WingState.STAGE_UP;
    const canFeed = state === WingState.LEVEL_UP;
    const price = canRise ? wing.stageLo?.costs?.item1st : undefined;
    this.oneKeyUpgradeBtn.visible = canFeed;
    this.oneKeyCostBox.setOneKeyData(canFeed ? wing.getWingCaSo()?.item1st : undefined, wing.oneKeyTimes);
    this.upgradeBtn.visible = state === WingState.FULL || !!price;
    this.upgradeBtn.text = canRise ? '升阶' : '已达上限';
    this.upgradeBtn.gray = !canRise;
    this.costBox.setData(price);
  }

  /** With too little food the whole count is asked for all the same: the server takes what there is. */
  private levelUp(): void {
    const wing = WingModule.ins;
    const times = wing.oneKeyTimes;
    if (wing.checkState() !== WingState.LEVEL_UP || times <= 0) return;
    const short = wing.getWingCaSo()?.parserList.find((cost) => !cost.checkCost(times));
    if (short?.getTotalNum() === 0) short.notEnoughHandler();
    else WingNetCmd.ins.wingUpLv(times, (gain) => this.showReply(gain));
  }

  private stageUp(): void {
    const wing = WingModule.ins;
    if (wing.checkState() === WingState.STAGE_UP && wing.stageLo?.costs?.isEnough(true))
      WingNetCmd.ins.wingUpStage(() => this.showReply());
  }

  private showReply(gain?: number): void {
    if (!this.isValid) return;
    this.updateView();
    this.onReply?.(gain);
  }
}
