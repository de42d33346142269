import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import type { Point } from '../scene/Node';
import { RenderLayer } from '../scene/NodeEvent';
import { CameraMgr } from './CameraMgr';
import { GameScreen } from './GameScreen';

/** What a camera clears before it draws. */
export type ClearFlag = 'solid-color' | 'depth-only';
export type Projection = 'ortho' | 'perspective';

const HALF_DEGREES = Math.PI / 360;

/** Draws the nodes on its layers. The position of its own node is in the middle of the screen. */
@component('Camera')
export class Camera extends Component {
  /** With this field of view, a perspective camera shows one unit as one design unit. */
  static readonly NEAR_FOV = 45;

  /** The field of view with which a perspective camera has this `zoom`. */
  static fovAt(zoom: number): number {
    return Math.atan(Math.tan(Camera.NEAR_FOV * HALF_DEGREES) / zoom) / HALF_DEGREES;
  }

  clearFlag: ClearFlag = 'depth-only';
  private _clearColor = '#000000';
  private _priority = 0;
  private _visibility: number = RenderLayer.UI_2D;
  private _projection: Projection = 'ortho';
  private _orthoHeight = 0;
  private _fov = Camera.NEAR_FOV;

  override onEnable(): void {
    CameraMgr.addCamera(this);
  }

  override onDisable(): void {
    CameraMgr.removeCamera(this);
  }

  /** "#rrggbb" */
  get clearColor(): string {
    return this._clearColor;
  }

  set clearColor(value: string) {
    this._clearColor = value;
    this.changed();
  }

  /** Cameras with a higher number draw later, over the others, and get touches first. */
  get priority(): number {
    return this._priority;
  }

  set priority(value: number) {
    if (this._priority === value) return;
    this._priority = value;
    CameraMgr.resetCameraClearFlags();
    this.changed();
  }

  /** The bits of the layers that it draws. */
  get visibility(): number {
    return this._visibility;
  }

  set visibility(value: number) {
    if (this._visibility === value) return;
    this._visibility = value;
    this.changed();
  }

  get projection(): Projection {
    return this._projection;
  }

  set projection(value: Projection) {
    this._projection = value;
    this.changed();
  }

  /** Half of the height that an orthographic camera shows, in units. With 0, one unit is one design unit. */
  get orthoHeight(): number {
    return this._orthoHeight;
  }

  set orthoHeight(value: number) {
    if (this._orthoHeight === value) return;
    this._orthoHeight = value;
    this.changed();
  }

  /** Degrees along the side that the design resolution fixes, whatever the screen's proportions. Smaller is nearer. */
  get fov(): number {
    return this._fov;
  }

  set fov(value: number) {
    if (this._fov === value) return;
    this._fov = value;
    this.changed();
  }

  /** Design units on the screen per unit of the scene. */
  get zoom(): number {
    if (this._projection === 'perspective') {
      return Math.tan(Camera.NEAR_FOV * HALF_DEGREES) / Math.tan(this._fov * HALF_DEGREES);
    }
    return this._orthoHeight > 0 ? GameScreen.visibleHeight / 2 / this._orthoHeight : 1;
  }

  /** Converts a point from the scene to screen units, in place. */
  worldToScreen(point: Point): Point {
    const { zoom } = this;
    const center = this.node.localToWorld({ x: 0, y: 0 });
    point.x = (point.x - center.x) * zoom + GameScreen.visibleWidth / 2;
    point.y = (point.y - center.y) * zoom + GameScreen.visibleHeight / 2;
    return point;
  }

  /** Converts a point from screen units to the scene, in place. */
  screenToWorld(point: Point): Point {
    const { zoom } = this;
    const center = this.node.localToWorld({ x: 0, y: 0 });
    point.x = (point.x - GameScreen.visibleWidth / 2) / zoom + center.x;
    point.y = (point.y - GameScreen.visibleHeight / 2) / zoom + center.y;
    return point;
  }

  private changed(): void {
    this.node?.markDirty();
  }
}
