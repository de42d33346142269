import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { DharmaWaveConfigLO } from '#tables/bodhidharmaTrial/DharmaWaveConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label, list, view } from '#ui/layout/pieces';
import { DharmaModule } from '../DharmaModule';
import type { Wave } from '../waves';

const BodbidharmaTrailAchListItemH = bind(
  CBaseView,
  { roundTF: label('', { w: 144 }), rewardStrip: view(() => RewardStrip, { w: 368 }) },
  { flow: 'row', frame: 'card', w: 560, h: 120 },
);

/** One wave, and what every victory over it pays. */
@component('BodbidharmaTrailAchListItem')
export class BodbidharmaTrailAchListItem extends BodbidharmaTrailAchListItemH {
  setData({ id, rewards }: Wave): void {
    this.roundTF.text = `${id}波`;
    this.rewardStrip.array = rewards?.list;
  }
}

const WaveRewardsViewH = bind(CBaseView, { waveList: list(() => BodbidharmaTrailAchListItem) }, { w: 560, h: 800 });

/** All waves, from the one that is fought next. */
@component('WaveRewardsView')
export class WaveRewardsView extends WaveRewardsViewH {
  onUpdate(): void {
    const waves = DharmaWaveConfigLO.getAll();
    this.waveList.array = [...waves];
    this.waveList.scrollTo(
      Math.max(
        0,
        waves.findIndex(({ id }) => id === DharmaModule.ins.getNextWaveLo()?.id),
      ),
    );
  }
}
