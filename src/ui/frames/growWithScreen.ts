import type { Node } from '#engine/scene/Node';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { giveRoom } from '../layout/bind';

/** Height that is kept free around a window, for its currencies, a line of news and the hint below it. */
const MARGINS = 240;

/** The room that was added to each window, and the height with it. */
const given = new WeakMap<Node, { room: number; height: number }>();

/**
 * Makes a window higher on a high screen, for the long list in it. If the screen becomes lower, as when a device is
 * turned or folded, the window becomes lower again.
 */
export function growWithScreen(window: Node): void {
  const { uiHeight, DesginH } = ScreenMetrics;
  const before = given.get(window);
  const { room: had, height } = before ?? { room: 0, height: window.h };
  // The view has set its height itself, to fit its content. It gives its room back only where it would stand out.
  if (window.h !== height && window.h <= uiHeight) return;
  const drawn = window.h - had;
  const room = Math.max(0, Math.min(2 * (uiHeight - DesginH), uiHeight - MARGINS - drawn));
  // The first time even without any room: only then can a box for a view be told from others, as it is still empty.
  if (room !== had || !before) giveRoom(window, room - had);
  given.set(window, { room: window.h - drawn, height: window.h });
}
