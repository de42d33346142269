import { LayoutPass } from '#engine/layout/LayoutPass';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { blockTouches } from '#ui/base/blockTouches';
import { LayerMgr } from '#ui/layers/LayerMgr';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, closeButton, column, view } from '#ui/layout/pieces';
import type { PetSlotView } from '../../list/view/PetSlotView';
import { PetModule } from '../../model/PetModule';
import type { PetLineupPos } from '../../model/petTypes';
import { PetOverlayScene, shade } from '../../view/PetOverlayScene';
import { PetLineupOperateView } from './PetLineupOperateView';

const PetLineupSceneH = bind(PetOverlayScene, {
  shadeImg: shade(),
  maskBox: box({ sidedAlign: 0 }),
  sheetBox: backed(
    column(
      { wcenterX: 0, wbottom: 32, w: 656, pad: 40 },
      { operateView: view(() => PetLineupOperateView), closeBtn: closeButton({ wtop: -16, wright: -16 }) },
    ),
    LookPicture.window,
  ),
});

/** Edits one position. Its slot is lifted above the shade and shows the chosen companion. */
@component('PetLineupScene')
export class PetLineupScene extends PetLineupSceneH {
  private lifted: { slot: PetSlotView; parent: Node; x: number; y: number } | undefined;

  override onInit(): void {
    blockTouches(this.sheetBox, true);
  }

  override onShow(position: PetLineupPos, slot: PetSlotView): void {
    this.addClick(this.maskBox, this.closeSelf);
    this.addClick(this.closeBtn, this.closeSelf);
    this.lift(slot);
    App.gui.on(LayerMgr.RESIZE, this, this.onResize);
    this.operateView.setData(position, { onSelect: (pet) => slot.setData(pet), onConfirmed: () => this.closeSelf() });
  }

  override onHide(): void {
    App.gui.off(LayerMgr.RESIZE, this, this.onResize);
    if (!this.lifted) return;
    const { slot, parent, x, y } = this.lifted;
    this.lifted = undefined;
    slot.isLifted = slot.node.isTouchPaused = false;
    if (!parent.isValid) {
      slot.node.destroy();
      return;
    }
    parent.addChildLast(slot.pos(x, y));
    slot.setData(PetModule.ins.getPetByPos(slot.position));
  }

  private lift(slot: PetSlotView): void {
    const { parent, x, y } = slot;
    if (!parent) return;
    this.lifted = { slot, parent, x, y };
    slot.isLifted = true;
    this.maskBox.addChildLast(slot);
    this.placeLifted();
    slot.node.isTouchPaused = true;
  }

  private onResize(): void {
    LayoutPass.whenPlaced(() => this.placeLifted());
  }

  /** The slot stays over its own place. */
  private placeLifted(): void {
    if (!this.lifted) return;
    const { slot, parent, x, y } = this.lifted;
    const place = this.maskBox.worldToLocal(parent.localToWorld({ x, y }));
    slot.pos(place.x, place.y);
  }
}
