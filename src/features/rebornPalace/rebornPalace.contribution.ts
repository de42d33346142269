import { ActivityType } from '#features/activity/ActivityType';
import type { FeatureEntry } from '#main/FeatureEntry';
import type { OpenRegistry } from '#main/opening/OpenUITable';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { RebornPalaceBaseConfigLO } from '#tables/rebornPalace/RebornPalaceBaseConfigLO';
import { RebornPalaceParser } from './RebornPalaceParser';
import { RebornPalaceWin } from './view/RebornPalaceWin';

/** A palace is opened by the box that holds it. */
function openPalaces(registry: OpenRegistry): void {
  for (const { id } of RebornPalaceBaseConfigLO.getAll()) {
    const box = StorageBoxMgr.ins.getParent(ActivityTypeConfigLO.get(id)?.clientType ?? '');
    if (box) registry.regOpenView(box, RebornPalaceWin, undefined, id);
  }
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.REBORN_PALACE, RebornPalaceParser),
  loops: [{ order: 4, run: openPalaces }],
};
