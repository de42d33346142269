import { expect, test, vi } from 'vitest';
import { HangModule } from '#battle/modes/hang/HangModule';
import { TouchInput } from '#engine/input/TouchInput';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { stopActivity } from '#sandbox/features/activity';
import { THOUSAND } from '#sandbox/tables/lotteryEvents/activities';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { ThousandLotteryParser } from './ThousandLotteryParser';

/** With a double tap: when its second finger lifts, the button claims what has just been drawn. */
async function drawSlot(place: number): Promise<void> {
  const { x, y } = middleOnScreen(game.node(`item${place}/抽取`));
  game.tapAt({ x, y });
  TouchInput.ins.start(x, y);
  await game.until(() => !!ThousandLotteryParser.entered()?.isDrawn(place - 1), 'the cards');
  TouchInput.ins.end(x, y);
  await tapAndWait('ThousandLotteryTenWin/backBtn');
}

test('drawn cards are paid only by a claim, which needs the milestone of its round', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  const toast = vi.spyOn(App.tips, 'toast');
  const before = MartialArtsModule.ins.cards.length;
  await tapAndWait('MainThousandLotteryBtn/lotteryBtn');
  await drawSlot(1);
  await drawSlot(2);
  expect(MartialArtsModule.ins.cards).toHaveLength(before);
  game.tap('item2/领取');
  await game.untilSeen('ConfirmWin');
  expect(game.markup('ConfirmWin/descHtml')).toContain('本轮还有1组可免费抽取');
  game.tap('ConfirmWin/sureBtn');
  await game.closeRewards();
  expect(MartialArtsModule.ins.cards).toHaveLength(before + 10);

  expect(game.text('remainTF')).toBe('可领取次数0');
  await drawSlot(1);
  game.tap('item1/领取');
  expect(toast).toHaveBeenLastCalledWith('没有领取次数，请通关关卡获得');

  stopActivity(game.player, THOUSAND);
  await game.until(() => !game.sees('ThousandLotteryWin') && !game.sees('MainThousandLotteryBtn'), 'all of it to go');
});

test('the bar shows the milestones around the last one that is reached', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.THOUSAND_LOTTERY);
  const cases: [cleared: number, levels: (number | undefined)[]][] = [
    [0, [undefined, 3, 12]],
    [13, [12, 15, 18]],
    [36, [30, 35, 40]],
    [40, [30, 35, 40]],
  ];
  for (const [cleared, levels] of cases) {
    vi.spyOn(HangModule.ins, 'blocksId', 'get').mockReturnValue(cleared);
    expect(
      ThousandLotteryParser.entered()
        ?.model.curTaskGroup()
        .map((stage) => stage?.level),
    ).toEqual(levels);
  }
});
