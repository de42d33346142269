import { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { NXImage } from '#ui/widgets/NXImage';
import type { FlyItemData } from './FlyItemData';
import type { FlyPlanBase } from './FlyPlanBase';
import type { FlyTargetAnimation } from './flyTypes';

/** One flying icon. It is moved by its plan, triggers the animation at the target and goes back to the pool. */
export class FlyEffectIcon extends Component {
  /** Number of this icon among those of its reward. */
  index = 0;
  /** Called once when the flight is over, however it ends. */
  onContinue: (() => void) | null = null;
  target: FlyTargetAnimation | undefined;
  data!: FlyItemData;
  animationComponent!: FlyPlanBase;

  get image(): NXImage {
    return this.getComponent(NXImage) as NXImage;
  }

  get skin(): string {
    return this.image.skin;
  }
  set skin(name: string) {
    this.image.skin = name;
  }

  setData(): void {
    const { icon, iconSize } = this.data;
    this.image.sizeMode = 'custom';
    this.skin = icon;
    this.size(...iconSize);
  }

  async run(): Promise<void> {
    const { animationComponent: plan, index } = this;
    plan.data = this.data;
    await plan.onBefore(index);
    await plan.onMove(index);
    await this.target?.Play();
    await plan.onAfter(index);
    this.onEnd();
  }

  /** Removes what was added for the flight, and gives the node back as an ordinary icon. */
  onEnd(): void {
    if (!this.isValid) return;
    const { node } = this;
    App.Tween.clearAll(node);
    node.alpha = 1;
    this.animationComponent.destroy();
    this.destroy();
    node.release();
  }

  override onNXDestroy(): void {
    const report = this.onContinue;
    this.onContinue = null;
    report?.();
  }
}
