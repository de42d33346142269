import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import martialArts from '#sandbox/features/martialArts';
import { SKIN_TIER } from '#sandbox/tables/martialArts/looks';
import { shownBelow } from '#test/driver/findShown';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { AlternatingSpine } from '../view/cell/AlternatingSpine';
import { MartialArtsKaPaiItem } from '../view/cell/MartialArtsKaPaiItem';
import { MartialArtsSkinMgr } from './MartialArtsSkinMgr';

const KIND = 8;
const CONDITION_SKIN = 802;

const skins = () => MartialArtsSkinMgr.ins;
const openSkins = () => game.open(UiId.MARTIAL_ARTS_UPGRAD, [UiId.MARTIAL_ARTS_SKIN]);

/** The skeletons that the cards of a view are playing, each with its clip. */
function livingArt(view: string): string[] {
  return shownBelow(game.node(view))
    .flatMap((node) => node.getComponent(AlternatingSpine) ?? [])
    .flatMap(({ isPause, spineUrl, action }) => (isPause ? [] : `${spineUrl} ${action}`));
}

const stillArt = (card: string) => game.node(card).getComponent(MartialArtsKaPaiItem)?.iconImg.skin;

test('a skin is paid for and worn, and only once; it lives in the overview too', async () => {
  await game.login({ stages: ['veteran'] });
  await openSkins();
  const { toasts } = recordTips();
  expect(skins().hasRedPoint(KIND)).toBe(true);
  const fights = [PlayerModule.ins.fight];
  await tapAndWait('洛水神女');
  for (let taps = 0; taps < 3; taps++) {
    await tapAndWait('MartialArtsSkinView/sureBtn');
    fights.push(PlayerModule.ins.fight);
  }
  expect(new Set(fights).size).toBe(3);
  expect(toasts).toEqual(['当前已穿戴该皮肤']);
  expect(skins().hasRedPoint(KIND)).toBe(false);

  await game.open(UiId.MARTIAL_ARTS_ENTER);
  await game.untilSeen('MartialArtsOverItem');
  await game.pass(100);
  expect(livingArt('MartialArtsOverView')).toContain('dkp_skin801 loop');
});

test('living art plays its clips in turn, and gives way to the still picture of a skin that has none', async () => {
  await game.login({ stages: ['veteran'] });
  await openSkins();
  const card = 'MartialArtsSkinView/kaPaiItem';
  await tapAndWait('洛水神女');
  expect(livingArt(card)).toEqual(['dkp_skin801 loop']);
  expect(stillArt(card)).toBe('');
  await game.pass(3000);
  expect(livingArt(card)).toEqual(['dkp_skin801 enter']);
  await tapAndWait('踏雪寻梅');
  expect(livingArt(card)).toEqual([]);
});

test('a card whose living art does not load shows its still picture', async () => {
  await game.login({ stages: ['veteran'] });
  const { loadOne } = App.loader;
  vi.spyOn(App.loader, 'loadOne').mockImplementation((name, type) =>
    name?.startsWith('dkp_') ? Promise.resolve(null) : loadOne.call(App.loader, name, type),
  );
  await openSkins();
  await tapAndWait('洛水神女');
  const card = 'MartialArtsSkinView/kaPaiItem';
  expect([livingArt(card), stillArt(card)]).toEqual([[], expect.stringContaining('skin801')]);
});

test('a condition skin arrives by itself, and its dot goes when it has been seen', async () => {
  await game.login({ stages: ['veteran'] });
  game.player.take('2_1924_25');
  game.player.line?.cut();
  await game.until(() => !skins().hasRedPoint(KIND), 'the reconnection');

  game.player.stateOf(martialArts).cultivationHistoryLv[KIND] = SKIN_TIER;
  MartialArtsModule.ins.updateCultivationHistoryLv(KIND, SKIN_TIER);
  await game.until(() => skins().isActive(CONDITION_SKIN), 'the skin');
  expect(skins().hasRedPoint(KIND)).toBe(true);
  await openSkins();
  await game.until(() => !skins().hasRedPoint(KIND), 'the dot to go');
});

test('a skin that the player can pay for by now gets its dot in the open list', async () => {
  await game.login({ stages: ['veteran'] });
  game.player.take('2_1924_25');
  game.player.line?.cut();
  await game.until(() => !skins().hasRedPoint(KIND), 'the reconnection');
  await openSkins();
  await game.untilSeen('洛水神女');
  const dot = 'MartialArtsSkinItem/redImg';
  expect(game.sees(dot)).toBe(false);
  gain('2_1924_25');
  await game.untilSeen(dot);
});
