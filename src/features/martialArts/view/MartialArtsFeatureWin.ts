import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { emptyState, scroll, template, title } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { MartialArtsCard } from '../model/MartialArtsCard';
import { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsFeatureItem } from './MartialArtsFeatureItem';

const MartialArtsFeatureWinH = bind(CBaseWin, {
  titleTF: title('功法特性'),
  panel: scroll({ h: 380, gap: 0 }),
  emptyView: emptyState('这门功法没有特性'),
  itemPrefab: template(() => MartialArtsFeatureItem),
});

/** What each star of a card brings. */
@component('MartialArtsFeatureWin')
export class MartialArtsFeatureWin extends MartialArtsFeatureWinH {
  private readonly items: MartialArtsFeatureItem[] = [];

  /** An owned card or a preview. */
  static override openUI(card: MartialArtsCard, layer: LayerTypeValue = LayerType.UI_UP): void {
    WindowMgr.addPopUp(MartialArtsFeatureWin, null, layer, card);
  }

  override onRefresh(card: MartialArtsCard): void {
    const features = card instanceof MartialArtsVoData && card.isRecover() ? [] : card.specialFeatureLos();
    this.emptyView.visible = features.length === 0;
    if (!this.panel.content) return;
    UIUtil.simpleReuse(
      this.panel.content,
      this.items,
      this.itemPrefab,
      features,
      MartialArtsFeatureItem,
      (item: MartialArtsFeatureItem, index) => item.setData(card, index),
    );
  }
}
