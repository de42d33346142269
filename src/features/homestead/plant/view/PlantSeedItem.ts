import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import type { PlantSeedVoData } from '../PlantSeedVoData';
import { PlantSeedTips } from './PlantSeedTips';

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

/** A kind of seed: how many the player has, and how long it grows. A tap sows it, a long press explains it. */
@component('PlantSeedItem')
export class PlantSeedItem extends PlantSeedItemH {
  private seed: PlantSeedVoData | undefined;
  private onTap: (() => void) | undefined;

  override onInit(): void {
    const press = this.addComponent(LongPressBtn);
    press.onClick = () => this.onTap?.();
    press.onLongPressDown = () => this.seed && void TipsMgr.show(this.rewItem, PlantSeedTips, this.seed);
  }

  get seedId(): number {
    return this.seed?.id ?? 0;
  }

  setData(seed: PlantSeedVoData, onTap: () => void): void {
    this.seed = seed;
    this.onTap = onTap;
    this.rewItem.setData(seed.costItems?.parser ?? seed.reward);
    this.rewItem.allowClick(false);
    this.rewItem.amountTF.text = Number.isFinite(seed.owned) ? StringUtil.num2Wan(seed.owned) : '∞';
    this.rewItem.amountTF.visible = true;
    this.lockImg.visible = !seed.isUnlock;
    this.rewItem.node.setGray(!seed.isUnlock);
    this.nameTF.text = seed.name;
    this.timeTF.text = seed.isUnlock ? durationOf(seed.obtainMinute) : `${seed.unlockLevel}级解锁`;
  }
}

const durationOf = (minutes: number) => (minutes % 60 ? `${minutes}分钟` : `${minutes / 60}小时`);
