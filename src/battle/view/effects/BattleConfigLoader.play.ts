import { expect, test, vi } from 'vitest';
import { BufferAsset } from '#engine/assets/BufferAsset';
import { App } from '#framework/App';
import { game } from '#test/driver/GameDriver';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';
import { BattleConfigLoader } from './BattleConfigLoader';

test('a missing or damaged file is fetched again, and a good one only once', async () => {
  game.resetWorld();
  await game.launch();
  // The file is loaded while the player chooses a server.
  await BattleConfigLoader.load();
  Object.assign(BattleConfigLoader.ins, { isLoaded: false });
  const damaged = new BufferAsset(new ArrayBuffer(1));
  const fetch = vi.spyOn(App.loader, 'loadRemote').mockResolvedValueOnce(null).mockResolvedValueOnce(damaged);
  const error = vi.spyOn(App.log, 'error').mockImplementation(() => {});
  await BattleConfigLoader.load();
  await game.until(() => fetch.mock.calls.length === 2, 'the file to be asked for again');
  for (let attempt = 0; attempt < 2; attempt++) await BattleConfigLoader.load();
  expect([fetch.mock.calls.length, error.mock.calls.length]).toEqual([3, 1]);
  expect(SkillEditorConfig.ins.getSkillCfg('ANGER', false)).toBeDefined();
});
