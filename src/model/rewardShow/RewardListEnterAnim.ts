import { ScrollView } from '#engine/controls/ScrollView';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { EaseName } from '#framework/core/Ease';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { RewardCell } from '../cell/RewardCell';
import type { BaseRewardParser } from '../reward/BaseRewardParser';

interface Rest {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
}

const START_MS = 1;
const SHAKE_AFTER_MS = 60;
/** How far a cell slides, in multiples of its size. */
const SLIDE = 1.2;

/**
 * Shows the cells of a scroll view one after another. The best ones get a bright light and shake the window; great
 * things are celebrated before the next cell starts.
 */
@component('RewardListEnterAnim')
export class RewardListEnterAnim extends Component {
  /** Where the cells come from: "right" for the end of the row, anything else for below. */
  dir = 'bottom';
  /** Time from the start of one cell to that of the next. */
  step = 66;
  oneAnimTime = 180;
  /** How far a cell slides; with 0, the distance depends on its size. */
  value = 0;
  ease: EaseName = 'circOut';
  /** Cells of this quality or a better one are highlights. */
  minQuality = 6;
  isPlayAni = false;
  private highlight: SpineComponent | null = null;
  private shake: (() => void) | null = null;
  private shakeTime = 800;
  private onComplete: (() => void) | null = null;
  private nextIndex = 0;
  private isRunning = false;
  /** Number of the run, to ignore a celebration that ends after its run. */
  private turn = 0;
  private readonly rests = new Map<Node, Rest>();

  override onDisable(): void {
    this.cancel();
    this.stopAndReset();
  }

  forcePlayAni(
    highlight: SpineComponent | null,
    shake: (() => void) | null,
    shakeTime = 500,
    onComplete: (() => void) | null = null,
  ): void {
    this.cancel();
    // Cells of an unfinished run stay where their owner has placed them since.
    this.stopAndReset(false);
    this.highlight = highlight;
    this.shake = shake;
    this.shakeTime = shakeTime;
    this.onComplete = onComplete;
    this.isPlayAni = false;
    this.playAnim();
  }

  playAnim(): void {
    if (this.isPlayAni) return;
    this.isPlayAni = this.isRunning = true;
    this.nextIndex = 0;
    this.rests.clear();
    for (const cell of this.cells) {
      this.rests.set(cell, { x: cell.x, y: cell.y, scaleX: cell.scaleX, scaleY: cell.scaleY });
      cell.alpha = 0;
    }
    this.node.alpha = 1;
    this.runNext();
  }

  /** Ends the animation at once. Things in `parsers` whose cells had not been shown yet may still be celebrated. */
  forcePlayComAni(parsers?: readonly BaseRewardParser[]): void {
    if (!this.isRunning) return;
    const from = this.nextIndex;
    this.cancel();
    for (const cell of this.cells) this.cellOf(cell)?.showEffect();
    this.stopAndReset();
    this.finish();
    const list = this.list;
    if (list.getMaxScrollOffset().y > 0) list.scrollToBottom();
    else list.scrollToTop();
    for (const parser of parsers?.slice(from) ?? []) parser.celebrate(() => {}, true);
  }

  /** Puts every cell in its final place. */
  stopAndReset(isPlaceReset = true): void {
    this.node.alpha = 1;
    for (const [cell, rest] of this.rests) {
      if (!cell.isValid) continue;
      App.Tween.clearAll(cell);
      if (isPlaceReset) cell.pos(rest.x, rest.y);
      cell.scaleXY(rest.scaleX, rest.scaleY);
      cell.alpha = 1;
    }
    this.rests.clear();
  }

  protected cellOf(node: Node): RewardCell | null {
    return node.getComponent(RewardCell);
  }

  /** The parser of what a cell has won. Other cells are no highlights and aren't celebrated. */
  protected prizeOf(node: Node): BaseRewardParser | null {
    return this.cellOf(node)?.rewardParser ?? null;
  }

  private get list(): ScrollView {
    return this.node.getComponent(ScrollView) as ScrollView;
  }

  private get cells(): readonly Node[] {
    return this.list.content?.children ?? [];
  }

  private runNext(): void {
    const cell = this.cells[this.nextIndex];
    if (!cell?.visible) {
      // The last cells are still on their way, and flash when they have arrived.
      this.finish();
      return;
    }
    this.nextIndex++;
    const parser = this.prizeOf(cell);
    const isHighlight = !!parser && parser.quality >= this.minQuality;
    const startMs = this.scrollTo(cell);
    const rest = this.rests.get(cell);
    if (rest && !isHighlight) {
      const isRow = this.dir === 'right';
      const distance = this.value || SLIDE * (isRow ? cell.w : cell.h);
      cell.pos(rest.x - (isRow ? distance : 0), rest.y - (isRow ? 0 : distance));
    }
    App.timer.once(startMs, this, this.playCell, [cell, isHighlight], false);
    const restMs = isHighlight && this.shake ? this.shakeTime : this.step;
    App.timer.once(startMs + restMs, this, this.celebrate, [parser], false);
  }

  /** Scrolls to a cell below the visible part. Returns the milliseconds until the cell may start. */
  private scrollTo(cell: Node): number {
    const { list } = this;
    const hidden = cell.h / 2 - (this.rests.get(cell)?.y ?? cell.y) - this.node.h;
    if (hidden <= 0 || hidden <= list.getScrollOffset().y) return START_MS;
    const waitMs = START_MS + this.oneAnimTime - this.step;
    App.timer.once(waitMs, this, this.scrollDown, [hidden], false);
    return waitMs + this.oneAnimTime;
  }

  private scrollDown(offset: number): void {
    this.list.scrollToOffset({ x: 0, y: offset }, this.oneAnimTime / 1000);
  }

  private playCell(cell: Node, isHighlight: boolean): void {
    if (isHighlight) {
      cell.alpha = 1;
      this.exitHighlight(cell);
      return;
    }
    const { x, y } = this.rests.get(cell) ?? cell;
    App.Tween.to(cell, { x, y, alpha: 1 }, this.oneAnimTime, this.ease, () => {
      if (cell.parent) this.cellOf(cell)?.showGetEffect();
    });
  }

  private exitHighlight(node: Node): void {
    const cell = this.cellOf(node);
    if (!node.parent || !cell?.rewardParser) return;
    if (this.shake) App.timer.once(SHAKE_AFTER_MS, this, this.shake);
    const { highlight } = this;
    if (!highlight) return;
    const space = highlight.parent ?? this.node;
    const { x, y } = space.worldToLocal(node.localToWorld({ x: 0, y: 0 }));
    highlight.pos(x, y);
    highlight.visible = true;
    highlight.offAllCaller(this);
    highlight.once(SpineEvent.COMPLETE, this, () => {
      this.hideHighlight();
      cell.showEffect();
    });
    highlight.playAni('enter');
  }

  private celebrate(parser: BaseRewardParser | null): void {
    const { turn } = this;
    const next = (): void => {
      if (this.isValid && this.turn === turn) this.runNext();
    };
    if (parser) parser.celebrate(next);
    else next();
  }

  private finish(): void {
    this.isRunning = false;
    const { onComplete } = this;
    this.onComplete = null;
    onComplete?.();
  }

  private cancel(): void {
    this.turn++;
    this.isRunning = false;
    App.timer.clearAll(this);
    this.hideHighlight();
  }

  private hideHighlight(): void {
    const { highlight } = this;
    if (!highlight?.isValid) return;
    highlight.offAllCaller(this);
    highlight.stopAni();
    highlight.visible = false;
  }
}
