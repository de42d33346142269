import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { DarkSingleModule } from '../DarkSingleModule';
import type { DarkSingleStageVo } from '../DarkSingleStageVo';
import { DarkSingleCardItem } from './DarkSingleCardItem';
import { CARD, StageColumn, VIEW_HEIGHT } from './StageColumn';

const GLIDE_MS = 500;
const DRAG_RATE = 0.5;
/** A finger that has moved further than this has not tapped a card. */
const TAP_RANGE = 16;

const DarkSingleStageScrollH = bind(
  CBaseView,
  { container: box({ x: 0, y: 0, w: 720, h: 760 }) },
  { w: 720, h: VIEW_HEIGHT },
);

/** The ladder of the stages: their cards on a path that is dragged towards the player. */
@component('DarkSingleStageScroll')
export class DarkSingleStageScroll extends DarkSingleStageScrollH {
  onSelect: ((stage: DarkSingleStageVo) => void) | null = null;
  onShowInfo: ((stage: DarkSingleStageVo, card: DarkSingleCardItem) => void) | null = null;

  /** The last stage first. */
  private readonly cards: DarkSingleCardItem[] = [];
  private column = new StageColumn(0);
  private offset = 0;
  private dragged = 0;

  override onInit(): void {
    this.container.on(NodeEvent.TOUCH_START_CAPTURE, this, () => {
      this.dragged = 0;
    });
    this.container.on(NodeEvent.TOUCH_MOVE, this, this.drag);
  }

  override onHide(): void {
    App.Tween.clearAll(this);
  }

  get scrollOffsetY(): number {
    return this.offset;
  }

  set scrollOffsetY(value: number) {
    this.offset = this.column.clamp(value);
    for (const [index, y] of this.column.placesAt(this.offset).entries()) this.cards[index]?.followPath(y);
  }

  init(stages: readonly DarkSingleStageVo[]): void {
    for (const [index, stage] of [...stages].reverse().entries()) {
      const card = this.cards[index] ?? this.addCard();
      card.setData(stage);
    }
    this.column = new StageColumn(stages.length);
    this.scrollOffsetY = this.column.highest;
  }

  /** With `instant` it glides only the last half card. */
  selected(stageId: number, instant = false): void {
    for (const card of this.cards) card.selected = card.stage?.id === stageId;
    const scrollOffsetY = this.getY(stageId);
    App.Tween.clearAll(this);
    if (instant) this.scrollOffsetY = scrollOffsetY + CARD.h / 2;
    App.Tween.to<DarkSingleStageScroll>(this, { scrollOffsetY }, GLIDE_MS, 'linearNone');
  }

  private getY(stageId: number): number {
    return this.column.offsetOf(this.cards.findIndex((card) => card.stage?.id === stageId));
  }

  private addCard(): DarkSingleCardItem {
    const card = createView(DarkSingleCardItem, 'DarkSingleCardItem');
    card.onTap = (stage, isInfo) => {
      if (this.dragged > TAP_RANGE) return;
      if (isInfo) this.onShowInfo?.(stage, card);
      else this.onSelect?.(stage);
    };
    this.cards.push(card);
    this.container.addChildLast(card);
    return card;
  }

  private drag({ deltaY }: UITouch): void {
    this.dragged += Math.abs(deltaY);
    App.Tween.clearAll(this);
    this.scrollOffsetY = Math.min(this.offset + DRAG_RATE * deltaY, this.getY(DarkSingleModule.ins.lowestStageId));
  }
}
