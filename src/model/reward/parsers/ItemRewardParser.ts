import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { ItemExtraConfigLO } from '#tables/item/ItemExtraConfigLO';
import { layerAbove } from '#ui/layers/layerAbove';
import { BagModule } from '../../bag/BagModule';
import { ItemType, ItemUseType } from '../../bag/ItemType';
import { RewardBoxPreviewWin } from '../../bag/view/RewardBoxPreviewWin';
import { fragmentMark } from '../../cell/fragmentMark';
import { loadCellPart } from '../../cell/loadCellPart';
import { RewardBoxMartialArtsTagItem } from '../../cell/RewardBoxMartialArtsTagItem';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof ItemConfigLO>;

/** An item of the bag. */
@rewardParser(RewardType.ITEM)
export class ItemRewardParser extends KeptRewardParser<Row> {
  protected override get keeper(): BagModule {
    return BagModule.ins;
  }

  override get lo(): Row | undefined {
    const row = ItemConfigLO.get(this.code);
    if (!row) App.tips.toast(`道具配置不存在${this.code}`);
    return row;
  }

  override get isHistoryObtain(): boolean {
    return this.keeper.isHistoryObtain(this.code);
  }

  override getTotalNum(): number {
    return this.keeper.getItemNumByBaseID(this.code);
  }

  /** For a chest, a tap shows what is in it. */
  override clickHandler(node: Node, showsWays?: unknown): void {
    const useType = this.lo?.useType;
    if (useType === ItemUseType.BOX.name || useType === ItemUseType.CHOOSE_BOX.name) {
      RewardBoxPreviewWin.openUI(this, layerAbove(node));
    } else {
      super.clickHandler(node, showsWays);
    }
  }

  override async getCustomRewardComponent(parent: Node): Promise<Component | undefined> {
    // Read before the first `await`, as the parser may stand for another thing after it.
    const row = ItemConfigLO.get(this.code);
    const extra = ItemExtraConfigLO.get(this.code);
    const isChip = row?.itemType === ItemType.CHIP.name;
    const raisesStars = row?.useType === ItemUseType.MARTIAL_ARTS_UPGRADE_STAR_MATERIALS.name;
    if (raisesStars || (row && extra)) {
      const tag = await loadCellPart(RewardBoxMartialArtsTagItem, parent);
      tag?.setItemLo(extra, isChip && !raisesStars, raisesStars ? row : undefined);
      return tag;
    }
    return isChip ? fragmentMark(parent) : undefined;
  }
}
