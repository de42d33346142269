import { FlyPlanBase } from './FlyPlanBase';

/** The icons fly straight to the target, for what the idle battle drops. */
export class FlyPlanHang extends FlyPlanBase {
  override async onBefore(): Promise<void> {
    this.alpha = 1;
    this.scaleXY(1, 1);
  }

  override async onMove(): Promise<void> {
    const { endX, endY, isCurrency } = this.data;
    const size = isCurrency ? { scaleX: 0.5, scaleY: 0.5 } : {};
    await this.tween({ x: endX, y: endY, ...size }, this.getRunTime(FlyPlanBase.SPEED), 'sineOut');
    await this.onMoveEnd();
  }

  override async onMoveEnd(): Promise<void> {
    await this.tween({ alpha: 0, scaleX: 0.6, scaleY: 0.6 }, 100);
  }
}
