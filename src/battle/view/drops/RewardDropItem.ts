import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { DropFlyItem } from './DropFlyItem';
import { EquipDropItem } from './EquipDropItem';

const ORIGIN = { x: 0, y: 0 };
const FLYING_TYPES = ['ITEM', 'CURRENCY', 'EQUIPMENT', 'VITALITY'];

/** Stays where a unit fell, and throws out one reward of any kind. */
@component('RewardDropItem')
export class RewardDropItem extends bind(CBaseView, {
  dropExp: view(() => DropFlyItem, ORIGIN, { scaleX: 0.75, scaleY: 0.75 }),
  dropItem: view(() => DropFlyItem, ORIGIN),
  dropEquip: view(() => EquipDropItem, ORIGIN),
}) {
  /** Settles when the reward has left the ground. Some kinds aren't shown. */
  async drop(reward: RewardRecord): Promise<void> {
    for (const item of [this.dropExp, this.dropItem, this.dropEquip]) item.pos(0, 0).visible = false;
    const item = this.itemOf(reward.type);
    const parser = item && RewardModel.ins.getClientParser(reward, false);
    if (!item || !parser) return;
    await item.play(parser);
    App.pool.recover(parser);
  }

  private itemOf(type: string): DropFlyItem | EquipDropItem | null {
    if (type === 'EXP') return this.dropExp;
    if (type === 'EQUIP') return this.dropEquip;
    return FLYING_TYPES.includes(type) ? this.dropItem : null;
  }
}
