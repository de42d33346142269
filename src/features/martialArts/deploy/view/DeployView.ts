import type { UITouch } from '#engine/input/UITouch';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { ALL } from '../../model/MartialArtsType';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { SlotRow } from '../../model/rows/rowTypes';
import { itemInSight } from '../../view/itemInSight';
import { MartialArtsDeployMgr, type OnDeployed } from '../MartialArtsDeployMgr';
import { DeployViewH } from './DeployView.h';
import { DRAG_DISTANCE } from './MartialArtsDeplaoyOverItem';
import type { MartialArtsDeployItem } from './MartialArtsDeployItem';
import { MartialArtsSectDetailWin } from './MartialArtsSectDetailWin';

/** The slots stand in a zigzag, in the order in which they are cast. */
const SLOT_PITCH = 122;
const SLOT_SWAY = 58;

/** The footwork has a slot that takes nothing else. */
const isMovable = (row: SlotRow) => row !== MartialArtsDeployMgr.ins.qingGongLo;

/** One group of slots, above the cards that may go into them. */
export class DeployView extends DeployViewH {
  protected readonly isAssist: boolean = false;
  /** The slot under the finger, from its coming down to its lifting. */
  private pressed: MartialArtsDeployItem | undefined;
  private isDragging = false;
  private hasGuideFiltered = false;

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_UPSTAGE_CHANGE, this.updateView);
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.lotteryBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_LOTTERY_ENTER));
    this.addClick(this.recommendBtn, () => MartialArtsSectDetailWin.openUI(this.playEntries));
    this.addListener(this.moveBox, NodeEvent.TOUCH_START, this.touchStart);
    this.addListener(this.moveBox, NodeEvent.TOUCH_MOVE, this.touchMove);
    this.addListener(this.moveBox, NodeEvent.TOUCH_END, this.touchEnd);
    this.addListener(this.moveBox, NodeEvent.TOUCH_CANCEL, this.letGo);
  }

  onUpdate(): void {
    this.hasGuideFiltered = false;
    this.cardList.renderHandler = (item) => item.show(this.playEntries);
    this.typeBar.setData(MartialArtsDeployMgr.ins.typesOf(this.isAssist), () => this.showFromTop());
    this.letGo();
    this.showFromTop();
  }

  /** For guides. The first question after a showing sets the filter. */
  checkSelectType(type: string): boolean {
    const mayFilter = !this.hasGuideFiltered;
    this.hasGuideFiltered = true;
    if (mayFilter && type !== this.typeBar.selected) this.typeBar.toggle(type);
    return type === this.typeBar.selected;
  }

  getTypeBtn(type: string) {
    return this.typeBar.buttonOf(type);
  }

  /** The first card of this type whose kind is not deployed. */
  kaPaiBtn(type: string): Node | undefined {
    return this.itemOf((card) => (type === ALL || card.type === type) && !card.isWear() && !card.isWearSameBaseId());
  }

  minimumQualityKaPaiBtn(): Node | undefined {
    const weakest = MartialArtsDeployMgr.ins.minimumQualityOnlyId();
    return this.typeBar.selected === ALL ? this.itemOf((card) => card.onlyId === weakest) : undefined;
  }

  getZhidingStarKaPaiBtn(star: number): Node | undefined {
    return this.typeBar.selected === ALL ? this.itemOf((card) => !card.isWear() && card.star >= star) : undefined;
  }

  protected updateView(): void {
    if (!this.visible) return;
    this.drawSlots();
    this.cardList.array = MartialArtsDeployMgr.ins.deployMartialArtsIds(this.isAssist, this.typeBar.selected);
    WindowMgr.ins.eventSelectViewEnd();
  }

  private readonly playEntries: OnDeployed = (rowIds) => {
    for (const slot of this.moveBox.items)
      if (slot.isValid && rowIds.includes(slot.dataSource.id)) slot.playDeployAni();
  };

  private showFromTop(): void {
    this.updateView();
    this.cardList.scrollToTop(null);
  }

  private drawSlots(): void {
    const rows = MartialArtsDeployMgr.ins.deployLos(this.isAssist);
    this.moveBox.show(rows, (slot, row, index) => {
      slot.pos((index - (rows.length - 1) / 2) * SLOT_PITCH, index % 2 ? -SLOT_SWAY : SLOT_SWAY);
      if (this.isDragging && slot === this.pressed) slot.setEmpty(row);
      else slot.setData(row);
    });
  }

  private itemOf(passes: (card: MartialArtsVoData) => boolean): Node | undefined {
    return itemInSight(this.cardList, MartialArtsModule.ins.cardsOf(this.cardList.array).findIndex(passes));
  }

  private slotUnder(touch: UITouch): MartialArtsDeployItem | undefined {
    const { x, y } = this.moveBox.node.worldToLocal(touch.getUILocation());
    return this.moveBox.items.find((slot) => Math.abs(x - slot.x) <= slot.w / 2 && Math.abs(y - slot.y) <= slot.h / 2);
  }

  private touchStart(touch: UITouch): void {
    this.pressed = this.slotUnder(touch);
  }

  private touchMove(touch: UITouch): void {
    const row = this.pressed?.dataSource;
    if (!row || !isMovable(row) || !MartialArtsDeployMgr.ins.cardIn(row)) return;
    if (!this.isDragging) {
      if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) < DRAG_DISTANCE) return;
      this.isDragging = this.moveItem.visible = true;
      this.moveItem.setData(row);
      this.drawSlots();
    }
    const { x, y } = this.moveBox.node.worldToLocal(touch.getUILocation());
    this.moveItem.pos(x, y);
  }

  private touchEnd(touch: UITouch): void {
    const deploy = MartialArtsDeployMgr.ins;
    const from = this.pressed?.dataSource;
    const to = this.slotUnder(touch)?.dataSource;
    if (from && to && this.isDragging) {
      if (isMovable(to) && deploy.isUnlock(to.id, true)) void deploy.changeDeployPos(from, to, this.playEntries);
    } else if (from && from === to && deploy.isUnlock(from.id, true)) {
      void deploy.lineDown(from.id);
    }
    this.letGo();
  }

  private letGo(): void {
    this.pressed = undefined;
    this.isDragging = this.moveItem.visible = false;
    this.drawSlots();
  }
}
