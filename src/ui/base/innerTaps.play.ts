import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { sample } from '../../../e2e/samples/EquipmentWashResultWin';

interface Case {
  /** The UI id of a function, and a stage of the player if it needs one. */
  start: [uiId: string, stage?: string];
  way?: string[];
  tap: string;
  /** The view that the tap opens. */
  opens?: string;
  /** A text that the tap must not change. */
  keeps?: string;
  /** The view that a tap on the row or cart around it would open. */
  never?: string;
}

test.each<[string, Case]>([
  [
    'a member who might be appointed',
    {
      start: ['CORPS_HALL'],
      way: ['manageBtn', '职位任命', '虚位以待'],
      tap: 'CorpsJobPickItem#1/avatar',
      opens: 'PlayerAvatarDetailTips',
      keeps: 'CorpsJobPickWin',
    },
  ],
  [
    'a member who might defend',
    {
      start: ['CORPS_MATCH', 'warCommand'],
      way: ['CorpsMatchDuelWin/challegeBtn', 'oneKeyDefendBtn', '待命'],
      tap: 'CorpsMatchSetDefendSelectItem#1/avatar',
      opens: 'PlayerAvatarDetailTips',
      never: 'CorpsMatchSetDefendSelectItem/tickImg',
    },
  ],
  [
    'the worship of one of the best',
    { start: ['FIGHTING_PLATFORM'], tap: 'topOne/worshipBtn', never: 'PlayerInfoWin', keeps: 'topOne' },
  ],
  [
    'who invites to a spar',
    { start: ['CHAT', 'sparring'], tap: 'newCard/roleImg', opens: 'PlayerInfoWin', keeps: 'newCard/应战' },
  ],
  [
    'the flag of a cart',
    {
      start: ['GUARD', 'convoyUnderWay'],
      way: ['GuardMainView/进入'],
      tap: 'GuardCartItem/flagView',
      opens: 'CorpsOtherInfoWin',
      never: 'GuardInterceptView',
    },
  ],
  [
    'what a signed day’s chest holds',
    {
      start: ['SIGN'],
      way: ['chestBar/prizeCell#4'],
      tap: 'previewRow/RewardCell#1',
      keeps: 'previewTips',
    },
  ],
])('a tap on details of %s does only that', async (_, { start: [uiId, stage], way = [], tap, opens, keeps, never }) => {
  await openAsVeteran(uiId, ...(stage ? [stage] : []));
  await tapAndWait(...way, tap);
  const seen = (path?: string) => !!path && game.sees(path);
  expect([seen(opens), seen(keeps), seen(never)]).toEqual([!!opens, !!keeps, false]);
});

test('a preview of a washed attribute does not choose it', async () => {
  await game.login({ stages: ['veteran'] });
  void sample({ root: App.gui.uiRoot, login: async () => {} });
  await tapAndWait('EquipmentWashAttrItem#2/预览');
  expect(game.sees('EquipmentPreViewEntriesWin')).toBe(true);
  expect(game.sees('EquipmentWashAttrItem#2/checkImg')).toBe(false);
});
