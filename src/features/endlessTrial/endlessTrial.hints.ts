import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { EndlessModule } from './EndlessModule';

const NEXT = 'DemonTowerEnterScene/challengeBtn';

export const hints: Hints = {
  holdings: () => ({ endless: EndlessModule.ins.info }),
  journeys: [
    journey('ENDLESS endlessChoice', NEXT, 'DemonTowerAddidtionWin/sureBtn'),
    journey('ENDLESS endlessChoice', NEXT, 'DemonTowerAddidtionWin/cancelBtn', 'NoRemindConfirmWin/sureBtn'),
    journey(
      'ENDLESS endlessFull',
      NEXT,
      'DemonTowerAddidtionWin/sureBtn',
      'DemonTowerBuffDiscardWin/DemonTowerBuffCellItem#1',
      'DemonTowerBuffDiscardWin/sureBtn',
    ),
    journey('ENDLESS endlessChoice', 'DemonTowerEnterScene/presetBtn', 'DemonTowerPresetWin/challengeBtn'),
    journey('ENDLESS endlessClimb', NEXT),
  ],
  withoutButton: { 'the button of the stage rewards is hidden': 'Endless.DRAW_STAGE_REWARD' },
};
