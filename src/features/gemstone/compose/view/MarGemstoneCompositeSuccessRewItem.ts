import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';

const MarGemstoneCompositeSuccessRewItemH = bind(
  CBaseView,
  {
    rewardBox: view(() => RewardCell, { x: 0, y: 40, scale: 1.4 }),
    nameTF: label('', { x: 0, y: -64, w: 200, size: 28, color: Look.paper }),
    levelTF: label('', { x: 0, y: -104, color: Look.gold }),
  },
  { w: 200, h: 248 },
);

/** Gems of one level that were made or are left. */
@component('MarGemstoneCompositeSuccessRewItem')
export class MarGemstoneCompositeSuccessRewItem extends MarGemstoneCompositeSuccessRewItemH {
  setData(gems: RewardRecord): void {
    const row = GemstoneLevelConfigLO.get(gems.code);
    this.rewardBox.setData(gems);
    this.rewardBox.setAmount(gems.amount);
    this.nameTF.text = row?.name ?? '';
    this.levelTF.text = row ? `${row.level}级` : '';
  }
}
