import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { BattleRewardListView } from './BattleRewardListView';
import { ResultCrest } from './ResultCrest';
import { ResultScene } from './ResultScene';

const BattleSpineResultWinH = bind(ResultScene, {
  crestView: view(() => ResultCrest, { x: 0, y: 120 }),
  rewardView: view(() => BattleRewardListView, { x: 0, y: -120 }),
});

/** The plainest result: who has won, and what, if anything. */
@component('BattleSpineResultWin')
export class BattleSpineResultWin extends BattleSpineResultWinH {
  override onRefresh(): void {
    if (!this.config) return;
    this.crestView.play(this.config.isWin);
    this.rewardView.onSetResult(this.config);
  }
}
