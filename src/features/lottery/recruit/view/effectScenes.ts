import { component } from '#engine/scene/ClassRegistry';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';
import { cover, nightSky } from './pieces';
import { type Act, Suspense } from './Suspense';

/** The scene stays this much longer, until the result has come over it. */
const LINGER_MS = 150;

const MIDDLE = { x: 0, y: 40 };

const DrawEffectSceneH = bind(CBaseScene, {
  skyImg: nightSky(),
  uiSpine1: spine('', MIDDLE),
  uiSpine2: spine('', MIDDLE),
  uiSpine3: spine('', MIDDLE),
  uiSpine4: spine('', MIDDLE),
  coverBox: cover({ sidedAlign: 0, w: 720, h: 1280 }),
});

/** A draw's effect that fills the screen. `onEnd` runs however it ends, and the scene closes by itself. */
class DrawEffectScene extends DrawEffectSceneH {
  protected readonly leadMs: number = 1000;
  private readonly suspense = new Suspense();

  override onOpen(onEnd: () => void): void {
    this.coverBox.visible = true;
    this.addClick(this.coverBox, () => this.suspense.end());
    this.suspense.play(this.acts(), this.leadMs, () => {
      this.timer.once(LINGER_MS, this, this.closeSelf);
      onEnd();
    });
  }

  override onHide(): void {
    this.suspense.end();
    this.timer.clearAll(this);
  }

  protected acts(): Act[] {
    return [];
  }
}

/** The effect of a wish pool: a book opens in a whirl of leaves. */
@component('WishLotteryEffectScene')
export class WishLotteryEffectScene extends DrawEffectScene {
  protected override acts(): Act[] {
    return [
      { skeleton: this.uiSpine1, name: 'gongfa_shuye', clip: 'enter' },
      { skeleton: this.uiSpine2, name: 'gongfa_shu', clip: 'enter' },
      { skeleton: this.uiSpine3, name: 'zhaomu_cai', clip: 'enter' },
      { skeleton: this.uiSpine4, name: 'gongfa_hb', clip: 'loop2' },
    ];
  }
}

/** The effect of the heroes' pool: the tower alone. */
@component('HeroLotteryDrawEffectScene')
export class HeroLotteryDrawEffectScene extends DrawEffectScene {
  protected override readonly leadMs = 1100;

  protected override acts(): Act[] {
    return [{ skeleton: this.uiSpine2, name: 'gongfa_ta', clip: 'animation1' }];
  }
}
