import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { tipsTitle } from '#ui/tips/pieces';
import { rewardRow } from '../../cell/pieces';
import type { RewardSOs } from '../../reward/RewardSOs';

const ChestTipsH = bind(
  CBaseView,
  { nameTF: tipsTitle(), rewardPanel: rewardRow({ w: 488, fill: false }) },
  { frame: 'tips', w: 536 },
);

interface Chest {
  readonly name: string;
  readonly rewardList?: RewardSOs;
}

/** Shows what a chest holds that can't be opened yet: `TipsMgr.show(chest, ChestTips, { name, rewardList })`. */
@component('ChestTips')
export class ChestTips extends ChestTipsH {
  override autodestroy = false;

  setData({ name, rewardList }: Chest): void {
    this.nameTF.text = name;
    this.rewardPanel.array = rewardList?.parserList;
    fitView(this.node);
  }
}
