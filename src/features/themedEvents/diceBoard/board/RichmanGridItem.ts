import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { RichManRewardPoolLO } from '#tables/diceBoard/RichManRewardPoolLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, image, label } from '#ui/layout/pieces';

const FLOAT = 'richManMoveRew';
/** The cell of a thing glows from this quality on. */
const RARE = 4;
const POP_MS = 220;

defineClip(FLOAT, {
  duration: 2,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [1, 7, 'sineInOut'],
        [2, 0, 'sineInOut'],
      ],
    },
  },
});

const RichmanGridItemH = bind(CBaseView, {
  floorImg: image('', { x: 0, y: -4, w: 92, h: 63 }),
  startTF: label('起', { x: 0, y: 0, size: TypeSize.large, ...ON_PICTURE }),
  rewardBox: animated(
    box(
      { x: 0, y: 52, w: 76, h: 78 },
      {
        glowImg: image('ui_guang', { x: 0, y: 0, w: 150, h: 150 }),
        qipaoImg: image('dice_bubble', { x: 0, y: 0, w: 76, h: 78 }),
        iconImg: image('', { x: 0, y: 2, w: 46, h: 46 }),
        amountTF: label('', { x: 0, y: -20, size: TypeSize.small, bold: true, ...ON_PICTURE }),
      },
    ),
    FLOAT,
  ),
});

/** A slab of the way, with the thing that waits on it. */
@component('RichmanGridItem')
export class RichmanGridItem extends RichmanGridItemH {
  private kind = 1;

  /** The things float one after the other, like a wave along the way. */
  lay(index: number): void {
    this.kind = 1 + (index % 2);
    this.startTF.visible = index === 0;
    this.rewardBox
      .getComponent(Animation)
      ?.play(FLOAT)
      ?.setTime((index * 0.25) % 2);
    this.light(false);
  }

  /** A row of `RichManRewardPoolLO`, or nothing. */
  show(rewardId: number | null | undefined): void {
    const parser = rewardId ? RichManRewardPoolLO.get(rewardId)?.reward?.parser : undefined;
    App.Tween.clearAll(this.rewardBox);
    this.rewardBox.visible = !!parser;
    if (!parser) return;
    this.rewardBox.alpha = 1;
    this.rewardBox.scaleXY(1, 1);
    this.glowImg.visible = parser.quality % 100 >= RARE;
    this.iconImg.skin = parser.getShowImg(46, 46);
    this.amountTF.text = parser.amount > 1 ? StringUtil.num2Wan(parser.amount) : '';
    this.setTap(() => parser.clickHandler(this.node), this.rewardBox);
  }

  light(isLit: boolean): void {
    this.floorImg.skin = `img_floor${this.kind}${isLit ? '_1' : ''}`;
  }

  /** The figure takes what lies here. */
  take(): void {
    this.light(true);
    const { rewardBox } = this;
    if (!rewardBox.visible) return;
    App.Tween.to(rewardBox, { alpha: 0, scaleX: 1.5, scaleY: 1.5 }, POP_MS, 'quadOut', () => {
      rewardBox.visible = false;
    });
  }
}
