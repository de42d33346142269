import { Animation } from '#engine/animation/Animation';
import { clamp } from '#framework/core/numbers';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image } from '#ui/layout/pieces';

const SWELL = [
  [0, 1],
  [0.12, 1.45, 'quadOut'],
  [0.5, 1, 'quadIn'],
] as const;
defineClip('BattleHeadFlash', { tracks: { '': { scaleX: SWELL, scaleY: SWELL } } });

const HeadBoxH = bind(
  CBaseView,
  {
    anim: animated(
      box(
        { x: 0, y: 0 },
        {
          qualityImg: image('', { x: 0, y: 0, w: 48, h: 48 }),
          iconImg: image('', { x: 0, y: 0, w: 38, h: 38 }),
        },
      ),
      'BattleHeadFlash',
    ),
  },
  { w: 48, h: 48 },
);

export interface HeadLook {
  quality: number;
  icon: string | undefined;
}

/** The round picture of a companion, weapon or immortal of a fighter. It flashes when this takes effect. */
export abstract class HeadBox<Item> extends HeadBoxH {
  item: Item | undefined;

  setData(item: Item | undefined): void {
    const look = item && this.lookOf(item);
    this.item = look ? item : undefined;
    this.visible = !!look;
    if (!look) return;
    this.qualityImg.skin = `img_common_ypzk0${clamp(look.quality, 1, 6) + 1}`;
    if (look.icon) this.iconImg.skin = look.icon;
  }

  flash(): void {
    this.anim.getComponent(Animation)?.play();
  }

  /** Undefined for items that the tables don't have. */
  protected abstract lookOf(item: Item): HeadLook | undefined;
}
