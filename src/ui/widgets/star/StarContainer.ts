import { Layout } from '#engine/layout/Layout';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { NXImage } from '../NXImage';
import { StarImage } from './StarImage';
import { StarType } from './StarType';
import { emptySlotPicture, starPicture } from './starPictures';

const ROW_LENGTH = 5;

/**
 * Draws a number of stars in one row of five. Beyond that, stars are replaced by those of the next tier, so seven stars
 * are two of the second tier and three of the first.
 */
export class StarContainer {
  private drawn = 0;

  private constructor(
    readonly parent: Node,
    readonly renderFunc: ((slot: Node) => void) | null,
  ) {}

  /** The node needs a layout component, which places the stars. `renderFunc` is called for every place. */
  static create(parent: Node, renderFunc: ((slot: Node) => void) | null = null): StarContainer {
    if (!parent.getComponent(Layout)) {
      App.log.error(`${parent.name}节点缺少Layout组件, 注意：本组件不帮忙调整位置！`);
    }
    return new StarContainer(parent, renderFunc);
  }

  /** Shows only stars. */
  render(type: StarType, count = 0): void {
    this.draw(() => this.drawRow(type, count, false));
  }

  /** Also shows the places of missing stars. */
  renderOpt(type: StarType, count = 0): void {
    this.draw(() => this.drawRow(type, count, true));
  }

  /** The same for a row with another number of places. */
  renderGroupOpt(type: StarType, count: number, rowLength: number, showsEmpty: boolean): void {
    this.draw(() => {
      const isFull = count % rowLength === 0;
      const tier = isFull ? count / rowLength : Math.floor(count / rowLength);
      const upper = isFull ? rowLength : count % rowLength;
      this.drawSlots(upper, starPicture(type, tier));
      if (type === StarType.GROUP_FIGHTING && !showsEmpty) return;
      this.drawSlots(rowLength - upper, showsEmpty ? emptySlotPicture(type, count) : starPicture(type, tier - 1));
    });
  }

  private drawRow(type: StarType, count: number, showsEmpty: boolean): void {
    const upper = count % ROW_LENGTH;
    const tier = Math.floor(count / ROW_LENGTH);
    const isMartialArts = type === StarType.MARTIAL_ARTS;
    this.drawSlots(upper, starPicture(type, tier));
    if (!isMartialArts && upper >= count) return;
    if (isMartialArts && !showsEmpty && (upper !== 0 || count <= 0)) return;
    const isFullRow = isMartialArts && upper === 0 && count > 0;
    const rest = showsEmpty && !isFullRow ? emptySlotPicture(type, count) : starPicture(type, tier - 1);
    this.drawSlots(ROW_LENGTH - upper, rest);
  }

  /** Draws the row from its first place on, and hides the rest of an earlier one. */
  private draw(run: () => void): void {
    if (!this.parent.active) return;
    this.drawn = 0;
    run();
    for (const child of this.parent.children.slice(this.drawn)) child.visible = false;
  }

  private drawSlots(count: number, picture: string): void {
    for (let i = 0; i < count; i++) {
      const slot = this.parent.getChildAt(this.drawn) ?? new StarImage('star');
      const image = slot.getComponent(NXImage);
      if (image) image.skin = picture;
      slot.visible = true;
      this.parent.addChildAt(slot, this.drawn);
      this.drawn++;
      this.renderFunc?.(slot);
    }
  }
}
