import { Component } from '../scene/Component';

export type WidgetEdge = 'left' | 'right' | 'top' | 'bottom';
export type WidgetCenter = 'horizontalCenter' | 'verticalCenter';

/** When a widget places its node again: at every change, when the window is resized, or never. */
export type AlignMode = 'always' | 'on-window-resize' | 'once';

/** Keeps its node aligned to the edges or the centre of its parent. Margins are measured inwards. */
export class Widget extends Component {
  alignMode: AlignMode = 'on-window-resize';
  left = 0;
  right = 0;
  top = 0;
  bottom = 0;
  horizontalCenter = 0;
  verticalCenter = 0;
  /** The margin last given to all four edges together, else NaN. */
  allSides = Number.NaN;
  readonly aligned = new Set<WidgetEdge | WidgetCenter>();

  alignEdge(edge: WidgetEdge, margin: number): void {
    this.aligned.delete(edge === 'left' || edge === 'right' ? 'horizontalCenter' : 'verticalCenter');
    this.aligned.add(edge);
    this[edge] = margin;
    this.allSides = Number.NaN;
    this.alignMode = 'on-window-resize';
    this.setDirty();
  }

  alignCenter(axis: WidgetCenter, offset: number): void {
    const isHorizontal = axis === 'horizontalCenter';
    this.aligned.delete(isHorizontal ? 'left' : 'top');
    this.aligned.delete(isHorizontal ? 'right' : 'bottom');
    this.aligned.add(axis);
    this[axis] = offset;
    this.allSides = Number.NaN;
    this.alignMode = 'on-window-resize';
    this.setDirty();
  }

  alignAllSides(margin: number): void {
    for (const edge of ['left', 'right', 'top', 'bottom'] as const) this.alignEdge(edge, margin);
    this.allSides = margin;
  }

  /** Asks for an alignment in the layout pass of this frame. */
  setDirty(): void {}

  /** Places the node now. */
  updateAlignment(): void {}
}
