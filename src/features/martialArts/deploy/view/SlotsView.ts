import type { UITouch } from '#engine/input/UITouch';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { followLevel } from '#model/followLevel';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import type { OnDeployed, SlotLineup } from '../SlotLineup';
import { DeployViewH } from './DeployView.h';
import { DRAG_DISTANCE } from './MartialArtsDeplaoyOverItem';
import type { MartialArtsDeployItem } from './MartialArtsDeployItem';

/** The slots stand in a zigzag, in the order in which they are cast. */
const SLOT_PITCH = 114;
const SLOT_SWAY = 64;

/** One group of slots, above the cards that may go into them. */
export abstract class SlotsView extends DeployViewH {
  protected readonly isAssist: boolean = false;
  abstract readonly lineup: SlotLineup;
  readonly showsAwaited: boolean = false;
  readonly showsSlots: boolean = false;
  /** The slot under the finger, from its coming down to its lifting. */
  private pressed: MartialArtsDeployItem | undefined;
  /** The card that stood in that slot when the finger came down. */
  private heldId: number | undefined;
  private isDragging = false;

  readonly playEntries: OnDeployed = (rowIds) => {
    for (const slot of this.moveBox.items)
      if (slot.isValid && rowIds.includes(slot.dataSource.id)) slot.playDeployAni();
  };

  abstract drawCard(cell: MartialArtsBaseCell, onlyId: number): void;

  abstract openCard(onlyId: number): void;

  /** A new level may open a slot. */
  override regView(): void {
    followLevel(this, this.updateView);
  }

  override onShow(): void {
    this.addListener(this.moveBox, NodeEvent.TOUCH_START, this.touchStart);
    this.addListener(this.moveBox, NodeEvent.TOUCH_MOVE, this.touchMove);
    this.addListener(this.moveBox, NodeEvent.TOUCH_END, this.touchEnd);
    this.addListener(this.moveBox, NodeEvent.TOUCH_CANCEL, this.letGo);
  }

  onUpdate(): void {
    this.cardList.renderHandler = (item) => item.show(this);
    this.typeBar.setData(this.lineup.typesOf(this.isAssist), () => this.showFromTop());
    this.letGo();
    this.showFromTop();
  }

  updateView(): void {
    if (!this.visible) return;
    this.drawSlots();
    this.cardList.array = this.lineup.deployMartialArtsIds(this.isAssist, this.typeBar.selected);
    WindowMgr.ins.eventSelectViewEnd();
  }

  private showFromTop(): void {
    this.updateView();
    this.cardList.scrollToTop(null);
  }

  private drawSlots(): void {
    const rows = this.lineup.deployLos(this.isAssist);
    this.moveBox.show(rows, (slot, row, index) => {
      slot.lineup = this.lineup;
      slot.pos((index - (rows.length - 1) / 2) * SLOT_PITCH, index % 2 ? -SLOT_SWAY : SLOT_SWAY);
      if (this.isDragging && slot === this.pressed) slot.setEmpty(row);
      else slot.setData(row);
    });
  }

  private slotUnder(touch: UITouch): MartialArtsDeployItem | undefined {
    const { x, y } = this.moveBox.node.worldToLocal(touch.getUILocation());
    return this.moveBox.items.find((slot) => Math.abs(x - slot.x) <= slot.w / 2 && Math.abs(y - slot.y) <= slot.h / 2);
  }

  private idIn(slot: MartialArtsDeployItem | undefined): number | undefined {
    return slot && this.lineup.cardIn(slot.dataSource)?.onlyId;
  }

  private touchStart(touch: UITouch): void {
    this.pressed = this.slotUnder(touch);
    this.heldId = this.idIn(this.pressed);
  }

  private touchMove(touch: UITouch): void {
    const row = this.pressed?.dataSource;
    if (!row || !this.lineup.isMovable(row) || !this.lineup.cardIn(row)) return;
    if (!this.isDragging) {
      if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) < DRAG_DISTANCE) return;
      this.isDragging = this.moveItem.visible = true;
      this.moveItem.lineup = this.lineup;
      this.moveItem.setData(row);
      this.drawSlots();
    }
    const { x, y } = this.moveBox.node.worldToLocal(touch.getUILocation());
    this.moveItem.pos(x, y);
  }

  private touchEnd(touch: UITouch): void {
    const { lineup } = this;
    // The answer to an earlier change may have put another card there meanwhile.
    const from = this.idIn(this.pressed) === this.heldId ? this.pressed?.dataSource : undefined;
    const to = this.slotUnder(touch)?.dataSource;
    if (from && to && this.isDragging) {
      if (lineup.isMovable(to) && lineup.isUnlock(to.id, true)) void lineup.changeDeployPos(from, to, this.playEntries);
    } else if (from && from === to && lineup.isUnlock(from.id, true)) {
      void lineup.lineDown(from.id);
    }
    this.letGo();
  }

  private letGo(): void {
    this.pressed = undefined;
    this.isDragging = this.moveItem.visible = false;
    this.drawSlots();
  }
}
