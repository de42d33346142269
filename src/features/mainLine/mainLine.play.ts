import { expect, test, vi } from 'vitest';
import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { HangSweepHelper } from '#battle/modes/hang/HangSweepHelper';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { CHInitBattleLayerTask } from '#battle/view/idle/CHInitBattleLayerTask';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ChargeCardType } from '#features/monthlyCard/ChargeCardType';
import { MonthlyCardNetCmd } from '#features/monthlyCard/MonthlyCardNetCmd';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { PlotScene } from '#main/guides/plot/PlotScene';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { CostSO } from '#model/reward/CostSO';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { HangModuleIdx } from '#net/protocol/HangModuleIdx';
import hang from '#sandbox/features/hang';
import { skipTrunkTo } from '#sandbox/features/task';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { Plot } from '#sandbox/tables/guides/plots';
import { goodsOfPrice } from '#sandbox/tables/shop/prices';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { duel } from '#test/battle/duel';
import { game } from '#test/driver/GameDriver';
import { isHandOn } from '#test/driver/isHandOn';
import { pay } from '#test/driver/pay';
import { refuseResult } from '#test/driver/refuseResult';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { resetGame } from '#test/resetGame';
import { LayerType } from '#ui/layers/LayerType';
import { MainBossEnterWin } from './boss/MainBossEnterWin';
import { BattleAddSpeedGuide } from './guides';
import { HangAutoBossMgr } from './HangAutoBossMgr';
import { HangMgr } from './HangMgr';
import { HangSweepWin } from './income/HangSweepWin';
import { HangResultConfig } from './result/HangResultConfig';
import { MainlinePassMgr } from './stages/MainlinePassMgr';

const VICTORY = 'HangBattleEffVictoryScene';
const gold = () => new CostSO('0_1_1').parser?.getTotalNum() ?? 0;

async function openBoss(): Promise<void> {
  await game.tapWhenSeen('chpaterBox');
  await game.untilSeen('MainBossEnterWin/battleBtn');
}

async function fightBoss(result: string): Promise<void> {
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await openBoss();
  game.tap('battleBtn');
  await game.untilSeen(`${result}/5秒后自动关闭`);
  await game.pass(200);
}

test('a victory waits while the statistics are read, moves the line on once, and can be watched again', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  await fightBoss(VICTORY);
  const promised = Number.parseInt(game.text(`${VICTORY}/HangEffItem#1/afterTF`), 10);
  game.tap('harmBtn');
  await game.untilSeen('BattleDamageMaItem');
  await game.pass(6000);
  game.tap('BattleDamageWin/closeBtn');
  game.tap('playbackBtn');
  await game.untilSeen('BattleSpineResultWin/点击任意处继续');
  await game.pass(200);
  game.tap('点击任意处继续');
  await game.untilSeen('HangBossBtn/3-10');
  expect([HangModule.ins.blocksId, BattleRoomMgr.ins.isFighting]).toEqual([29, false]);
  const [hourly] = await Promise.all([HangMgr.ins.getAvgOfflineIdleReward(), game.pass(1000)]);
  expect(hourly[0]?.amount).toBe(60 * promised * (1 + game.player.privilege('HANG_REWARD')));
});

test('the arts of the boss come in spite of a broken line, and a tap tells what one does', async () => {
  await game.login({ stages: ['veteran'] });
  const { MODULE: module, VIEW_MONSTER_LINEUP: command } = BattleModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'reply' });
  await openBoss();
  await game.untilSeen('MainBossSkillItem');
  game.tap('MainBossSkillItem#1');
  await game.untilSeen('MartialArtsDetailWin');
});

test('a challenge whose answer is lost with the line can be made again, and counts once', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  const toast = vi.spyOn(App.tips, 'toast');
  game.player.world.cuts.push({
    module: HangModuleIdx.MODULE,
    command: HangModuleIdx.COOMAND_ATTACK_BOSS,
    at: 'request',
  });
  await openBoss();
  game.tap('battleBtn');
  await game.until(() => toast.mock.calls.some(([text]) => text === '重新连接成功!'), 'the line');
  await game.pass(1000);
  expect(BattleRoomMgr.ins.isFighting).toBe(false);
  game.tap('battleBtn');
  await game.untilSeen(VICTORY);
  await game.untilSeen('HangBossBtn/3-10');
  expect(HangModule.ins.blocksId).toBe(29);
});

test('a boss whose defeat the server refuses to judge is not passed, also while nobody can be asked', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  const { blocksId } = HangModule.ins;
  refuseResult();
  const { MODULE: module, COMMAND_GET_INFO: command } = HangModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'refusal' });
  await fightBoss(VICTORY);
  game.tap(`${VICTORY}/nextBtn`);
  await game.pass(1000);
  expect(HangModule.ins.blocksId).toBe(blocksId);
});

test('a defeat counts down from five and gives the screen back', async () => {
  await game.login({ stages: ['chapterEnd'] });
  await fightBoss('BattleFailScene');
  const texts = new Set<string>();
  await game.until(() => !game.sees('BattleFailScene') || !texts.add(game.text('BattleFailScene/timeTF')), 'the end');
  expect([...texts]).toEqual([5, 4, 3, 2, 1].map((second) => `${second}秒后自动关闭`));
  expect([HangModule.ins.blocksId, BattleRoomMgr.ins.isFighting]).toEqual([9, false]);
});

test('the advice after a defeat leads there', async () => {
  await game.login({ stages: ['chapterEnd'] });
  await fightBoss('BattleFailScene');
  game.tap('BattleFailScene/前往');
  await game.untilSeen('BackpackWin');
});

test('victories that follow each other put the new chapter off until the series ends', async () => {
  await game.login({ stages: ['veteran', 'chapterEnd'], idleBattle: true });
  await fightBoss(VICTORY);
  game.tap('hangAutoBtn');
  expect(game.text(`${VICTORY}/timeTF`)).toBe('5秒后自动下一关');
  await game.untilSeen('— 通关2-1 · 挂机收益 —');
  await game.pass(200);
  game.tap('hangAutoBtn');
  game.tap('nextBtn');
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the way out');
  void PlotScene.openUI(Plot.COMPANION);
  await game.until(() => game.sees('HangChapterIntroScene/烟雨江南') || game.sees('PlotScene'), 'the end of the ink');
  expect(game.sees('PlotScene')).toBe(false);
  await game.untilSeen('PlotScene');
  for (; game.sees('PlotScene'); await game.pass(500)) game.tap('PlotScene');
  await game.until(() => HangBattleMgr.ins.getIndexMoster() > 0, 'the idle battle to go on');
  expect(HangModule.ins.blocksId).toBe(11);

  await openBoss();
  await game.tapWhenSeen('claimBtn');
  await game.closeRewards();
  expect(game.sees('claimBtn')).toBe(false);
});

test('after a reward that is refused twice, the chapter that is being fought for is shown', async () => {
  await game.login({ stages: ['veteran'] });
  await openBoss();
  game.player.stateOf(hang).drawChapterIds = [10, 20, 30];
  await tapAndWait('claimBtn', 'claimBtn');
  await game.untilSeen('MainBossEnterWin/通关本章可领取');
  expect(game.sees('claimBtn')).toBe(false);
});

test('the auto challenge passes stages out of sight, and ends with one summary', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  await game.untilSeen('关卡闯关');
  game.tap('warpBox');
  await game.untilSeen('MainBossAutoAttackAnim');
  await game.untilSeen('guanBox');
  expect(BattleRoomMgr.ins.isFighting).toBe(false);
  for (let second = 0; second < 600 && !game.sees('AutoBattleResultWin'); second++) await game.pass(1000);
  await game.untilSeen('AutoBattleResultWin/RewardCell');
  game.tap('AutoBattleResultWin/挂机');
  await game.untilSeen('关卡闯关');
  expect(HangModule.ins.blocksId).toBeGreaterThan(30);
  expect(BattleRoomMgr.ins.getBattleRoom('HANG')?.isBackOut).toBe(false);
});

test('the auto challenge ends with the last of all stages', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  const last = HangBlocksSettingLO.getLast();
  const first = HangBlocksSettingLO.getDefault();
  Object.assign(last ?? {}, { fighterSettingId: first?.fighterSettingId, levelLimit: first?.levelLimit });
  game.player.stateOf(hang).blocksId = (last?.id ?? 0) - 1;
  HangNetCmd.ins.getInfo();
  await game.pass(1000);
  const tips = recordTips();
  await game.tapWhenSeen('warpBox');
  await game.untilSeen('关卡自动中...');
  await game.until(() => HangModule.ins.checkIsAllAttack(), 'the last boss to fall');
  await game.tapWhenSeen('AutoBattleResultWin/挂机');
  await game.untilSeen('关卡闯关');
  game.tap('warpBox');
  await game.pass(300);
  expect([tips.toasts.at(-1), game.sees('关卡闯关')]).toEqual(['已通关全部关卡', true]);
});

test('an auto challenge that is switched off between two bosses shows what it has won, and only then', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  const shown = vi.spyOn(HangResultConfig.prototype, 'getRewardList');
  await game.tapWhenSeen('warpBox');
  await game.untilSeen('guanBox');
  const waves = vi.spyOn(HangBattleMgr.ins, 'checkAttack').mockReturnValue(false);
  await game.until(() => HangModule.ins.blocksId === 29, 'the first boss to fall');
  game.tap('warpBox');
  await game.untilSeen('AutoBattleResultWin/RewardCell');
  expect(game.text('AutoBattleResultWin/titleTF')).toBe('第3章3-9关');
  await game.pass(300);
  game.tap('AutoBattleResultWin/挂机');
  await game.untilGone('AutoBattleResultWin');

  waves.mockRestore();
  HangBattleMgr.ins.updateModel(HangBattleMgr.KILL_MOSTERS_END);
  await fightBoss(VICTORY);
  const [series, next] = shown.mock.results.map(({ value }) => value);
  expect(next).toHaveLength(HangBlocksSettingLO.get(30)?.firstReward?.parserList.length ?? 0);
  expect(series).not.toEqual(next);
});

test('the boss on the bar says how many waves stand before him, and is challenged there after them', async () => {
  await game.login({ stages: ['veteran', 'farBehind'], idleBattle: true });
  const { toasts } = recordTips();
  game.tap('HangBarView/bossBox');
  expect(toasts).toEqual(['再闯过3波怪物后可挑战BOSS']);
  await game.until(() => HangBattleMgr.ins.checkAttack(), 'the waves');
  game.tap('HangBarView/bossBox');
  await game.untilSeen('MainBossEnterWin');
});

test('the boss on the bar says that a task keeps him out of reach', async () => {
  await game.login();
  const get = TaskEventConfigLO.get.bind(TaskEventConfigLO);
  const hiding = { isHide: { value: true } };
  vi.spyOn(TaskEventConfigLO, 'get').mockImplementation((id) => Object.create(get(id) ?? null, hiding));
  const { toasts } = recordTips();
  game.tap('HangBarView/bossBox');
  expect(toasts).toEqual(['请先领取任务奖励']);
});

test('the hand leaves the boss while the menu lies over his button', async () => {
  await game.login({ stages: ['veteran', 'chapterEnd'] });
  await game.untilSeen('HangBossBtn');
  await game.pass(500);
  GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['HangBattleBossGuide']));
  await game.untilSeen('PlotScene');
  PlotScene.closeUI();
  await game.until(() => isHandOn('HangBossBtn'), 'the hand on the boss');
  game.tap('更多');
  await game.untilGone('GuideHandItem');
  game.tap('更多');
  await game.until(() => isHandOn('HangBossBtn'), 'the hand on the boss again');
});

test('a chapter that begins while another battle is watched comes without ink and intro', async () => {
  await game.login({ stages: ['veteran', 'chapterEnd'], idleBattle: true });
  await game.until(() => HangBattleMgr.ins.checkAttack(), 'the waves');
  const setMap = vi.spyOn(CHInitBattleLayerTask, 'setMap');
  HangNetCmd.ins.attack(true);
  await game.until(() => BattleRoomMgr.ins.isRunning('HANG'), 'the boss');
  BattleRoomMgr.ins.enter(duel());
  await game.untilSeen('AutoBattleResultWin');
  await game.pass(300);
  game.tap('AutoBattleResultWin/挂机');
  await game.until(() => HangModule.ins.curChapter === 2, 'the next chapter');
  expect(BattleRoomMgr.ins.isFighting).toBe(true);
  await game.until(() => HangBattleMgr.ins.getIndexMoster() > 0, 'its first wave to be beaten');
  expect(game.sees('HangChapterIntroScene')).toBe(false);
  expect(setMap).toHaveBeenCalledOnce();
});

test('the auto challenge rests while the boss is looked at, and goes on afterwards', async () => {
  await game.login({ stages: ['veteran'] });
  await game.untilSeen('chpaterBox');
  HangAutoBossMgr.ins.auto = true;
  HangAutoBossMgr.ins.resume();
  await openBoss();
  await game.pass(4000);
  expect(BattleRoomMgr.ins.isRunning('HANG')).toBe(false);
  game.tap('MainBossEnterWin/closeBtn');
  await game.untilSeen('guanBox');
});

test('the window of a boss who falls out of sight shows the next one, whom nobody fights before it closes', async () => {
  await game.login({ stages: ['veteran', 'farBehind'] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await game.tapWhenSeen('warpBox');
  await game.untilSeen('guanBox');
  const [fought, next] = [29, 30].map((id) => HangBlocksSettingLO.get(id)?.lvName ?? '');
  const untilShown = (name = '') =>
    game.until(() => game.sees('MainBossEnterWin') && game.text('MainBossEnterWin/descTF').endsWith(` ${name}`), name);
  MainBossEnterWin.openUI();
  await untilShown(fought);
  await untilShown(next);
  await game.pass(4000);
  expect(BattleRoomMgr.ins.isRunning('HANG')).toBe(false);
  game.tap('MainBossEnterWin/closeBtn');
  await game.untilSeen('guanBox');
});

test('sweeps are free at first, then cost more and more, then end', async () => {
  await game.login({ stages: ['veteran'] });
  await openBoss();
  game.tap('sweepBtn');
  await game.untilSeen('HangSweepWin/免费加速');
  const asked: number[] = [];
  const paid: number[] = [];
  while (HangSweepHelper.ins.getRemainSweepCount() > 0) {
    const before = gold();
    asked.push(game.sees('HangSweepWin/costBox') ? Number(game.text('HangSweepWin/costBox/label')) : 0);
    game.tap('HangSweepWin/sweepBtn');
    await game.closeRewards();
    paid.push(before - gold());
  }
  expect(paid).toEqual([0, 0, 20, 50, 100]);
  expect(asked).toEqual(paid);
  expect(game.text('sweepTF')).toBe('今日已上限');
  expect(isLit(RedPointId.HANG_SWEEP_RED)).toBe(false);
});

test('no task on the bar leads only to the main scene, where the player stands', async () => {
  await game.login({ stages: ['veteran'] });
  const ways = TaskTrunkConfigLO.getAll().map(({ eventId }) => TaskEventConfigLO.get(eventId)?.openFun?.data);
  expect(ways).not.toContain(UiId.MAIN_ENTER);
  skipTrunkTo(game.player, TaskTrunkConfigLO.getMultiOne(['name'], ['通关主线4-7'])?.id ?? 0);
  resetGame();
  await game.enter();
  game.tap('taskBarView/clickBox');
  await game.untilSeen('MainlinePassScene/battleBtn');
});

test('after the last boss its button leads to the sweeps', async () => {
  await game.login({ stages: ['veteran'] });
  HangModule.ins.vo.blocksId = HangBlocksSettingLO.getLast()?.id ?? 0;
  HangModule.ins.updateModel(HangMsg.ATTACK_END);
  await game.tapWhenSeen('chpaterBox');
  await game.untilSeen('HangSweepWin/免费加速');
});

test('a level that is reached behind the window of the boss unlocks the challenge in it', async () => {
  await game.login();
  HangModule.ins.vo.blocksId = 14;
  const { levelLimit } = HangModule.ins.showBlockLO();
  MainBossEnterWin.openUI();
  await game.untilSeen(`MainBossEnterWin/主角${levelLimit}级可挑战`);
  PlayerModule.ins.vo.level = levelLimit;
  PlayerModule.ins.updateModel(PlayerMsg.PLAYER_LEVEL_CHANGE);
  await game.untilSeen('MainBossEnterWin/battleBtn');
});

test('a player who was away is shown what has gathered, and gets it', async () => {
  await game.login({ stages: ['away'] });
  await game.untilSeen('OfflineIdleRewardWin/您离开了2小时30分钟，最多获得8小时收益');
  // Greetings wait behind it.
  RewardShowModule.Open(HangSweepWin, false, null, LayerType.UI_UP);
  game.tap('drawBtn');
  await game.untilSeen('RewardListScene/RewardCell');
});

test('a card that is bought over the income of a long absence raises it at once', async () => {
  await game.login();
  await game.skip(12 * HOUR_MS);
  resetGame();
  await game.enter();
  await game.untilSeen('OfflineIdleRewardWin/您离开了12小时，但最多获得8小时收益');
  const exp = () => HangMgr.ins.canGetOfflineReward.find(({ type }) => type === 'EXP')?.amount ?? 0;
  const before = exp();
  MonthlyCardNetCmd.ins.buyMonthlyCard(ChargeCardType.NORMAL_CARD, goodsOfPrice(30));
  await pay();
  await game.until(() => exp() === 1.5 * before, 'the income of twelve hours');
});

test('hours that the client has slept on an open line are paid for too', async () => {
  await game.login();
  await game.skip(2 * HOUR_MS);
  await Promise.all([HangNetCmd.ins.killIdleMonster(false), game.pass(1000)]);
  game.player.world.cutLines();
  await game.until(() => HangModule.ins.vo.offlineIdleMinute === 120, 'the new login data');
});

test.each([
  [3, [1, 5]],
  [5, [6, 10]],
  [10, [11, 15]],
  [50, [46, 50]],
])('after block %i the list of stages shows its group', async (blocksId, ends) => {
  await game.login();
  HangModule.ins.vo.blocksId = blocksId;
  const group = MainlinePassMgr.ins.getCurrentFivePass();
  expect([group?.[0]?.id, group?.at(-1)?.id]).toEqual(ends);
});

test('the task to change the speed is reported from the battle', async () => {
  await game.login({ stages: ['veteran'] });
  const guide = new BattleAddSpeedGuide();
  const reports: string[] = [];
  guide.submitTask = () => void reports.push('done');
  guide.addParamGuide(() => {}, undefined);
  await openBoss();
  game.tap('battleBtn');
  await game.untilSeen('addSpeedBtn');
  guide.checkRun();
  game.frames(1);
  const button = () => guide.stepVo?.showDisfun?.();
  expect(button()).toBe(BattleRoomMgr.ins.getCurrentScene()?.uiLayer?.bottomBtnBox.addSpeedBtn);
  game.tap('ChatEnterBtn');
  await game.untilSeen('ChatWin');
  expect(button()).toBeUndefined();
  game.tap('ChatWin/closeBtn');
  await game.untilGone('ChatWin');
  game.tap('addSpeedBtn');
  game.frames(2);
  expect(reports).toEqual(['done']);
});
