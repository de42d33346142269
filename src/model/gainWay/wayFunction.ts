import { UiId } from '#framework/UiId';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';

/** The UI id of the place that a way leads to. For a good, which is bought at once, it is that of the mall. */
export function wayFunction(target: string): string {
  return GoodsSettingLO.has(target) ? UiId.MALL_ENTER : target;
}
