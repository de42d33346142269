import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { DropCurve } from './DropCurve';

/** Selects the medium-sized picture. */
const PICTURE_SIZE = 120;

/** A reward that is thrown on the ground, with a light in the colour of its quality. */
export class DropItem extends bind(CBaseView, {
  glowImg: image('drop_glow', { x: 0, y: 88, w: 56, h: 176 }),
  haloImg: image('drop_halo', { x: 0, y: 28, w: 104, h: 104 }),
  iconImg: image('', { x: 0, y: 28, w: 64, h: 64 }),
}) {
  /** Settles when the reward is on the ground. */
  throwOut(parser: BaseRewardParser, hasGlow: boolean): Promise<void> {
    this.alpha = 1;
    this.iconImg.skin = parser.getShowImg(PICTURE_SIZE, PICTURE_SIZE);
    this.iconImg.visible = this.haloImg.visible = true;
    this.glowImg.color = parser.color;
    this.glowImg.visible = hasGlow;
    return (this.getComponent(DropCurve) ?? this.addComponent(DropCurve)).drop();
  }
}
