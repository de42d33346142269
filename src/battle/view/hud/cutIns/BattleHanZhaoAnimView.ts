import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import { artLooks } from '../artLooks';
import { BattleHanZhaoAnimViewH } from './BattleHanZhaoAnimView.h';

const STAY_MS = 1500;

/** Shows the name of a martial art from the side of its caster. */
@component('BattleHanZhaoAnimView')
export class BattleHanZhaoAnimView extends BattleHanZhaoAnimViewH {
  /** True if the name comes from the right. */
  isMirrored = false;

  override onInit(): void {
    if (!this.isMirrored) return;
    this.hanzhaoAnim.scaleX = -1;
    this.hanzhaoImg.node.scaleX *= -1;
  }

  play(info: BattleMAInfoVo | undefined): void {
    if (!info || !MartialArtsConfigLO.get(info.baseId)) return;
    this.visible = true;
    this.hanzhaoImg.skin = artLooks.shoutURL(info);
    this.bgImg.skin = `img_zd_wxmzdk0${clamp(artLooks.starQuality(info), 2, 5)}`;
    this.uiSpine.playAni('animation');
    this.timer.clear(this, this.vanish);
    this.timer.once(this.playClip('BattleHanZhaoAnim') + STAY_MS, this, this.leave);
  }

  private leave(): void {
    this.timer.once(this.playClip('BattleHanZhaoAnimEnd'), this, this.vanish);
  }

  private vanish(): void {
    this.uiSpine.stopAni();
    this.visible = false;
  }

  /** Returns the clip's length in ms. */
  private playClip(name: string): number {
    return (this.hanzhaoAnim.getComponent(Animation)?.play(name)?.clip.duration ?? 0) * 1000;
  }
}
