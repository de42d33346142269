import { byId } from '#test/byId';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { MartialArtsZhaoshiMgr } from './MartialArtsZhaoshiMgr';

export const hints: Hints = {
  journeys: [
    journey('MARTIAL_ARTS_UPGRAD', 'MartialArtsZhaoshiEnterItem#2', '穿戴#1', '心融天地', '卸下'),
    journey('MARTIAL_ARTS_ENTER', '心法', '燕回诀', 'MartialArtsZhaoshiStageWin/upBtn'),
  ],
  holdings: () => ({ moves: byId(MartialArtsZhaoshiMgr.ins.zhaoshiVos(), 'baseId') }),
  dots: { MartialArtsZhaoshiSelectWin: ['穿戴#1'] },
  windows: {
    MartialArtsZhaoshiHandBookWin: journey('MARTIAL_ARTS_ENTER', '心法', 'list'),
    MartialArtsZhaoshiSelectWin: journey('MARTIAL_ARTS_UPGRAD', 'MartialArtsZhaoshiEnterItem#2'),
    MartialArtsZhaoshiStageWin: journey('MARTIAL_ARTS_ENTER', '心法', 'list', 'upstageBtn'),
    MartialArtsZhaoshiWin: journey('ZHAOSHI_MODULE_LOTTERY', 'prize1'),
  },
};
