import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { GrowthResultScene, NO_FEATURE } from '../view/GrowthResultScene';

declare module '#model/openView' {
  interface Views {
    MartialArtsUpStageSuccessWin: typeof MartialArtsUpStageSuccessWin;
  }
}

/** What a breakthrough has brought. */
@component('MartialArtsUpStageSuccessWin')
export class MartialArtsUpStageSuccessWin extends GrowthResultScene {
  override onRefresh(onlyId: number): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    this.showResult(card, {
      title: '突破成功',
      sound: 'zhaoshi_fuse',
      changes: card.upgradVo.upStageSuccessAttrs(),
      text: card.curActivateFeatureLo(false)?.actualDesc || NO_FEATURE,
    });
  }
}
