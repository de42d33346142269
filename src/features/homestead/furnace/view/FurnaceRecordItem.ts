import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, label, view } from '#ui/layout/pieces';
import { FurnaceModule } from '../FurnaceModule';
import type { SmeltLog } from '../records';

const FurnaceRecordItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -256, y: 64, align: 'left' }),
    timeTF: age({ x: 256, y: 64, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
    rewards: view(() => RewardStrip, { x: 0, y: -20, w: 512 }),
  },
  { frame: 'card', w: 560, h: 192 },
);

/** What was taken out of the furnace once. */
@component('FurnaceRecordItem')
export class FurnaceRecordItem extends FurnaceRecordItemH {
  setData({ elixirId, time, rewardStr }: SmeltLog): void {
    this.nameTF.text = FurnaceModule.ins.elixirLo(elixirId)?.produceReward?.item1st?.parser?.getName() ?? '';
    this.timeTF.set(time);
    this.rewards.array = new RewardSOs(rewardStr).list;
  }
}
