import { expect, test } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { PlayerModule } from '#model/player/PlayerModule';
import { RequestFrame } from '#net/codec/RequestFrame';
import { ClientDataModuleIdx } from '#net/protocol/ClientDataModuleIdx';
import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import { type ServerSocket, world } from '#sandbox/game/acceptPlayer';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redKeyOf } from '#ui/frames/functionRed';
import { acceptThrough } from '../crawl/acceptThrough';
import { game } from '../driver/GameDriver';
import { isLit } from '../isLit';
import { resetGame } from '../resetGame';

const LAST_LEVEL_THAT_OPENS = 110;

async function litPoints(): Promise<string[]> {
  await game.pass(15_000);
  return [...new Set([...UiSettingLO.getAll().map(redKeyOf), ...Object.values(RedPointId)])].filter(isLit).sort();
}

test('what opens while the player is there has the dots that it has after the next login', async () => {
  await game.login();
  while (PlayerModule.ins.level < LAST_LEVEL_THAT_OPENS) {
    const rewards = game.player.give([{ type: 'EXP', code: 0, amount: 3_000_000 }]);
    game.player.push(PlayerModuleIdx.MODULE, PlayerModuleIdx.PUSH_UPGRADE_REWARD, { rewards });
    await game.pass(500);
  }
  const lit = await litPoints();
  resetGame();
  await game.enter();
  expect(lit).toEqual(await litPoints());
});

/** Has the server refuse each command once, except those with which the client stores its own data. */
function refuseOnce(socket: ServerSocket): void {
  const refused = new Set<string>();
  acceptThrough(socket, (message, deliver) => {
    const { module = ClientDataModuleIdx.MODULE, command = 0 } = RequestFrame.read(message)?.head ?? {};
    const key = `${module}-${command}`;
    if (module !== ClientDataModuleIdx.MODULE && !refused.has(key)) world.cuts.push({ module, command, at: 'refusal' });
    refused.add(key);
    deliver();
  });
}

test('a request that the server refuses once at the login lights its dots all the same', async () => {
  await game.login({ stages: ['veteran'] });
  const lit = await litPoints();
  resetGame();
  await game.enter({ accept: refuseOnce });
  await game.pass(15_000);
  expect(await litPoints()).toEqual(lit);
});
