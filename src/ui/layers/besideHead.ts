import { ModalLayer } from './ModalLayer';
import { ScreenMetrics } from './ScreenMetrics';

/** From the upper edge of a window: its currencies hang above, the ribbon of its title reaches below. */
const HEAD = 80;

/**
 * Where news of this height leaves title and currencies of the topmost window to be read: above both, or right below
 * them when a high window has no room there. Counted from the top of the screen; undefined while no window is open.
 */
export function besideHead(height: number): number | undefined {
  const top = ModalLayer.ins.getLastPanelSign();
  if (!top?.node || !top.config.vacancy) return undefined;
  const edge = (ScreenMetrics.uiHeight - top.node.h) / 2 - top.node.y;
  const above = edge - HEAD - height;
  return above >= 0 ? above : edge + HEAD;
}
