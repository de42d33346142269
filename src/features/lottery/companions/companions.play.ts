import { expect, test } from 'vitest';
import { PetModule } from '#features/pet/model/PetModule';
import { UiId } from '#framework/UiId';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardSOs } from '#model/reward/RewardSOs';
import lottery from '#sandbox/features/lottery';
import { COMPANION_WISHES, Ticket } from '#sandbox/tables/lottery/pools';
import { COMPANIONS } from '#sandbox/tables/pet/companions';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { pay } from '#test/driver/pay';
import { tapAndWait } from '#test/driver/tapAndWait';
import { LotteryNetCmd } from '../recruit/LotteryNetCmd';
import { splitRewards } from '../recruit/splitRewards';

const GREETING = 'PetLotteryGetScene';

const draws = () => game.player.stateOf(lottery);

/** Waits for the cards to stand, and taps through the new companions. */
async function greeted(scene: string): Promise<string[]> {
  await game.untilSeen(`${scene}/backBtn`);
  await game.pass(700);
  const names: string[] = [];
  while (game.sees(GREETING)) {
    names.push(game.text(`${GREETING}/nameBox/nameTF`));
    await tapAndWait(`${GREETING}/clickBox`);
  }
  return names;
}

test('the fixed reward is on no card, wherever it stands and whatever shares its code', () => {
  const wine = { type: 'ITEM', code: 7, amount: 25 };
  const [first, last] = [7, 8].map((code) => ({ type: 'PET', code, amount: 1 }));
  const rewards = [first, wine, last].flatMap((each) => each ?? []);
  expect(splitRewards(rewards, { rewards: new RewardSOs('2_7_5') })).toEqual({ fixed: wine, drawn: [first, last] });
});

test('after a video, drawing again is paid; every new companion is presented once', async () => {
  await openAsVeteran(UiId.PET_SUMMON);
  for (const kind of [6, 11, 12]) for (const pet of game.player.give(`103_${kind}_1`)) RewardModel.ins.inPack(pet);
  expect(PetModule.ins.hasPet(12)).toBe(true);
  await tapAndWait('continueSwitch');
  await tapAndWait('adBtn');
  expect(await greeted('PetLotteryOneEffectScene')).toEqual(['石敢当', '顾长风', '叶寒汀']);

  await tapAndWait('PetLotteryOneEffectScene/lotteryBtn');
  expect(await greeted('PetLotteryFiveEffectScene')).toEqual([]);
  expect([draws().records.PET_LOTTERY?.total, Object.values(draws().lotteryDailyTimes)]).toEqual([43, [1]]);
});

test('the first companion who is recruited has not joined before', async () => {
  await game.login();
  const others = COMPANIONS.filter(({ id }) => id !== 2);
  game.player.give(others.map(({ id }) => `103_${id}_1`).join(','));
  game.player.give(`2_${Ticket.COMPANION}_1`);
  const row = LotteryConfigLO.getAll().find(
    ({ type, actions, costs }) => type === 'PET_LOTTERY' && actions === 1 && costs,
  );
  const [reply] = await Promise.all([LotteryNetCmd.ins.netLottery.ask(row?.id ?? 0), game.pass(200)]);
  expect(reply?.content.showResult).toEqual([expect.objectContaining({ type: 'PET', code: 2 })]);
});

test('a wish needs a privilege, and its window leads to a card that has it', async () => {
  await openAsVeteran(UiId.PET_SUMMON);
  await tapAndWait('exchangeBtn');
  expect(game.text('activeBtn')).toBe('前往激活');
  await tapAndWait('activeBtn', 'cardTwo/前往充值', 'ChargeWin/￥128');
  await pay();
  await tapAndWait('ChargeWin/closeBtn', 'MonthCardWin/closeBtn', 'PetLotteryResultCard#2', 'activeBtn');
  expect([draws().wishMap[COMPANION_WISHES], game.text('activeBtn')]).toEqual([104, '已选择']);
});
