import type { Component } from '#engine/scene/Component';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';

/** Units from which on a finger scrolls the list instead of pressing a candidate. */
const SCROLL_DISTANCE = 10;

/** A press is a tap or a long press, never both. */
export function onPress(item: Component, tap: () => void, longPress: () => void): void {
  const press = item.addComponent(LongPressBtn);
  press.dragDistance = SCROLL_DISTANCE;
  press.onClick = tap;
  press.onLongPressDown = longPress;
}
