import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MallExchangeItemsGuide } from './guides';
import './MallModule';
import './MallNetCmd';
import { MallScene } from './view/MallScene';
import { VitalityBuyWin } from './view/VitalityBuyWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MALL_ENTER, MallScene);
    registry.regOpenView(UiId.MALL_BARTER, MallScene, undefined, UiId.MALL_BARTER);
    registry.regOpenView(UiId.MALL_CORPS, MallScene, undefined, UiId.MALL_CORPS);
    registry.regOpenView(UiId.VITALITY_BUY, VitalityBuyWin);
  },
  guides: (registry) => registry.reg({ MallExchangeItemsGuide }),
};
