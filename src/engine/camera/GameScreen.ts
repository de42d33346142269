import type { Point } from '../scene/Node';

/** The side of the design resolution that fills the canvas exactly. Along the other, more or less is visible. */
export type ResolutionPolicy = 'fixed-width' | 'fixed-height';

/**
 * The canvas and the design resolution. Touches and cameras use screen units, which are design units from the bottom
 * left corner.
 */
export class GameScreen {
  /** Size of the canvas in device pixels. */
  static width = 720;
  static height = 1280;
  /** Pixels of the canvas per pixel of the page. */
  static pixelRatio = 1;
  /** The canvas's share of the device's pixel ratio. A coarser picture needs less time and memory. */
  static sharpness = 1;
  static designWidth = 720;
  static designHeight = 1280;
  static policy: ResolutionPolicy = 'fixed-width';
  /** Increases with every change, for drawing and glyphs. */
  static version = 0;

  static setWindow(width: number, height: number, pixelRatio = 1): void {
    GameScreen.width = width;
    GameScreen.height = height;
    GameScreen.pixelRatio = pixelRatio;
    GameScreen.version++;
  }

  static setDesign(width: number, height: number, policy: ResolutionPolicy): void {
    GameScreen.designWidth = width;
    GameScreen.designHeight = height;
    GameScreen.policy = policy;
    GameScreen.version++;
  }

  /** Device pixels per design unit. */
  static get scale(): number {
    return GameScreen.policy === 'fixed-width'
      ? GameScreen.width / GameScreen.designWidth
      : GameScreen.height / GameScreen.designHeight;
  }

  /** The visible part of the scene, in design units. */
  static get visibleWidth(): number {
    return GameScreen.width / GameScreen.scale;
  }

  static get visibleHeight(): number {
    return GameScreen.height / GameScreen.scale;
  }

  /** Converts pixels of the page, from the canvas's top left corner, to screen units. */
  static fromPage(x: number, y: number): Point {
    const scale = GameScreen.pixelRatio / GameScreen.scale;
    return { x: x * scale, y: GameScreen.visibleHeight - y * scale };
  }

  /** Converts screen units to pixels of the page, from the canvas's top left corner. */
  static toPage({ x, y }: Point): Point {
    const scale = GameScreen.scale / GameScreen.pixelRatio;
    return { x: x * scale, y: (GameScreen.visibleHeight - y) * scale };
  }

  static reset(): void {
    GameScreen.sharpness = 1;
    GameScreen.setWindow(720, 1280);
    GameScreen.setDesign(720, 1280, 'fixed-width');
  }
}
