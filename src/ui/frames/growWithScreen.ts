import type { Node } from '#engine/scene/Node';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { giveRoom } from '../layout/bind';

/** Room above and below a window for its currencies, a line of news and the hint how to close it. */
const MARGINS = 240;

/** What each window has got so far, and how high that has made it. */
const given = new WeakMap<Node, { room: number; height: number }>();

/**
 * Gives a window that was drawn for the usual screen its share of a higher one, for the long list in it. On a lower
 * screen, after a device was turned or unfolded, it gives that back.
 */
export function growWithScreen(window: Node): void {
  const { uiHeight, DesginH } = ScreenMetrics;
  const { room: had, height } = given.get(window) ?? { room: 0, height: window.h };
  // Its view has measured it by what it shows.
  if (window.h !== height) return;
  const drawn = height - had;
  const room = Math.max(0, Math.min(2 * (uiHeight - DesginH), uiHeight - MARGINS - drawn));
  if (room !== had) giveRoom(window, room - had);
  given.set(window, { room: window.h - drawn, height: window.h });
}
