import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { LayerType } from '#ui/layers/LayerType';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { BoundaryUpgradeScene } from './BoundaryUpgradeScene';

/** Lets the meditating figure break through to a new realm, and then opens the celebration. */
export class Breakthrough {
  isRising = false;

  constructor(private readonly figure: SpineComponent) {}

  /** Waits for the animation by a timer, so that the celebration opens even if the figure failed to load. */
  rise(): void {
    this.isRising = true;
    App.audio.playEffect(Sounds.jingjie_up);
    this.figure.playAni('idle2');
    App.timer.once(this.figure.getAnimTime('idle2'), this, this.finish);
  }

  /** Opens the celebration. A view that closes before the end has to call this. */
  finish(): void {
    if (!this.isRising) return;
    this.isRising = false;
    App.timer.clear(this, this.finish);
    this.figure.playAni('idle', true);
    RewardShowModule.Open(BoundaryUpgradeScene, false, null, LayerType.UI_UP);
  }
}
