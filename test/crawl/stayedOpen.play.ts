import { expect, test } from 'vitest';
import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { HOUR_MS, MINUTE_MS } from '#framework/core/durations';
import { MainUIMgr } from '#framework/MainUIMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { game } from '../driver/GameDriver';
import { gain } from '../driver/onServer';
import { shownTexts } from './badLine/shownTexts';
import { leftInRows } from './reusedRows';

const HOME = ['MainScene', 'MainBottomAreaScene', 'TopClickScene'];

async function shownAnew(uiId: string) {
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.pass(600);
  MainUIMgr.ins.openFun(uiId);
  await game.pass(1000);
  return shownTexts();
}

/** What a window shows after an hour, but not when it is opened anew. */
async function outdatedIn(uiId: string): Promise<string[]> {
  await shownAnew(uiId);
  gain('0_0_1234567,0_1_777,2_1001_3');
  await game.skip(HOUR_MS);
  // By then the window has written ages such as "5 minutes ago" anew, and has asked for the places in rankings.
  await game.pass(MINUTE_MS + 1000);
  const stayed = shownTexts();
  const anew = await shownAnew(uiId);
  return [...stayed].flatMap(([view, texts]) => {
    const now = anew.get(view);
    if (!now || HOME.includes(view)) return [];
    return [...texts]
      .filter(([text, count]) => (now.get(text) ?? 0) < count)
      .map(([text]) => `${uiId}: ${view} ${text}`);
  });
}

test('a window that stays open shows what it shows when it is opened anew, and rows show nothing of others', async () => {
  await game.login({ stages: ['veteran'] });
  PowerSavingMgr.setLock(true);
  game.frameMs = 100;
  const outdated: string[] = [];
  const left: string[] = [];
  for (const uiId of OpenUITable.ins.uiIds.filter((each) => MainUIMgr.ins.checkFun(each))) {
    // What changes just then, as a place or a word in the chat, isn't outdated a second time.
    if ((await outdatedIn(uiId)).length > 0) outdated.push(...(await outdatedIn(uiId)));
    if ((await leftInRows()).length > 0) left.push(...(await leftInRows()));
  }
  expect([outdated, left]).toEqual([[], []]);
});
