import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { game } from '#test/driver/GameDriver';
import { FightEvent, GuardedBoxEvent } from './events/fightEvents';
import { SkillEvent } from './events/SkillEvent';
import { PetDungeonModule } from './PetDungeonModule';
import { PetDungeonNetCmd } from './PetDungeonNetCmd';
import { RunFlow } from './run/RunFlow';

const run = () => PetDungeonModule.ins.run;

async function login(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
}

/** Whatever the run waits for: a card, a battle, the next event or day. */
async function step(): Promise<void> {
  const event = run().currentEvent;
  if (game.sees('PetDungeonSkillChooseItem')) game.tap('PetDungeonSkillChooseItem#1');
  else if (game.sees('PetDungeonFindBoxWIn')) game.tap('PetDungeonFindBoxWIn/sureBtn');
  else if (game.sees('BattleVictoryScene')) game.tap('BattleVictoryScene/timeTF');
  else if (event instanceof SkillEvent) event.openSelectSkillWin();
  else if (event instanceof GuardedBoxEvent && run().info.waitSelectBuffIds.length > 0) event.pickUp();
  else if (event instanceof FightEvent) event.challenge();
  else if (event) event.start();
  else if (run().canGoOn) await PetDungeonNetCmd.ins.explore();
  else if (run().canBeginDay) await PetDungeonNetCmd.ins.nextDay();
  await game.pass(700);
}

test('a run leads through all days to the boss', async () => {
  await login();
  void RunFlow.ins.start();
  await game.pass(500);
  for (let steps = 0; steps < 400 && !game.sees('PetDungeonResultWin'); steps++) {
    await step();
  }
  expect(run().isAlive).toBe(true);
  game.tap('PetDungeonResultWin/sureBtn');
  await game.closeRewards();
  expect(PetDungeonModule.ins.level).toBe(4);
});
