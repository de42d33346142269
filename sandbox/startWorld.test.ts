import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { LOMgr } from '#tables/core/LOMgr';
import { startWorld } from './startWorld';
import { tableArchive } from './tableArchive';

test('the bare address plays the game in the stages that it names, and a broken one is refused', async () => {
  const { address, close } = await startWorld(async () => (_request, response) => response.end());
  onTestFinished(close);
  const page = await fetch(`${address}?stage=veteran,unknown`);
  expect(new URL(page.url).searchParams.get('gameid')).toBe('local');
  const list = await fetch(`${address}config/serverlist.json`, { headers: { referer: page.url } });
  expect(await list.json()).toMatchObject({ content: { account: 'player~veteran' } });
  expect((await fetch(`${address}%`)).status).toBe(400);
});

test('only pages of this server may play, and clients that are no browser', async () => {
  const { address, close } = await startWorld(async () => (_request, response) => response.end());
  onTestFinished(close);
  const comesIn = (origin?: string) =>
    new Promise((resolve) => {
      const socket = new WebSocket(address.replace('http', 'ws'), { origin });
      socket.on('open', () => resolve(true)).on('error', () => resolve(false));
    });
  const origins = [undefined, new URL(address).origin, 'https://example.com', 'null', address.replace(/:\d+/, ':1')];
  expect(await Promise.all(origins.map(comesIn))).toEqual([true, true, false, false, false]);
});

test("a port that is taken leaves nothing of the client's own server running", async () => {
  const { address, close } = await startWorld(async () => (_request, response) => response.end());
  onTestFinished(close);
  const end = vi.fn();
  const second = startWorld(
    async (server) => {
      server.once('close', end);
      return (_request, response) => response.end();
    },
    Number(new URL(address).port),
  );
  await expect(second).rejects.toMatchObject({ code: 'EADDRINUSE' });
  await vi.waitFor(() => expect(end).toHaveBeenCalled());
});

test('the tables hold prizes and prices as the client knows them, though no client has been loaded', async () => {
  LOMgr.ins.init(await tableArchive());
  const { PERVIEW_REWARD, CHALLENGE_COST } = GuardConfigValueLO;
  expect([PERVIEW_REWARD?.list.length, CHALLENGE_COST?.list.length]).toEqual([4, 1]);
});
