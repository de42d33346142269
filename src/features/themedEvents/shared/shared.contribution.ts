import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ChargeFanView } from './ChargeFanView';
import { regEventTabs } from './EventTab';

export const entry: FeatureEntry = {
  tabs(registry) {
    regEventTabs(
      registry,
      { color: 'red', emblem: 'rolling-dices', slogan: '充值得机会，好礼扇底藏' },
      { [UiId.RICH_MAN_ACCUMULATE]: ChargeFanView },
    );
  },
};
