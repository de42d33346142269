import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { DharmaModule } from './DharmaModule';

const TO_MOVES = ['BODBIDHARMA_TRAIL_BASE', 'MartialArtsZhaoshiEnterItem#1'] as const;

export const hints: Hints = {
  holdings() {
    // Lent martial arts don't count as the player's own.
    const { maInfoss: _lent, ...bodhidharmaTrial } = DharmaModule.ins.info;
    return { bodhidharmaTrial };
  },
  windows: {
    BodbidharmaTrailZhaoshiSelectWin: journey(...TO_MOVES),
    BodbidharmaTrailZhaoshiWin: journey(
      ...TO_MOVES,
      'MartialArtsZhaoshiSelectItem#1/sureBtn',
      'BodbidharmaTrailZhaoshiSelectWin/closeBtn',
      'MartialArtsZhaoshiEnterItem#1',
    ),
  },
};
