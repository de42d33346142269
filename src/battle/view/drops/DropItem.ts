import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { DropCurve } from './DropCurve';

/** Picks the picture of middle size. */
const PICTURE_SIZE = 120;

/** A reward that is thrown on the ground, in a light of its quality's colour. */
export class DropItem extends bind(CBaseView, {
  glowImg: image('drop_glow', { x: 0, y: 52, w: 96, h: 144 }),
  iconImg: image('', { x: 0, y: 24, w: 56, h: 56 }),
}) {
  /** Settles when it lies. */
  throwOut(parser: BaseRewardParser, hasGlow: boolean): Promise<void> {
    this.alpha = 1;
    this.iconImg.skin = parser.getShowImg(PICTURE_SIZE, PICTURE_SIZE);
    this.iconImg.visible = true;
    this.glowImg.color = parser.color;
    this.glowImg.visible = hasGlow;
    return (this.getComponent(DropCurve) ?? this.addComponent(DropCurve)).drop();
  }
}
