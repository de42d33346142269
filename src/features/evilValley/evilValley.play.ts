import { expect, test, vi } from 'vitest';
import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';
import { ScrollView } from '#engine/controls/ScrollView';
import { LineupModule } from '#features/lineup/LineupModule';
import { emptyLineup } from '#features/lineup/records';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { BattleModuleIdx as Battle } from '#net/protocol/BattleModuleIdx';
import evilValley from '#sandbox/features/evilValley';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { EvilValleyModule } from './EvilValleyModule';
import { EvilValleyNetCmd } from './EvilValleyNetCmd';
import { EvilValleyScene } from './view/EvilValleyScene';

const courage = () => VitalityModule.ins.GetValue(71);
const stars = () => game.text('EvilValleyScene/totalStarTF');
const chapterStar = (id: number) => EvilValleyModule.ins.getChapterStar(id);

async function fight(): Promise<void> {
  game.tap('EvilValleyBlockPreviewWin/挑战');
  await game.untilSeen('BattleVictoryScene');
  await game.pass(2000);
  game.tap('BattleVictoryScene/timeTF');
  await game.untilGone('BattleVictoryScene');
  await game.pass(500);
}

test('the last victory of a chapter leads on to the next one', async () => {
  await game.login({ stages: ['veteran', 'valleyChapterEnd', 'valleyWins'] });
  game.tap('历练');
  await game.untilSeen('GameplayListScene/itemOne/box');
  game.node('GameplayListScene/panel').getComponent(ScrollView)?.scrollToBottom();
  await game.untilSeen('GameplayListScene/itemNine/box');
  game.tap('GameplayListScene/itemNine');
  await game.untilSeen('EvilValleyScene/万恶生');
  const before = courage();
  const judged = vi.spyOn(evilValley.battles ?? {}, 'EVIL_VALLEY');
  game.tap('EvilValleyScene/万恶生');
  await game.untilSeen('EvilValleyBlockPreviewWin');
  await fight();
  const block = EvilValleyModule.ins.getBlock(212);
  expect([courage(), block?.pass]).toEqual([before - 6, true]);
  // All that the window has shown was paid.
  const { rewardResults } = judged.mock.results[0]?.value ?? {};
  const { firstReward, sweepPreviewRewards } = block?.lo ?? {};
  const promised = [firstReward, sweepPreviewRewards].flatMap((rewards) => rewards?.list ?? []);
  promised.push(...(block?.getStarRewards() ?? []));
  const codes = (things: readonly { code: number }[]) => new Set(things.map(({ code }) => code));
  expect(codes(rewardResults)).toEqual(codes(promised));
  await game.untilSeen('EvilValleyScene/赵三槐');
  expect(stars()).toBe('0/36');
});

test('an enemy whose defeat is judged late is beaten', async () => {
  await openAsVeteran(UiId.EVILVALLEY, 'valleyChapterEnd', 'valleyWins');
  await tapAndWait('EvilValleyScene/万恶生');
  game.player.world.cuts.push({ module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, at: 'late' });
  await fight();
  expect(EvilValleyModule.ins.getBlock(212)?.pass).toBe(true);
});

test('the hand leads nobody from a defeat into the next one', async () => {
  await openAsVeteran(UiId.EVILVALLEY, 'valleyLoses');
  game.tap('EvilValleyScene/厉长川');
  await followGuide('EvilValleyGuide', 'EvilValleyBlockPreviewWin/挑战');
  await game.tapWhenSeen('BattleFailScene/timeTF');
  await game.untilSeen('EvilValleyScene/厉长川');
  GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['EvilValleyGuide']));
  await game.pass(1500);
  expect(game.sees('GuideHandItem')).toBe(false);
});

test('a player whose lineup has no art makes one first, and without any art no battle begins', async () => {
  await openAsVeteran(UiId.EVILVALLEY, 'noLineups');
  LineupModule.ins.onDeploy({ 1: { ...emptyLineup(), battlePetId: 1 } }, false);
  const tips = recordTips();
  const before = courage();
  game.tap('EvilValleyScene/厉长川');
  await game.tapWhenSeen('EvilValleyBlockPreviewWin/挑战');
  await game.untilSeen('LineupScene/挑战');
  game.tap('LineupScene/closeBtn');
  await game.untilGone('LineupScene');
  await game.pass(500);
  expect([courage(), game.sees('EvilValleyBlockPreviewWin')]).toEqual([before, true]);
  expect(tips.toasts).toContain('阵容中尚无功法，无法出战');
});

test('everybody hears who is the first to have more stars than all others', async () => {
  await openAsVeteran(UiId.EVILVALLEY);
  await tapAndWait('EvilValleyScene/成就');
  const { world } = game.player;
  const other = world.createPlayer('other.1_2', '陆青衣', 1001, ['veteran']);
  world.welcome(other);
  const valley = Object.assign(other.stateOf(evilValley), { attacked: 205, chapterStarNumMap: { 1: 70 } });
  const upload = { costTime: 0, attackerUploadVos: [] } as unknown as BattleUploadVo;
  evilValley.battles?.['EVIL_VALLEY']?.(valley, { isWin: true, upload }, other);
  await game.untilSeen('EvilValleyServerAchievementWin/陆青衣');
});

test('a sweep, a box of the chapter, and the way from a target to its enemy', async () => {
  await openAsVeteran(UiId.EVILVALLEY);
  const before = courage();
  game.tap('EvilValleyScene/MilestoneMarker#1/prizeCell');
  await game.closeRewards();
  // The second of two quick taps sweeps nothing in the window that the first has opened.
  const button = middleOnScreen(game.node('EvilValleyScene/扫荡'));
  game.tapAt(button);
  await game.pass(150);
  game.tapAt(button);
  await game.pass(400);
  expect(courage()).toBe(before);
  await game.tapWhenSeen('EvilValleySweepListItem#1/扫荡');
  await game.closeRewards();
  expect(courage()).toBe(before - 6);

  game.tap('EvilValleySweepWin/目标');
  await game.tapWhenSeen('EvilValleyTargetBlockItem#1/前往');
  await game.untilSeen('EvilValleyBlockPreviewWin/江老七');
  await game.untilGone('EvilValleySweepWin');
  expect(stars()).toBe('33/36');
});

test('"chapter_block" opens both if they are open, else what is nearest', async () => {
  await openAsVeteran(UiId.EVILVALLEY);
  const tips = recordTips();
  for (const [selector, shown, enemy] of [
    ['1_105', '33/36', '厉长川'],
    ['2_209', '8/36', ''],
    ['4_401', '8/36', ''],
  ] as const) {
    EvilValleyScene.openUI(selector);
    await game.pass(800);
    expect([stars(), game.sees('EvilValleyBlockPreviewWin')]).toEqual([shown, enemy !== '']);
    if (enemy) game.tap('EvilValleyBlockPreviewWin/closeBtn');
  }
  EvilValleyModule.ins.getChapter(3)?.isUnlock(true);
  expect(tips.toasts).toEqual(['通关上一章所有关卡后解锁']);
});

test('stars never fall, a lost battle keeps what was met, and a new login changes nothing', async () => {
  await openAsVeteran(UiId.EVILVALLEY);
  const { ins } = EvilValleyModule;
  const before = chapterStar(1);
  ins.battleFinish(101, true, { starNum: 2 });
  ins.battleFinish(104, false, { starNum: 3, passConditionIds: [1, 1] });
  expect([chapterStar(1), ins.getBlockConditionList(104)]).toEqual([before, [2, 1]]);
  ins.battleFinish(104, true, { starNum: 3 });
  expect(chapterStar(1)).toBe(before + 1);
  EvilValleyNetCmd.ins.pushPushMaxStarNumChange(72);
  expect(ins.serverAchievements.dueIds).toEqual([20, 36, 50, 72]);
});
