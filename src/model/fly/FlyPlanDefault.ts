import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { FlyPlanBase } from './FlyPlanBase';

/** The icons spread out first, and then follow each other to the target. */
export class FlyPlanDefault extends FlyPlanBase {
  override async onBefore(index: number): Promise<void> {
    const size = this.data.isCurrency ? {} : { scaleX: 0.9, scaleY: 0.9 };
    await this.tween({ ...this.getScatter(), ...size }, 230);
    await TimeWaitFor.WaitForMS(20 * index);
  }

  override async onMove(index: number): Promise<void> {
    const { endX, endY } = this.data;
    await this.tween({ x: endX, y: endY }, this.getRunTime(FlyPlanBase.SPEED), 'sineOut');
    await TimeWaitFor.WaitForMS(this.getRandom(0, 150) + 50 * index);
    await this.onMoveEnd();
  }

  override async onMoveEnd(): Promise<void> {
    const scale = this.data.isCurrency ? 1.5 : 0.8;
    await this.tween({ alpha: 0, scaleX: scale, scaleY: scale }, 100);
  }
}
