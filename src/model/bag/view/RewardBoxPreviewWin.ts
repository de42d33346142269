import { component } from '#engine/scene/ClassRegistry';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { richText, title, view } from '#ui/layout/pieces';
import { ItemHeadView } from '../../cell/ItemHeadView';
import { rewardRow } from '../../cell/pieces';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { ItemUseType } from '../ItemType';

const RewardBoxPreviewWinH = bind(
  CBaseWin,
  {
    titleTF: title('奖励展示'),
    headView: view(() => ItemHeadView),
    descHtml: richText('', { w: 528, color: Look.fadedInk }),
    rewardsRow: rewardRow({ hasNames: true }),
  },
  { pad: [104, 40, 64, 40] },
);

/** What a chest may hold. */
@component('RewardBoxPreviewWin')
export class RewardBoxPreviewWin extends RewardBoxPreviewWinH {
  static override openUI(parser: BaseRewardParser, layer: LayerTypeValue = LayerType.UI_UP): void {
    RewardBoxPreviewWin.openOn(layer, parser);
  }

  /** Filled at once, as in the next frame the pooled parser may stand for another thing. */
  override onOpen(parser: BaseRewardParser): void {
    const item = ItemConfigLO.get(parser.code);
    const rows = item ? BoxRewardConfigLO.getMulti(['itemContent'], [item.useContent]) : [];
    const isChoice = item?.useType === ItemUseType.CHOOSE_BOX.name;
    const isChance = item?.useType === ItemUseType.BOX.name;
    this.titleTF.text = isChoice ? '自选获得' : isChance ? '随机获得' : '奖励展示';
    this.headView.setParser(parser);
    this.descHtml.text = parser.getDescription();
    if (isChoice) this.rewardsRow.array = rows.flatMap(({ reward }) => reward ?? []);
    else this.rewardsRow.array = isChance ? rows[0]?.rewards?.parserList : [];
    fitView(this.node);
  }
}
