import type { Node } from '#engine/scene/Node';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { giveRoom } from '../layout/bind';

/** Room above and below a window for its currencies, a line of news and the hint how to close it. */
const MARGINS = 240;

/** Gives a window that was drawn for the usual screen its share of a higher one, for the long list in it. */
export function growWithScreen(window: Node): void {
  const { uiHeight, DesginH } = ScreenMetrics;
  const room = Math.min(2 * (uiHeight - DesginH), uiHeight - MARGINS - window.h);
  if (room > 0) giveRoom(window, room);
}
