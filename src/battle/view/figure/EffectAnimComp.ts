import type { FlowActor } from '../actors/FlowActor';
import { BattleEvent } from '../base/BattleEvent';
import type { EffectLook } from '../effects/crowdLook';
import { SkeletonComp } from './SkeletonComp';
import { SpineBattleSkillAnimation } from './SpineBattleSkillAnimation';

/**
 * Shows and animates the skeleton of an effect. If the file or the animation is missing, it still sends
 * `ModelPlayOnce`, so that nothing waits for ever.
 */
export class EffectAnimComp extends SkeletonComp<FlowActor> {
  readonly ani = new SpineBattleSkillAnimation();
  protected readonly skeleton = this.ani.spine;
  private isLoading = false;
  private isPlayedOnce = false;
  /** Number of the last request, by which the end of an outdated load is ignored. */
  private loadCount = 0;

  protected override onAdd(actor: FlowActor): void {
    actor.addChild(this.ani);
  }

  protected get unitRate(): number {
    return this.actor.caster?.data.speedRate ?? 1;
  }

  loading(): boolean {
    return this.isLoading;
  }

  setUrl(url: string): void {
    const { ani, room } = this;
    if (ani.compare(url)) {
      if (!this.isLoading) this.event(BattleEvent.ModelLoaded);
      return;
    }
    ani.layer = room.layer;
    ani.scaleXY(room.animScale, room.animScale).visible = true;
    this.listenToSkeleton();
    this.setSpeedRate(1);
    void this.load(url);
  }

  /** Sets the opacity, and the scale as a share of the skeleton's own size. */
  setLook({ size, alpha }: EffectLook): void {
    const { ani, room } = this;
    ani.scaleXY(room.animScale * size, room.animScale * size).alpha = alpha;
  }

  playAnim(name = '', loop = false): void {
    this.isPlayedOnce = !loop;
    this.ani.playAni(name, loop);
    if (!this.isLoading) this.endUnplayable();
  }

  pause(): void {
    this.ani.pauseAni();
  }

  resume(): void {
    this.ani.resumeAni();
  }

  stop(): void {
    this.ani.stopAni();
  }

  protected setPlaybackRate(rate: number): void {
    this.ani.playbackRate = rate;
  }

  protected override onClear(): void {
    this.loadCount++;
    this.isLoading = this.isPlayedOnce = false;
    this.ani.clear();
  }

  private async load(url: string): Promise<void> {
    const count = ++this.loadCount;
    this.isLoading = true;
    await this.ani.initByUrl(url);
    if (count !== this.loadCount || !this.isValid) return;
    this.isLoading = false;
    this.endUnplayable();
    this.event(BattleEvent.ModelLoaded);
  }

  private endUnplayable(): void {
    if (!this.isPlayedOnce || this.hasAnim(this.ani.action)) return;
    this.timer.callLater(this, this.event, [BattleEvent.ModelPlayOnce]);
  }
}
