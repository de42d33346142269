import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { FanSlot } from '../../shared/FanSlot';
import type { PlatePrize } from '../plateInfo';

const UniversePlateInnerRewItemH = bind(
  CBaseView,
  {
    rewBox: view(() => RewardCell, { x: 0, y: 0, scale: 0.6 }),
    openOuterImg: image('plate_gate', { x: 0, y: 10, w: 80, h: 80 }),
    gateTF: label('天门', { x: 0, y: -22, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 80, h: 80 },
);

/** A place on the inner ring: a prize, or the gate to the outer ring. */
@component('UniversePlateInnerRewItem')
export class UniversePlateInnerRewItem extends UniversePlateInnerRewItemH {
  /** Without a prize it is the gate. */
  show(prize: PlatePrize | undefined): void {
    this.rewBox.visible = !!prize;
    this.openOuterImg.visible = this.gateTF.visible = !prize;
    this.rewBox.setData(prize?.rewards?.item1st);
  }
}

const UniversePlateOuterItemH = bind(FanSlot, {
  grandImg: image('tiny_seal_奖', { wleft: -4, wtop: -4, w: 36, h: 36 }),
});

/** A prize on the outer ring. */
@component('UniversePlateOuterItem')
export class UniversePlateOuterItem extends UniversePlateOuterItemH {
  override show(prize: PlatePrize | undefined, isWon: boolean, isMarked = false): void {
    super.show(prize, isWon, isMarked);
    this.grandImg.visible = !!prize?.grand && !isWon;
  }
}
