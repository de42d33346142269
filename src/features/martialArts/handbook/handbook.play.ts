import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { shownBelow } from '#test/driver/findShown';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsHandBookMgr } from './MartialArtsHandBookMgr';
import type { ResonanceRow } from './Masteries';
import { MartialArtsHandbookItem } from './view/MartialArtsHandbookItem';

const handbook = () => MartialArtsHandBookMgr.ins;

test('one entry is activated, then all, and only then are they raised', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const fight = PlayerModule.ins.fight;
  const states = () => [24, 22, 8, 25].map((baseId) => handbook().handBookState(baseId));
  await game.open(UiId.MARTIAL_ARTS_HANDBOOK);
  await tapAndWait('MartialArtsHandbookItem#2');
  expect(states()).toEqual([3, 1, 2, -1]);
  await tapAndWait('一键激活');
  expect(states()).toEqual([3, 3, 2, -1]);
  await tapAndWait('一键升级');
  expect(states()).toEqual([3, 3, 3, -1]);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
});

test('a filter that is chosen while the entries are still being made shows only its own', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_HANDBOOK);
  const entries = () =>
    shownBelow(game.node('MartialArtsHandbookView')).flatMap(
      (node) => node.getComponent(MartialArtsHandbookItem) ?? [],
    );
  await game.untilSeen('MartialArtsHandbookItem');
  expect(entries().length).toBeLessThan(MartialArtsModule.ins.handbookTotalNum());
  game.tap('MartialArtsHandbookView/MartialArtsTypeBtn#3');
  await game.pass(1000);
  expect(new Set(entries().map(({ dataSource }) => dataSource.type))).toEqual(new Set(['JIAN']));
});

test('a mastery rises, pages to its end, and a chest of the gallery is claimed', async () => {
  await game.login({ stages: ['veteran'] });
  const { toasts } = recordTips();
  await game.open(UiId.MARTIAL_ARTS_HANDBOOK);
  await tapAndWait('handbookRewBtn');
  await tapAndWait('拳掌造诣');
  await tapAndWait('MartialArtsProwessActivateWin/升级');
  expect(handbook().mastery2Lv('ZHANG_QUAN')).toBe(6);
  for (let turns = 0; turns < 3; turns++) await tapAndWait('MartialArtsProwessActivateWin/nextBtn');
  expect(game.sees('dotBox/12级')).toBe(true);
  expect(toasts).toEqual(['已经是最该层了']);

  await tapAndWait('MartialArtsProwessActivateWin/closeBtn');
  await tapAndWait('claimBox');
  expect(MartialArtsModule.ins.loginInfo.drawGallery).toEqual([1, 2, 3, 4]);
  expect(handbook().handbookTotalRed()).toBe(false);
});

test('the window of the resonances opens on the best active one, and follows its mastery, as the slots below do', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_MAIN_DEPLOY);
  await tapAndWait(
    'resonanceBox',
    '提升造诣',
    'MartialArtsProwessActivateWin/升级',
    'MartialArtsProwessActivateWin/升级',
  );
  await tapAndWait('MartialArtsProwessActivateWin/closeBtn');
  expect(game.text('MartialArtsResonanceItem#1/nameTF')).toBe('双拳并济·极');
  await tapAndWait('MartialArtsResonanceWin/closeBtn');
  expect(game.text('resonanceBox/nameTF')).toBe('双拳并济·极');
});

test.each([
  [0, [], [], '双拳并济'],
  [5, ['双拳并济', '排山倒海', '拳镇山河'], ['双拳并济'], '双拳并济·极'],
  [7, ['双拳并济·极', '排山倒海', '拳镇山河'], ['双拳并济·极'], '排山倒海·极'],
])('two deployed fists resonate by mastery level %i', async (level, shown, active, next) => {
  await game.login({ stages: ['veteran'] });
  const names = (all: readonly ResonanceRow[]) =>
    all.filter(({ type }) => type === 'ZHANG_QUAN').map(({ name }) => name);
  MartialArtsModule.ins.updateActiveMasteryGallery('ZHANG_QUAN', level);
  expect(names(handbook().showResonanceLos('ZHANG_QUAN'))).toEqual(shown);
  expect(names(handbook().activateResonanceLos())).toEqual(active);
  expect(handbook().nextActivateResonanceLo('ZHANG_QUAN')?.name).toBe(next);
});

test('an entry that is activated after the player has turned to the cards counts there', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  await game.open(UiId.MARTIAL_ARTS_HANDBOOK);
  const collected = MartialArtsModule.ins.haveMartialArtsCount();
  await tapAndWait('总览');
  MartialArtsNetCmd.ins.handbookActive(null, () => undefined);
  await game.until(() => MartialArtsModule.ins.haveMartialArtsCount() > collected, 'the reply');
  await game.pass(100);
  const [now, total] = [MartialArtsModule.ins.haveMartialArtsCount(), MartialArtsModule.ins.handbookTotalNum()];
  expect(game.text('MartialArtsOverView/progressTF')).toBe(`收集进度：${now}/${total}`);
});
