import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ChargeFanView } from './ChargeFanView';
import { regEventTabs } from './EventTab';
import { KitchenView } from './kitchen/KitchenView';

export const entry: FeatureEntry = {
  tabs(registry) {
    regEventTabs(
      registry,
      { color: 'red', emblem: 'rolling-dices', slogan: '掷骰行千里，步步有奇遇' },
      { [UiId.RICH_MAN_ACCUMULATE]: ChargeFanView, [UiId.RICHMAN_COOK]: KitchenView },
    );
  },
};
