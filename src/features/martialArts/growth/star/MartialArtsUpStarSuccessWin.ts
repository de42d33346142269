import { component } from '#engine/scene/ClassRegistry';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { GrowthResultScene, NO_FEATURE } from '../view/GrowthResultScene';

declare module '#model/openView' {
  interface Views {
    MartialArtsUpStarSuccessWin: typeof MartialArtsUpStarSuccessWin;
  }
}

/** What a new star has brought. The rewards follow when it is closed, of all star-ups that it has shown. */
@component('MartialArtsUpStarSuccessWin')
export class MartialArtsUpStarSuccessWin extends GrowthResultScene {
  private readonly rewards: RewardRecord[] = [];

  override onOpen(_onlyId: number, rewards?: readonly RewardRecord[]): void {
    this.rewards.push(...(rewards ?? []));
  }

  override onRefresh(onlyId: number, _rewards?: readonly RewardRecord[]): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    this.showResult(card, {
      title: '升星成功',
      sound: 'zhaoshi_up',
      clip: 'animation2',
      oldStar: card.star - 1,
      changes: card.starVo.upStarSuccessAttrs(),
      text: card.curActivateFeatureLo(true)?.actualDesc || NO_FEATURE,
    });
  }

  override onHide(): void {
    if (this.rewards.length > 0) RewardModel.ins.writeIn(this.rewards.splice(0), RewardWriteMode.TIPS);
  }
}
