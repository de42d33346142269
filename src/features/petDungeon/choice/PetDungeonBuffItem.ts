import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { OwnedPower } from '../run/PetDungeonDataMgr';
import { PetDungeonBuffDetailTips } from './PetDungeonBuffDetailTips';
import { lookOf } from './powerLook';

const PetDungeonBuffItemH = bind(
  CBaseView,
  {
    kImg: image('', { x: 0, y: 0, w: 104, h: 104, stretch: true }),
    iconImg: image('', { x: 0, y: 0, w: 88, h: 88 }),
  },
  { w: 104, h: 104 },
);

/** A skill or a buff of the run. A tap tells what it does. */
@component('PetDungeonBuffItem')
export class PetDungeonBuffItem extends PetDungeonBuffItemH {
  setData(power: OwnedPower): void {
    const look = lookOf(power, 'PetDungeonBuffItem');
    this.kImg.skin = QualityUtil.getQualityUrl(look?.quality ?? 0);
    this.iconImg.skin = look?.icon ?? '';
    this.setTap(() => void TipsMgr.show(this, PetDungeonBuffDetailTips, power));
  }
}
