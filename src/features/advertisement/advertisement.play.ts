import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { SdkFacade } from '#login/channel/SdkFacade';
import { AdvertisementModuleIdx as Idx } from '#net/protocol/AdvertisementModuleIdx';
import advertisement from '#sandbox/features/advertisement';
import { world } from '#sandbox/game/acceptPlayer';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { AdvertisementModule } from './AdvertisementModule';
import { AdvertisementType } from './AdvertisementType';

const left = () => AdvertisementModule.ins.residueAdTimes(AdvertisementType.PET);

async function tap(times = 1): Promise<boolean[]> {
  const answers: boolean[] = [];
  for (let done = 0; done < times; done++) {
    void AdvertisementModule.ins.watchAdvertisement(AdvertisementType.PET, (isWatched) => answers.push(isWatched));
  }
  await game.pass(900);
  return answers;
}

test('without videos a double tap uses one viewing; the server ends the day, and a new one begins anew', async () => {
  await game.login({ stages: ['veteran'] });
  expect([await tap(2), left()]).toEqual([[true], 2]);
  expect([await tap(), await tap(), await tap(), left()]).toEqual([[true], [true], [], 0]);
  await game.skip(DAY_MS);
  expect(left()).toBe(3);
});

test('a video is followed by the cool-down, and one that is closed early does not count', async () => {
  await game.login({ stages: ['veteran'], channel: 'mini' });
  const toast = vi.spyOn(App.tips, 'toast');
  expect([await tap(), await tap()]).toEqual([[true], []]);
  expect(toast).toHaveBeenCalledWith('广告冷却中，剩余29秒');

  await game.skip(30_000);
  vi.spyOn(SdkFacade, 'playAdvertisement').mockImplementation((_id, _caller, onEnd) => onEnd?.(false));
  expect([await tap(), left()]).toEqual([[false], 2]);
});

test.each([
  ['while it plays', () => game.player.line?.cut()],
  [
    'with the reply to its end',
    () => world.cuts.push({ module: Idx.MODULE, command: Idx.VIEW_AD_FINISH, at: 'reply' }),
  ],
])('a video counts once, and brings its reward, when the line breaks %s', async (_, breakLine) => {
  await game.login({ stages: ['veteran'], channel: 'mini' });
  vi.spyOn(SdkFacade, 'playAdvertisement').mockImplementation((_id, _caller, onEnd) => {
    breakLine();
    onEnd?.(true);
  });
  const answers = await tap();
  await game.until(() => answers.length > 0, 'the reward');
  await game.pass(1000);
  expect([answers, left(), game.player.stateOf(advertisement).viewTimes]).toEqual([[true], 2, { PET: 1 }]);
});
