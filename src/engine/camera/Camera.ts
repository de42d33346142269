import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import type { Point } from '../scene/Node';
import { RenderLayer } from '../scene/NodeEvent';

/** What a camera wipes before it draws. */
export type ClearFlag = 'solid-color' | 'depth-only';
export type Projection = 'ortho' | 'perspective';
/** The direction in which the field of view is measured. */
export type FovAxis = 'vertical' | 'horizontal';

/** Draws the nodes whose layer it sees, with its own node's position in the middle of the screen. */
@component('Camera')
export class Camera extends Component {
  /** Higher ones draw later, over lower ones, and get touches first. */
  priority = 0;
  /** The layer bits it draws. */
  visibility: number = RenderLayer.UI_2D;
  clearFlag: ClearFlag = 'depth-only';
  /** "#rrggbb" */
  clearColor = '#000000';
  projection: Projection = 'ortho';
  /** Half the height that an orthographic camera shows, in design units. */
  orthoHeight = 640;
  /** Degrees. */
  fov = 45;
  fovAxis: FovAxis = 'vertical';

  /** From world units to screen units: design units from the bottom-left corner. Changes the given point. */
  worldToScreen(point: Point): Point {
    return point;
  }

  /** The counterpart of `worldToScreen`. */
  screenToWorld(point: Point): Point {
    return point;
  }
}
