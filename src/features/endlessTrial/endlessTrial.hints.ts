import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { EndlessModule } from './EndlessModule';

const scene = 'DemonTowerEnterScene/challengeBtn';

export const hints: Hints = {
  holdings: () => ({ endless: EndlessModule.ins.info }),
  journeys: [
    journey('ENDLESS endlessChoice', scene, 'DemonTowerAddidtionWin/sureBtn'),
    journey('ENDLESS endlessChoice', scene, 'DemonTowerAddidtionWin/cancelBtn', 'NoRemindConfirmWin/sureBtn'),
    journey('ENDLESS endlessFull', scene, 'DemonTowerAddidtionWin/sureBtn', 'DemonTowerBuffCellItem', '替换'),
    journey('ENDLESS endlessChoice', () => Object.assign(EndlessModule.ins.preset, { isAuto: true }), scene),
    journey('ENDLESS endlessClimb', scene),
  ],
  withoutButton: { 'The button of the stage rewards is hidden': 'Endless.DRAW_STAGE_REWARD' },
};
