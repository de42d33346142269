import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { PlantSeedConfig } from '../PlantSeedConfig';

const PlantSeedItemH = bind(
  CBaseView,
  {
    rewItem: view(() => RewardCell, { x: 0, y: 32 }),
    lockImg: image('lock', { x: 32, y: 64, w: 40, h: 40 }),
    nameTF: label('', { x: 0, y: -36, w: 128 }),
    timeTF: label('', { x: 0, y: -68, w: 128, size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 128, h: 176 },
);

/** A kind of seed: how many the player has, and how long it grows. */
@component('PlantSeedItem')
export class PlantSeedItem extends PlantSeedItemH {
  seedId = 0;

  setData(seed: PlantSeedConfig, onTap: () => void): void {
    this.seedId = seed.id;
    this.rewItem.setData(seed.fruit);
    this.rewItem.allowClick(false);
    this.rewItem.amountTF.text = Number.isFinite(seed.owned) ? StringUtil.num2Wan(seed.owned) : '∞';
    this.rewItem.amountTF.visible = true;
    this.lockImg.visible = !seed.isUnlocked;
    this.nameTF.text = seed.name;
    this.timeTF.text = seed.isUnlocked ? durationOf(seed.obtainMinute) : `${seed.unlockLevel}级解锁`;
    this.setTap(onTap);
  }
}

const durationOf = (minutes: number) => (minutes % 60 ? `${minutes}分钟` : `${minutes / 60}小时`);
