import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { GemstoneNetCmd } from '../../GemstoneNetCmd';
import { GemstoneModule } from '../../model/GemstoneModule';
import { GemPickWin } from './GemPickWin';

/** One slot of a card. It closes as it sends: the tab behind it shows the result. */
@component('MartialArtsGemstoneDeployWin')
export class MartialArtsGemstoneDeployWin extends GemPickWin {
  private cardId = 0;
  private slot = 0;
  private onInlaid: (() => void) | undefined;
  private isGuided = false;

  override regView(): void {
    followReconnection(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.inlay);
    this.addClick(this.detachBtn, this.detach);
  }

  override onRefresh(cardId: number, slot: number, onInlaid?: () => void): void {
    this.cardId = cardId;
    this.slot = slot;
    this.onInlaid = onInlaid;
    this.updateView();
  }

  /** Once a guide has asked for it, pressing it ends the guide's task. */
  getSureBtn() {
    this.isGuided = true;
    return this.sureBtn;
  }

  private updateView(): void {
    const model = GemstoneModule.ins;
    const worn = model.stock.wornIn(this.cardId, this.slot);
    this.showSlot(worn, model.getNoWearGemstoneInfos(this.cardId, worn?.onlyId), '镶嵌');
  }

  private inlay(): void {
    if (this.isGuided) GuideMgr.ins.submitTaskOf('MartialArtsGemstoneWearGuide');
    const { cardId, slot, chosen, onInlaid } = this;
    const onlyId = chosen?.onlyIds[0];
    const worn = GemstoneModule.ins.stock.wornIn(cardId, slot);
    if (!chosen || !onlyId) App.tips.toast('请先选择注解');
    else if (worn?.gemstoneType === chosen.type && worn.level === chosen.level) {
      App.tips.toast('已穿戴该类型等级的注解，无需替换');
    } else {
      const send = () => GemstoneNetCmd.ins.singleInlay(cardId, slot, onlyId, onInlaid);
      this.change(onlyId, '本次操作将会降低感悟效果等级，是否确认替换', send);
    }
  }

  private detach(): void {
    const { cardId, slot } = this;
    if (!GemstoneModule.ins.stock.wornIn(cardId, slot)) return;
    this.change(undefined, '本次操作将会降低感悟效果等级，是否确认卸下', () => GemstoneNetCmd.ins.unload(cardId, slot));
  }

  /** Asks first when the style would lose a level by it. */
  private change(onlyId: string | undefined, warning: string, send: () => void): void {
    const sendAndClose = () => {
      send();
      this.closeSelf();
    };
    if (GemstoneModule.ins.checkIsNeedResetStyleOrLowerLv(this.cardId, this.slot, onlyId)) {
      ConfirmWin.openUIView(warning, sendAndClose);
    } else sendAndClose();
  }
}
