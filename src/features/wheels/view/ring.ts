import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { createView } from '#ui/layout/bind';

export const TURN = 360;

/** Makes the slots of a wheel: the first at the top, the others clockwise, each turned to face outwards. */
export function ringOf<Item extends Component>(
  wheel: Node,
  slotClass: new () => Item,
  { count, radius }: { count: number; radius: number },
): Item[] {
  return Array.from({ length: count }, (_, index) => {
    const slot = createView(slotClass);
    const radians = (2 * Math.PI * index) / count;
    slot.pos(radius * Math.sin(radians), radius * Math.cos(radians));
    slot.node.angle = (-TURN * index) / count;
    wheel.addChildLast(slot);
    return slot;
  });
}

/** The same direction, from 0 up to 360. */
export function withinTurn(angle: number): number {
  return ((angle % TURN) + TURN) % TURN;
}
