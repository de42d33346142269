import { journey, REWARDS } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { DarkSingleBossComingWin } from './battle/hud/DarkSingleBossComingWin';
import { DarkSingleModule } from './DarkSingleModule';

async function fightToDoors(): Promise<void> {
  await game.until(() => game.sees('doorHintTF') || !game.sees('exitBtn'), 'the doors');
}

export const hints: Hints = {
  journeys: [journey('DARK_SINGLE', 'watchBtn', REWARDS, 'attackBtn', () => game.pass(3000), fightToDoors, 'topDoor')],
  holdings: () => ({ dungeon: DarkSingleModule.ins.info }),
  withoutButton: { "the client draws the day's share by itself; reports.play.ts cuts it off": 'DarkSingle.DAILY_DRAW' },
  windows: { DarkSingleBossComingWin: journey('main', () => DarkSingleBossComingWin.openUI(9)) },
};
