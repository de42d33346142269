import { ScrollView } from '#engine/controls/ScrollView';
import { Mask } from '#engine/render/Mask';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { EdgeShade } from '../../list/EdgeShade';
import { FlowBox, type FlowOptions } from '../FlowBox';
import { type Box, type NoPieces, type Part, Piece, type Pieces, type Place } from '../Piece';

export interface ScrollOptions extends Place, FlowOptions {
  /** Scrolls sideways, with its elements in a row. */
  horizontal?: boolean;
}

const DEFAULT_HEIGHT = 400;

/**
 * A part of the screen that scrolls. Its elements, and nodes that code adds to `content`, are in a column, or in a row
 * if it scrolls sideways. Without a size it takes the room that its column has left.
 */
export function scroll<C extends Pieces = NoPieces>(options: ScrollOptions = {}, children?: C): Piece<ScrollView, C> {
  const flowBox = new FlowBox(options.horizontal ? 'row' : 'column', options);
  const make = (name: string) => {
    const node = new Node(name).size(0, DEFAULT_HEIGHT);
    node.addComponent(Mask);
    const view = node.addComponent(ScrollView);
    view.horizontal = options.horizontal ?? false;
    view.vertical = !view.horizontal;
    const content = new Node('content').anchor(view.horizontal ? 0 : 0.5, view.horizontal ? 0.5 : 1);
    flowBox.keepLive(content, view.horizontal ? { h: 0 } : { w: 0 });
    node.addChildLast(content);
    view.content = content;
    node.addComponent(EdgeShade).content = content;
    node.on(NodeEvent.SIZE_CHANGED, node, () => stretchContent(view));
    return view;
  };
  const place = options.horizontal ? { fill: true, ...options } : { grow: true, fill: true, ...options };
  return new Piece<ScrollView, C>(make, place, {
    children,
    box: new ScrollBox(flowBox),
    inside: (view) => view.content as Node,
  });
}

/**
 * Makes the content as wide as its view, or as high if it scrolls sideways, and as long as its elements need. If only
 * code has added nodes, the content's live layout places them.
 */
class ScrollBox implements Box {
  constructor(private readonly flow: FlowBox) {}

  measure(part: Part): void {
    stretchContent(part.node.getComponent(ScrollView) as ScrollView);
    if (part.parts.length > 0) this.flow.measure(this.contentOf(part));
  }

  arrange(part: Part): void {
    if (part.parts.length === 0) return;
    const inner = this.contentOf(part);
    this.flow.measure(inner);
    this.flow.arrange(inner);
  }

  private contentOf(part: Part): Part {
    const view = part.node.getComponent(ScrollView) as ScrollView;
    const across = view.horizontal ? { h: part.node.h } : { w: part.node.w };
    return { node: view.content as Node, place: across, box: this.flow, parts: part.parts };
  }
}

function stretchContent({ node, content, horizontal }: ScrollView): void {
  if (content && horizontal) content.h = node.h;
  else if (content) content.w = node.w;
}
