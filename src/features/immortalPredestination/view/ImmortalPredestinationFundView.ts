import { component } from '#engine/scene/ClassRegistry';
import { fundLevelRows } from '#features/fund/levels/fundLevelRows';
import { LevelTrack } from '#features/fund/levels/LevelTrack';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { heldFund } from '../predestination';
import { ImmortalPredestinationWin } from './ImmortalPredestinationWin';
import { PassBar } from './PassBar';
import { PredestinationTab } from './PredestinationTab';

const FundViewH = bind(PredestinationTab, {
  track: view(() => LevelTrack, { grow: true, fill: true }),
  passBar: view(() => PassBar),
});

/** The levels of the fund. */
@component('ImmortalPredestinationFundView')
export class ImmortalPredestinationFundView extends FundViewH {
  protected override fill(): void {
    const fund = heldFund();
    const base = fund?.baseConfigLo;
    if (!fund || !base) return;
    this.banner.show({
      title: '仙缘宝录',
      slogan: base.entranceDesc,
      color: 'purple',
      emblem: 'scroll-unfurled',
      bestReward: base.previewRewards?.item1st,
      endTime: fund.endTime,
      onEnd: () => ImmortalPredestinationWin.closeUI(),
    });
    this.track.show(fundLevelRows(fund), base.titles);
    const points = fund.curIntergal?.parser;
    this.passBar.showFund(fund, points ? `${points.getName()}：${points.getTotalNum()}` : '');
  }

  protected override scrollToStart(): void {
    this.track.scrollToNext();
  }
}
