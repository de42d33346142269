import type { Node } from '#engine/scene/Node';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { arrangeView } from '../layout/bind';

/** Room above and below a window for its currencies, a line of news and the hint how to close it. */
const MARGINS = 240;

/** Gives a window that was drawn for the usual screen its share of a higher one, for the lists in it. */
export function growWithScreen(...nodes: Node[]): void {
  const { uiHeight, DesginH } = ScreenMetrics;
  for (const node of nodes) {
    const room = Math.min(2 * (uiHeight - DesginH), uiHeight - MARGINS - node.h);
    if (room <= 0) continue;
    node.h += room;
    arrangeView(node);
  }
}
