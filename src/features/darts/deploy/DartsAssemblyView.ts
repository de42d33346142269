import type { Button } from '#engine/controls/Button';
import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { followLevel } from '#model/followLevel';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';
import { darken } from '#ui/layout/darken';
import { DartsModule } from '../DartsModule';
import { DartsMsg } from '../DartsMsg';
import { DartsStateMgr } from '../DartsStateMgr';
import { inShowOrder } from '../rows';
import { followDarts } from '../view/actions';
import { summedAttrTexts } from '../view/shown';
import { DartsAssemblyViewH } from './DartsAssemblyView.h';
import { DartsPresetWin } from './DartsPresetWin';

const ATTR_COLOR = '#7BFE6E';

/** The deploy tab: the slots, and a card for every weapon of the game. */
@component('DartsAssemblyView')
export class DartsAssemblyView extends DartsAssemblyViewH {
  private readonly rows = inShowOrder(DartsConfigLO.getAll());

  override onInit(): void {
    darken(this.standBox, 0.8);
  }

  override regView(): void {
    followDarts(this, this.updateView);
    // A new level may unlock a slot.
    followLevel(this, this.updateView);
    this.regViewFun(DartsStateMgr.ins, DartsMsg.DARTS_DEPLOY_SELECT, this.offerSlots);
  }

  override onShow(): void {
    this.addClick(this.presetBtn, () => DartsPresetWin.openUI());
    this.addClick(this.oneKeyWearBtn, () => DartsStateMgr.ins.oneKeyTakeOnHandler(this.rows));
    this.addClick(this.oneKeyUpBtn, () => DartsStateMgr.ins.oneKeyUpgradeHandler());
    this.addClick(this.standBox, this.onTapBeside);
  }

  onUpdate(): void {
    this.onHideView();
    this.updateView();
    this.itemList.scrollTo(0);
  }

  onHideView(): void {
    this.endSlotChoice();
    DartsStateMgr.ins.clearCompositeFragmentIds();
  }

  getBtnGuide(): Button {
    return this.oneKeyUpBtn;
  }

  getPresetGuide(): Button {
    return this.presetBtn;
  }

  private updateView(): void {
    if (!this.visible) return;
    if (!DartsStateMgr.ins.waiting) this.endSlotChoice();
    this.slotBox.show(DartsSlotConfigLO.getAll(), (item, slot) => item.setData(slot));
    this.attrBox.show(summedAttrTexts(DartsModule.ins.getBaseAttrs()), (line, text) => line.setData(text, ATTR_COLOR));
    this.upRedImg.visible = DartsStateMgr.ins.oneKeyUpgradeRed();
    this.itemList.array = this.rows;
  }

  /** Darkens all but the slots and the card of the weapon that waits. */
  private offerSlots(): void {
    const waiting = DartsStateMgr.ins.waiting;
    if (!waiting) return;
    const card = this.itemList.getCell(Math.max(0, this.rows.indexOf(waiting.lo))) ?? this.itemList.node;
    this.standItem.setData(waiting.lo);
    this.standBox.visible = true;
    putAt(this.standItem.node, this.standBox, card);
    putAt(this.slotBox.node, this.standBox);
    this.standTF.y = this.slotBox.y - this.slotHomeBox.h / 2;
    this.attrBox.visible = false;
  }

  /** The slots lie on the shade, and their taps reach it too. */
  private onTapBeside({ target }: UITouch): void {
    if (target === this.standBox) this.endSlotChoice();
  }

  private endSlotChoice(): void {
    DartsStateMgr.ins.ReleaseCache();
    if (this.standBox.visible) putAt(this.slotBox.node, this.slotHomeBox);
    this.standBox.visible = false;
    this.attrBox.visible = true;
  }
}

/** Gives a node another parent, at the place on the screen where `model` stands. */
function putAt(node: Node, parent: Node, model = node): void {
  const { x, y } = parent.worldToLocal(model.localToWorld({ x: 0, y: 0 }));
  parent.addChildLast(node);
  node.pos(x, y);
}
