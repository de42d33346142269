import { MainUIMgr } from '#framework/MainUIMgr';
import { FeatureEntries } from '#main/FeatureEntries';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MainUIMgrImpl } from '#main/opening/MainUIMgrImpl';

/** For one test: functions open as these entries and the tables say, without a login. */
export function useFunctions(...entries: FeatureEntry[]): void {
  for (const [index, entry] of entries.entries()) FeatureEntries.add(`entry ${index + 1}`, entry);
  MainUIMgr.CLS = MainUIMgrImpl;
  MainUIMgrImpl.init();
}
