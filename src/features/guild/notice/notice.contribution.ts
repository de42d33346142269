import type { FeatureEntry } from '#main/FeatureEntry';
import { MainPlace } from '#main/scene/MainPlace';
import { CorpsNoticeBar } from './CorpsNoticeBar';

export const entry: FeatureEntry = {
  widgets: (registry) => registry.add(CorpsNoticeBar, MainPlace.guildCall),
};
