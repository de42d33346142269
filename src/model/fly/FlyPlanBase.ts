import { Component } from '#engine/scene/Component';
import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { EaseName } from '#framework/core/Ease';
import type { TweenProperties } from '#framework/core/STween';
import type { NXImage } from '#ui/widgets/NXImage';
import type { FlyItemData } from './FlyItemData';

/** Moves one flying icon from its start to its target. */
export abstract class FlyPlanBase extends Component {
  /** Units per millisecond. */
  protected static readonly SPEED = 1.6;
  data!: FlyItemData;

  /** What the icon does before it flies to its target. `index` is its number among the icons of the reward. */
  abstract onBefore(index: number): Promise<void>;
  abstract onMove(index: number): Promise<void>;
  abstract onMoveEnd(): Promise<void>;
  async onAfter(_index: number): Promise<void> {}

  protected getRandom(min: number, max: number): number {
    return min + Math.random() * (max - min);
  }

  /** A random place around the start. */
  protected getScatter(): Point {
    const { startX, startY } = this.data;
    return { x: startX + this.getRandom(-50, 30), y: startY + this.getRandom(-50, 30) };
  }

  /** Milliseconds that the rest of the way takes. */
  protected getRunTime(speed: number): number {
    return Math.hypot(this.data.endX - this.x, this.data.endY - this.y) / speed;
  }

  protected tween(properties: TweenProperties<NXImage>, ms: number, ease: EaseName = 'linearNone'): Promise<void> {
    return new Promise((resolve) => App.Tween.to(this.node, properties, ms, ease, resolve));
  }
}
