import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { VeinModule } from './VeinModule';

export const hints: Hints = {
  journeys: [
    journey(
      'VEIN',
      'composeBtn',
      'VeinItemComposeWin/VeinElixirItem#1',
      'VeinElixirBoxItem#2',
      'VeinItemComposeWin/composeBtn',
    ),
    journey('VEIN veinFailsOnce', '督脉', 'VeinElixirItem#2', 'chongAcupointsBtn', 'chongAcupointsBtn', '温养穴位'),
  ],
  holdings: () => ({ veins: VeinModule.ins.veins.map(({ acupoints }) => acupoints) }),
  windows: {
    VeinAttrWin: journey('VEIN', 'attrBtn'),
    VeinComposeConfirmWin: journey('VEIN', 'composeBtn', 'oneKeyBtn'),
    VeinItemComposeWin: journey('VEIN', 'composeBtn'),
    VeinPlayerTopBar: journey('CULTIVATE_ENTER', 'veinBtn'),
    VeinQJPointView: journey('VEIN', 'ciVeinBtn'),
  },
};
