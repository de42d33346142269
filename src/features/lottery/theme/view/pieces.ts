import { Widget } from '#engine/layout/Widget';
import { Mask } from '#engine/render/Mask';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { Piece, type Pieces } from '#ui/layout/Piece';
import { box, image } from '#ui/layout/pieces';

/** The night around a prize or a boss. It takes what its column has left, and what keeps to its edges goes with them. */
export function nightStage<C extends Pieces>(name: string, children: C) {
  const skyImg = image(`bg_stage_${name}`, { x: 0, y: 80, w: 640, h: 1422 });
  const stage = box({ w: 640, grow: true }, { skyImg, ...children });
  const make = (nodeName: string) => {
    const { node } = stage.make(nodeName).addComponent(Mask);
    node.on(NodeEvent.SIZE_CHANGED, node, () => {
      for (const child of node.children) child.getComponent(Widget)?.windowResized();
    });
    return node;
  };
  return new Piece(make, stage.place, stage.more);
}
