import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { LayerType } from '#ui/layers/LayerType';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { BoundaryUpgradeScene } from './BoundaryUpgradeScene';

/** The meditating figure breaks through to a new realm; the celebration follows. */
export class Breakthrough {
  isRising = false;

  constructor(private readonly figure: SpineComponent) {}

  /** Goes by the clock: the celebration comes also when the figure failed to load. */
  rise(): void {
    this.isRising = true;
    App.audio.playEffect(Sounds.jingjie_up);
    this.figure.playAni('idle2');
    App.timer.once(this.figure.getAnimTime('idle2'), this, this.finish);
  }

  /** A view that closes calls this, so that the celebration is not lost. */
  finish(): void {
    if (!this.isRising) return;
    this.isRising = false;
    App.timer.clear(this, this.finish);
    this.figure.playAni('idle', true);
    RewardShowModule.Open(BoundaryUpgradeScene, false, null, LayerType.UI_UP);
  }
}
