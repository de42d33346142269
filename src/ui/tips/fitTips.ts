import type { ScrollView } from '#engine/controls/ScrollView';
import { Layout } from '#engine/layout/Layout';
import type { Node } from '#engine/scene/Node';
import { fitView } from '../layout/bind';

/** Half of the screen. So tips beside a point in its middle are fully visible. */
const MAX_HEIGHT = 640;

/** Makes a list in tips as high as its content, but the tips not higher than `maxHeight`. */
export function fitTips(view: Node, panel: ScrollView, maxHeight = MAX_HEIGHT): void {
  const content = panel.content as Node;
  content.getComponent(Layout)?.updateLayout();
  panel.h = content.h;
  fitView(view);
  if (view.h <= maxHeight) return;
  panel.h -= view.h - maxHeight;
  fitView(view);
}
