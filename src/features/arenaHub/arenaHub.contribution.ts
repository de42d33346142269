import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ArenaListWin } from './view/ArenaListWin';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.ARENA_ENTER, ArenaListWin),
};
