import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MallExchangeItemsGuide } from './guides';
import './MallModule';
import './MallNetCmd';
import { MallScene } from './view/MallScene';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MALL_ENTER, MallScene);
    registry.regOpenView(UiId.MALL_BARTER, MallScene, undefined, UiId.MALL_BARTER);
    registry.regOpenView(UiId.MALL_CORPS, MallScene, undefined, UiId.MALL_CORPS);
  },
  guides: (registry) => registry.reg({ MallExchangeItemsGuide }),
};
