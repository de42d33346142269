import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import { GemstoneModule } from '../../model/GemstoneModule';
import type { GemSlot } from '../../model/gemRows';
import { GemSocket, LOCK, PLUS } from '../../view/GemSocket';
import { MartialArtsGemstoneDeployWin } from './MartialArtsGemstoneDeployWin';

const MarGemstoneItemH = bind(GemSocket, {
  conditionTF: label('', { x: 0, y: -36, anchorY: 1, w: 128, wrap: true, size: TypeSize.small, ...ON_PICTURE }),
});

/** One slot of a card. */
@component('MarGemstoneItem')
export class MarGemstoneItem extends MarGemstoneItemH {
  private cardId = 0;
  private slot: GemSlot | undefined;

  override onShow(): void {
    this.addClick(this, this.open);
  }

  setData(cardId: number, slot: GemSlot): void {
    this.cardId = cardId;
    this.slot = slot;
    const gem = GemstoneModule.ins.stock.wornIn(cardId, slot.id);
    const isOpen = ConditionMgr.checkCondition(slot.condition);
    if (gem) this.showGem(gem.levelLo);
    else this.showEmpty(isOpen ? PLUS : LOCK);
    this.conditionTF.text = gem || isOpen ? '' : ConditionMgr.conditionDesc(slot.condition);
    this.redImg.visible = GemstoneModule.ins.marGemstoneIsRed(cardId, slot);
  }

  playAni(): void {
    if (this.isValid) void playOnce(this.uiSpine, 'liupai_xuangqian_jihuo', 'xuangqian');
  }

  private open(): void {
    if (!this.slot || !ConditionMgr.checkCondition(this.slot.condition, true)) return;
    MartialArtsGemstoneDeployWin.openUI(this.cardId, this.slot.id, () => this.playAni());
  }
}
