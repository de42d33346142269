import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { createClip, defineClip } from '#ui/animation/clips';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, image, title } from '#ui/layout/pieces';

const CLIP = 'MainComBossAnimation';
const CLIP_SECONDS = 1.2;
/** The warning closes this long after its animation should have ended, in case that never does. */
const GRACE_SECONDS = 2;

const strike = [
  [0, 2.4],
  [0.25, 1, 'backOut'],
] as const;

defineClip(CLIP, {
  duration: CLIP_SECONDS,
  tracks: {
    redBgOpacity: {
      alpha: [
        [0, 0],
        [0.2, 1],
        [0.5, 0.5],
        [0.8, 1],
      ],
    },
    animOpacity: {
      alpha: [
        [0, 0],
        [0.15, 1],
      ],
      scaleX: strike,
      scaleY: strike,
    },
  },
});

const MainBossAutoAttackAnimH = bind(CBaseScene, {
  redBgOpacity: image('main_alarm', { sidedAlign: -128, w: 720, alpha: 0 }),
  animOpacity: box(
    { x: 0, y: 200, alpha: 0 },
    {
      ribbonImg: image(LookPicture.ribbon, { x: 0, y: 0, w: 640, h: 160, stretch: true }),
      warningTF: title('首领来袭', { x: 0, y: 0, size: 88, color: '#ff6a4d', stroke: Look.ink }),
    },
  ),
});

/** The warning that a boss is coming. It takes no touches. */
@component('MainBossAutoAttackAnim')
export class MainBossAutoAttackAnim extends MainBossAutoAttackAnimH {
  override ignoreClose = true;
  override useSceneStack = false;
  override stopPropagation = false;
  private onClosed: (() => void) | undefined;

  static override openUI(onClosed?: () => void): void {
    MainBossAutoAttackAnim.openOn(LayerType.BATTLE_UP, onClosed);
  }

  override onInit(): void {
    const animation = this.node.addComponent(Animation);
    animation.clips = [createClip(CLIP)];
    animation.on(Animation.FINISHED, this, this.fade);
  }

  override onShow(onClosed?: () => void): void {
    this.onClosed = onClosed;
    this.redBgOpacity.alpha = this.animOpacity.alpha = 0;
    this.getComponent(Animation)?.play();
    this.timer.once((CLIP_SECONDS + GRACE_SECONDS) * 1000 + fadeMs(), this, this.closeSelf);
  }

  override onHide(): void {
    const { onClosed } = this;
    this.onClosed = undefined;
    App.Tween.clearAll(this.redBgOpacity.node);
    App.Tween.clearAll(this.animOpacity);
    onClosed?.();
  }

  private fade(): void {
    App.Tween.to(this.animOpacity, { alpha: 0 }, fadeMs(), 'linearNone');
    App.Tween.to(this.redBgOpacity.node, { alpha: 0 }, fadeMs(), 'linearNone', () => this.closeSelf());
  }
}

function fadeMs(): number {
  return HangConfigValueLO.MAIN_AUTO_ATTACK_BOSS_HIDE * 1000;
}
