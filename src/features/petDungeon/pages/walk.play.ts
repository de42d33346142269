import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { game } from '#test/driver/GameDriver';
import { PetDungeonModule } from '../PetDungeonModule';

const run = () => PetDungeonModule.ins.run;

async function open(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await game.open('PET_DUNGEON');
}

/** What a player presses next. */
async function press(): Promise<string> {
  const next = [
    'PetDungeonSkillChooseItem#2',
    'PetDungeonFindBoxWIn/sureBtn',
    'BattleVictoryScene/timeTF',
    'PetDungeonScene/选择武学',
    'PetDungeonScene/继续',
    'PetDungeonScene/下一天',
    'PetDungeonScene/挑战',
    'PetDungeonScene/拾取',
  ].find((path) => game.sees(path));
  if (next) game.tap(next);
  await game.pass(700);
  return next ?? '';
}

test('a run is walked to its end by touch', async () => {
  await open();
  game.tap('PetDungeonScene/startBtn');
  const seen = new Set<string>();
  for (let steps = 0; steps < 600 && !game.sees('PetDungeonResultWin'); steps++) {
    const p = await press();
    if (p) console.log(steps, p, run().info.days, run().info.eventIndex, run().currentEvent?.type);
    seen.add(p);
  }
  expect(game.sees('PetDungeonResultWin')).toBe(true);
});
