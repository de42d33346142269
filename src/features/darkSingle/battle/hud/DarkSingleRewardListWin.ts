import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { RewardModel } from '#model/reward/RewardModel';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitList } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { DarkSingleDropMgr } from '../../DarkSingleDropMgr';

const MOST_HEIGHT = 560;

const DarkSingleRewardListWinH = bind(CBaseWin, {
  titleTF: title('战利品'),
  rewList: list(() => RewardCell, { grid: true, gap: 24, pad: 16, h: MOST_HEIGHT, empty: '击败怪物即可获得战利品' }),
});

/** All that the running attempt has won. */
@component('DarkSingleRewardListWin')
export class DarkSingleRewardListWin extends DarkSingleRewardListWinH {
  static override openUI(): void {
    DarkSingleRewardListWin.openOn(LayerType.BATTLE_UP);
  }

  override onShow(): void {
    this.rewList.array = RewardModel.ins.mergeReward(DarkSingleDropMgr.ins.cumulativeRewards);
    fitList(this.node, this.rewList, MOST_HEIGHT);
  }
}
