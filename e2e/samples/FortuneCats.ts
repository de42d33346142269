import { ActivityModule } from '#features/activity/ActivityModule';
import { FortuneCatParser } from '#features/fortuneCat/FortuneCatParser';
import { WealthGodEntryItem } from '#features/fortuneCat/view/WealthGodEntryItem';
import { FortuneCatConfigLO } from '#tables/smallEvents/FortuneCatConfigLO';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

const STEP = 120;

/** The buttons of the cats, whose place is the homestead. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  FortuneCatConfigLO.getAll().forEach(({ id }, index) => {
    const cat = ActivityModule.ins.getActivityVoById(id, FortuneCatParser);
    if (!cat) return;
    const entry = createView(WealthGodEntryItem);
    root.addChildLast(entry);
    entry.x = index * STEP;
    entry.setData(cat);
  });
};
