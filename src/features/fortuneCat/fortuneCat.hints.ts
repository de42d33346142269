import { ActivityModule } from '#features/activity/ActivityModule';
import { NORMAL_CAT } from '#sandbox/tables/smallEvents/activities';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { FortuneCatParser } from './FortuneCatParser';
import { WealthGodWin } from './view/WealthGodWin';

const visitCat = () => WealthGodWin.openUI(ActivityModule.ins.getActivityVoById(NORMAL_CAT, FortuneCatParser));
export const VIDEO_FOR_CAT = journey('main', visitCat, 'WealthGodWin/adBtn');

export const hints: Hints = {
  journeys: [VIDEO_FOR_CAT],
  dots: { WealthGodWin: ['WealthGodRewardItem#1', 'drawBtn'] },
};
