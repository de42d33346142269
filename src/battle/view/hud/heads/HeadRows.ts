import type { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import type { HeadBox } from './HeadBox';

const PLACES = 5;
const STEP = 50;

const HeadRowsH = bind(
  CBaseView,
  { attackBox: box({ x: -328, y: 0 }), enemyBox: box({ x: 328, y: 0 }) },
  { w: 720, h: 48 },
);

/** A row of heads for each side, starting at the screen's edges. */
export abstract class HeadRows<Item> extends HeadRowsH {
  readonly attackList: HeadBox<Item>[] = [];
  readonly enemyList: HeadBox<Item>[] = [];
  protected abstract readonly boxClass: new () => HeadBox<Item>;
  protected hidesEmptySide = true;

  protected fill(attackItems: readonly Item[], enemyItems: readonly Item[]): void {
    this.fillSide(this.attackBox, this.attackList, attackItems);
    this.fillSide(this.enemyBox, this.enemyList, enemyItems);
  }

  protected flash(isMeant: (item: Item) => boolean, boxes = [...this.attackList, ...this.enemyList]): void {
    for (const head of boxes) if (head.item && isMeant(head.item)) head.flash();
  }

  private fillSide(side: Node, heads: HeadBox<Item>[], items: readonly Item[]): void {
    while (heads.length < Math.min(items.length, PLACES)) {
      const head = createView(this.boxClass);
      head.x = -Math.sign(side.x) * STEP * heads.length;
      side.addChildLast(head);
      heads.push(head);
    }
    for (const [index, head] of heads.entries()) head.setData(items[index]);
    side.visible = !this.hidesEmptySide || heads.some((head) => head.visible);
  }
}
