import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { game } from '#test/driver/GameDriver';
import { TeamTowerModule } from './TeamTowerModule';

const model = () => TeamTowerModule.ins;

async function foundTeam(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  await game.open(UiId.TEAM_DUNGEON);
  game.tap('TeamDungeonScene/创建队伍');
  await game.tapWhenSeen('TeamCreateNameWin/sureBtn');
  await game.untilSeen('TeamDungeonScene/挑战');
}

test('a captain fights a chain of duels, and the team goes on by itself', async () => {
  await foundTeam('teamTowerWins');
  const { level = 0, id } = model().level ?? {};
  game.tap('TeamDungeonScene/startBtn');
  await game.tapWhenSeen('ConfirmWin/独自挑战');
  await game.until(() => game.sees('TeamTowerResultWin'), 'the result');
  expect(model().passed(model().season.difficult)).toBe(level);
  await game.until(() => !game.sees('TeamTowerResultWin'), 'the next challenge');
  await game.until(() => game.sees('TeamTowerResultWin'), 'the next result');
  expect([model().level?.level, id]).toEqual([level + 2, id]);
});
