import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { emptyState, repeat, scroll, title } from '#ui/layout/pieces';
import type { MartialArtsCard } from '../model/MartialArtsCard';
import { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsFeatureItem } from './MartialArtsFeatureItem';

const MartialArtsFeatureWinH = bind(CBaseWin, {
  titleTF: title('功法特性'),
  panel: scroll({ h: 380 }, { itemBox: repeat(() => MartialArtsFeatureItem, { gap: 0 }) }),
  emptyView: emptyState('这门功法没有特性'),
});

/** What each star of a card brings. */
@component('MartialArtsFeatureWin')
export class MartialArtsFeatureWin extends MartialArtsFeatureWinH {
  /** An owned card or a preview. */
  static override openUI(card: MartialArtsCard, layer: LayerTypeValue = LayerType.UI_UP): void {
    MartialArtsFeatureWin.openOn(layer, card);
  }

  override onRefresh(card: MartialArtsCard): void {
    const features = card instanceof MartialArtsVoData && card.isRecover() ? [] : card.specialFeatureLos();
    this.emptyView.visible = features.length === 0;
    this.itemBox.show(features, (item, _feature, index) => item.setData(card, index));
  }
}
