import { ActivityModuleIdx } from '#net/protocol/ActivityModuleIdx';
import { world } from '#sandbox/game/acceptPlayer';
import { journey } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';

function refuseClaimAfterPayment(): void {
  const { MODULE: module, COMMAND_DRAW_ITEM_REWARD: command } = ActivityModuleIdx;
  if (game.sees('TestPayWin')) world.cuts.push({ module, command, at: 'refusal' });
}

export const hints: Hints = {
  journeys: [
    journey('CHARGE_DAY_GIFT', 'daysView/buyBtn', refuseClaimAfterPayment, 'TestPayWin/okPayBtn', 'daysView/领取'),
  ],
};
