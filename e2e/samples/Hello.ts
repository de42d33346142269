import { Node } from '#engine/scene/Node';
import { Label } from '#engine/text/Label';
import type { Sample } from '../Sample';

/** The smallest sample: one text on paper. */
export const sample: Sample = ({ root }) => {
  const node = new Node('hello');
  const label = node.addComponent(Label);
  label.text = '江湖';
  label.fontColor = '#2b2622';
  root.addChildLast(node);
};
