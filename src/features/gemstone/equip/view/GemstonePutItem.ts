import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { GemLevel } from '../../model/gemRows';
import { GemstoneCompositeSelectTips } from '../../tips/GemstoneCompositeSelectTips';
import { GemSocket, PLUS } from '../../view/GemSocket';
import { type CompositeInput, EquipGemstoneCompositeMgr } from '../EquipGemstoneCompositeMgr';
import { EquipGemstoneInlayMgr } from '../EquipGemstoneInlayMgr';
import { EquipGemstoneModel } from '../EquipGemstoneModel';
import { GemstonSelectWin } from './GemstonSelectWin';

const COLORS = { enough: '#00C738', lacking: '#BF4C4C' };

/** A slot of a piece of gear, or one of the three cells of a recipe. */
@component('GemstonePutItem')
export class GemstonePutItem extends GemSocket {
  setData(slotId: number | undefined, equipId: Id | undefined): void {
    const slots = EquipGemstoneInlayMgr.ins;
    const gem = slotId === undefined ? undefined : EquipGemstoneModel.ins.getGemstoneVoBySlotId(slotId);
    if (gem) this.showGem(gem.levelLo);
    else this.showEmpty(PLUS);
    this.redImg.visible = slots.slotRed(slotId);
    this.setTap(() => {
      if (slotId && equipId && slots.isOpenSlot(slotId)) GemstonSelectWin.openUI(slotId, equipId);
      else App.tips.toast('该孔位暂未开放');
    });
  }

  /** A cell that fills itself. It shows no number for a single piece that the player has. */
  setCost(input: CompositeInput | undefined): void {
    this.showInput(input);
    if (input?.needed === 1 && input.isEnough) this.plateBox.visible = false;
    this.setTap(undefined);
  }

  /** A cell of a gem with two attributes: the player fills the first two, the third holds the material. */
  setPut(input: CompositeInput | undefined, cell: number, recipe: GemLevel): void {
    this.showInput(input);
    this.setTap(cell < 2 ? () => this.offerGems(cell, recipe) : undefined);
  }

  private showInput(input: CompositeInput | undefined): void {
    if (!input) {
      this.showEmpty(PLUS);
      return;
    }
    this.showThing(input.icon, input.quality, input.name);
    if (input.needed) this.showCount(input.owned, input.needed, input.isEnough ? COLORS.enough : COLORS.lacking);
  }

  private offerGems(cell: number, recipe: GemLevel): void {
    if (EquipGemstoneCompositeMgr.ins.candidatesOf(cell, recipe).length === 0) App.tips.toast('没有可以合成的材料');
    else void TipsMgr.show(this.stateImg, GemstoneCompositeSelectTips, cell, recipe);
  }
}
