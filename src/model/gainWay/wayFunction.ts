import { UiId } from '#framework/UiId';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';

/** The UI id by which players know the place that a way leads to. A good is bought on the spot, and is the mall's. */
export function wayFunction(target: string): string {
  return GoodsSettingLO.has(target) ? UiId.MALL_ENTER : target;
}
