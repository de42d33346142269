import { expect, test } from 'vitest';
import petFeature from '#sandbox/features/pet';
import { withoutEmpties } from '#sandbox/game/withoutEmpties';
import { game } from '#test/driver/GameDriver';
import { PetSummonHost } from '#test/driver/PetSummonHost';
import { tapAndWait } from '#test/driver/tapAndWait';
import { PetModule } from './model/PetModule';

const roster = () => game.player.stateOf(petFeature);

async function openOffer(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  PetSummonHost.openUI();
  await game.untilSeen('refreshBtn');
}

test('a rare companion on offer is asked about before a refresh, until it has been summoned', async () => {
  await openOffer();
  await tapAndWait('refreshBtn', 'NoRemindConfirmWin/取消');
  expect(roster().refreshTotal).toBe(0);

  await tapAndWait('modelTwo/buyBtn');
  expect([PetModule.ins.hasPet(12), game.sees('modelTwo/isLotteryImg')]).toEqual([true, true]);
  await tapAndWait('refreshBtn');
  expect([roster().refreshTotal, game.sees('modelTwo/buyBtn')]).toEqual([1, true]);
  expect(PetModule.ins.offer.tempPet).toEqual(withoutEmpties(roster().tempPet));
});

test('a free refresh is counted, and the chosen companion is the one that is promised', async () => {
  await openOffer();
  await tapAndWait('freeRefreshBtn', 'ConfirmWin/确定');
  await game.until(() => game.text('freeTimesTF') === '免费次数：(2/3)', 'the free refresh');

  await tapAndWait('petCell', 'PetFloodItem#3', 'PetFloodPreviewWin/btn');
  expect([PetModule.ins.offer.floodPetId, roster().selectGodPetId]).toEqual([12, 12]);
  expect(game.text('PetFloodPreviewWin/btn/label')).toBe('已选择');
});
