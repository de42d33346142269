import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';
import { Suspense } from '../recruit/view/Suspense';

const LEAD_MS = 1000;

const ZhaoshiLotteryEffectViewH = bind(
  CBaseView,
  { uiSpine1: spine(), uiSpine3: spine(), uiSpine2: spine() },
  { flow: 'stack' },
);

/** The effect of a draw of moves: a figure sits and ponders, until a dragon rises behind it. */
@component('ZhaoshiLotteryEffectView')
export class ZhaoshiLotteryEffectView extends ZhaoshiLotteryEffectViewH {
  private readonly suspense = new Suspense();

  /** Plays the effect, and shows the view only meanwhile. The spelling is given. */
  onUpdata(onEnd: () => void): void {
    const acts = [
      { skeleton: this.uiSpine1, name: 'zhaoshizhaomu_cj', clip: 'loop_down', isLooping: true },
      { skeleton: this.uiSpine2, name: 'zhaoshizhaomu_ren', clip: 'animation' },
      { skeleton: this.uiSpine3, name: 'zhaoshizhaomu_long', clip: 'animation2' },
    ];
    this.suspense.play(acts, LEAD_MS, () => {
      this.visible = false;
      onEnd();
    });
    this.visible = true;
  }

  end(): void {
    this.suspense.end();
  }
}
