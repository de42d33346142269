import { component } from '#engine/scene/ClassRegistry';
import type { TableRow } from '#tables/core/TableRow';
import type { ItemConfigLO } from '#tables/item/ItemConfigLO';
import type { ItemExtraConfigLO } from '#tables/item/ItemExtraConfigLO';
import type { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { StarContainer } from '#ui/widgets/star/StarContainer';
import { StarType } from '#ui/widgets/star/StarType';
import { RewardBoxMartialArtsTagItemH } from './RewardBoxMartialArtsTagItem.h';

/** The marks on a cell for a martial art, or for something made for one: type, stars, fragment. */
@component('RewardBoxMartialArtsTagItem')
export class RewardBoxMartialArtsTagItem extends RewardBoxMartialArtsTagItemH {
  setData(row: TableRow<typeof MartialArtsConfigLO>, star: number): void {
    this.typeImg.visible = true;
    this.typeImg.skin = MartialArtsTypeConfigLO.get(row.type)?.minIcon ?? '';
    this.suiImg.visible = false;
    this.showStars(star);
  }

  setItemLo(
    extra: TableRow<typeof ItemExtraConfigLO> | undefined,
    isChip: boolean,
    starItem: TableRow<typeof ItemConfigLO> | undefined,
  ): void {
    this.typeImg.visible = !!extra;
    if (extra) this.typeImg.skin = extra.typeIcon;
    this.suiImg.visible = isChip;
    this.showStars(starItem ? Number.parseInt(starItem.useContent, 10) : 0);
  }

  override onRelease(): void {
    this.removeSelf();
  }

  private showStars(count: number): void {
    this.starBox.visible = count > 0;
    if (count > 0) StarContainer.create(this.starBox).render(StarType.MARTIAL_ARTS, count);
  }
}
