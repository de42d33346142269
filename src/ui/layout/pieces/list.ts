import type { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { VirtualListLayoutType } from '../../list/VirtualListLayoutType';
import { VList } from '../../list/VList';
import { EmptyStateView } from '../../widgets/EmptyStateView';
import { createView, fitView, prefabOf } from '../bind';
import { Piece, type Place } from '../Piece';

export interface ListOptions extends Place {
  /** Scrolls sideways. */
  horizontal?: boolean;
  /** Places several items in a line, as many as fit. If the list scrolls sideways, lines go from top to bottom. */
  grid?: boolean;
  /** Distance between neighbours. The default is 8. */
  gap?: number;
  /** Distance of the first and last item to the ends. */
  pad?: number;
  /** The text while the array is empty, with a picture if there is room. Say what the player can do. */
  empty?: string;
}

interface DataView extends Component {
  setData?(data: unknown): void;
}

const DEFAULT_HEIGHT = 560;
/** In a lower list the words of the empty state would be cut off below its picture. */
const LEAST_FOR_PICTURE = 240;

/**
 * A scrolling list of views of one class. Code sets its `array`. Without a `renderHandler`, `setData(element)` is
 * called on each item. Without a size it takes the room that its column has left.
 */
export function list<T extends Component>(item: () => new () => T, options: ListOptions = {}): Piece<VList<T>> {
  const make = (name: string) => {
    const list = new Node(name).size(0, DEFAULT_HEIGHT).addComponent(VList<T>);
    const { horizontal = false, grid = false, gap = 8, pad = 0 } = options;
    if (horizontal)
      list.layoutType = grid ? VirtualListLayoutType.GridHorizontal : VirtualListLayoutType.ListHorizontal;
    else if (grid) list.layoutType = VirtualListLayoutType.GridVertical;
    list.spacingX = list.spacingY = gap;
    list.paddingTop = list.paddingBottom = list.paddingLeft = list.paddingRight = pad;
    const cls = item();
    list.template = prefabOf(cls);
    list.componentType = cls;
    list.renderHandler = (view: T & DataView, index) => view.setData?.(list.getItem(index));
    if (options.empty) addEmptyState(list, options.empty, (options.h ?? DEFAULT_HEIGHT) >= LEAST_FOR_PICTURE);
    return list;
  };
  return new Piece(make, { grow: true, fill: true, ...options });
}

/** The sign for an empty list, for views that show it themselves. It lies over the element before it. */
export function emptyState(text = '', place: Place = {}): Piece<EmptyStateView> {
  return new Piece(() => makeEmptyState(text), { over: true, visible: false, ...place });
}

function addEmptyState(list: VList<never>, text: string, hasPicture: boolean): void {
  const view = makeEmptyState(text);
  if (!hasPicture) {
    view.pictureImg.visible = false;
    fitView(view.node);
  }
  view.wcenterX = view.wcenterY = 0;
  view.visible = false;
  list.node.addChildLast(view);
  list.emptyStateView = view;
}

function makeEmptyState(text: string): EmptyStateView {
  const view = createView(EmptyStateView);
  view.text = text;
  fitView(view.node);
  return view;
}
