import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsBusinessModule } from './CorpsBusinessModule';

export const hints: Hints = {
  journeys: [journey('CORPS_TREASURE', 'purchaseBtn'), journey('CORPS_TREASURE', 'purchaseBtn', 'purchaseBtn', SURE)],
  holdings: () => ({ treasure: CorpsBusinessModule.ins.treasureState }),
  withoutButton: {
    'members help each other without a window': 'CorpsBusiness.REQ_ASSIST CorpsBusiness.ASSIST_OTHER',
  },
  windows: {
    CorpsBargainEnterScene: journey('CORPS_TREASURE'),
    CorpsBargainPendingWin: journey('CORPS_TREASURE', 'detailBtn'),
  },
};
