import { expect, onTestFinished, test } from 'vitest';
import { startWorld } from './startWorld';

test('the bare address plays the game in the stages that it names, and a broken one is refused', async () => {
  const { address, close } = await startWorld(async () => (_request, response) => response.end());
  onTestFinished(close);
  const page = await fetch(`${address}?stage=veteran,unknown`);
  expect(new URL(page.url).searchParams.get('gameid')).toBe('local');
  const list = await fetch(`${address}config/serverlist.json`, { headers: { referer: page.url } });
  expect(await list.json()).toMatchObject({ content: { account: 'player~veteran' } });
  expect((await fetch(`${address}%`)).status).toBe(400);
});
