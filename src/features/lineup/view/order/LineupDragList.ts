import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import type { Point } from '#engine/scene/Node';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, createView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, label, title } from '#ui/layout/pieces';
import { DragComp } from '#ui/widgets/DragComp';
import { LineupMgr } from '../../LineupMgr';
import { LineupPresetMiddleware } from '../../LineupPresetMiddleware';
import { LineupPreviewItem } from './LineupPreviewItem';
import { PREVIEW_SIZE } from './LineupPreviewItem.h';

const PITCH = PREVIEW_SIZE.w + 10;

const LineupDragListH = bind(CBaseWin, {
  titleTF: title('调整顺序'),
  lineupListBox: box({ w: 560, h: PREVIEW_SIZE.h }),
  hintTF: label('把一个阵容拖到另一个上，即可互换', { size: TypeSize.small, color: Look.fadedInk }),
});

/** All lineups side by side. Dragging one onto another swaps them. */
@component('LineupDragList')
export class LineupDragList extends LineupDragListH {
  private readonly made: LineupPreviewItem[] = [];
  private cards: LineupPreviewItem[] = [];
  /** `grip` leads from the finger to the middle of the card. */
  private drag: { card: LineupPreviewItem; grip: Point } | undefined;

  override regView(): void {
    this.regViewFun(LineupMgr.ins, LineupMgr.CHANGE_LINEUP, this.showCards);
  }

  override onRefresh(): void {
    const { lineupNum } = LineupPresetMiddleware.ins;
    while (this.made.length < lineupNum) this.made.push(this.makeCard(this.made.length + 1));
    for (const card of this.made) card.visible = card.lineupType <= lineupNum;
    this.cards = this.made.slice(0, lineupNum);
    this.putBack();
    this.showCards();
  }

  override onHide(): void {
    this.drag = undefined;
  }

  private makeCard(lineupType: number): LineupPreviewItem {
    const card = createView(LineupPreviewItem);
    card.lineupType = lineupType;
    card.addComponent(DragComp).setCallback((touch) => this.pickUp(card, touch), this.carry, this.drop, this);
    this.lineupListBox.addChildLast(card);
    return card;
  }

  private showCards(): void {
    for (const card of this.cards) card.refresh();
  }

  private pickUp(card: LineupPreviewItem, touch: UITouch): void {
    const finger = this.lineupListBox.worldToLocal(touch.getUILocation());
    this.drag = { card, grip: { x: card.x - finger.x, y: card.y - finger.y } };
    card.node.setSiblingIndex(this.made.length);
  }

  /** Called when the card has just been moved to the finger: keeps it at the distance at which it was gripped. */
  private carry(): void {
    if (!this.drag) return;
    const { card, grip } = this.drag;
    card.pos(card.x + grip.x, card.y + grip.y);
    const target = this.targetOf(card);
    for (const each of this.cards) each.highlight(each === target);
  }

  private drop(): void {
    const card = this.drag?.card;
    const target = card && this.targetOf(card);
    if (card && target) LineupMgr.ins.replaceLineup(card.lineupType, target.lineupType);
    this.putBack();
  }

  private targetOf(dragged: LineupPreviewItem): LineupPreviewItem | undefined {
    return this.cards.find((card) => card !== dragged && card.intersect(dragged));
  }

  private putBack(): void {
    this.drag = undefined;
    for (const [index, card] of this.cards.entries()) {
      card.pos((index - (this.cards.length - 1) / 2) * PITCH, 0);
      card.highlight(false);
    }
  }
}
