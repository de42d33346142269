import { expect, test, vi } from 'vitest';
import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { TouchInput } from '#engine/input/TouchInput';
import { Node } from '#engine/scene/Node';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { BackpackWin } from '#model/bag/view/BackpackWin';
import { GainWayJumper } from '#model/gainWay/GainWayJumper';
import { WingModuleIdx as Wing } from '#net/protocol/WingModuleIdx';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { isHandOn } from '#test/driver/isHandOn';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { VList } from '#ui/list/VList';
import { SkillBuffTips } from '#ui/tips/SkillBuffTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { GuideMgr } from './GuideMgr';
import { GuideStepVo } from './GuideStepVo';
import { GuideTriggerMgr } from './GuideTriggerMgr';
import { PlotScene } from './plot/PlotScene';

const TO_MISSION = 1001;

const handOn = (path: string) => game.until(() => isHandOn(path), `the hand on ${path}`);
const noHand = () => game.untilGone('GuideHandItem');

function runGuide(template: string, param = ''): void {
  GuideMgr.ins.check({ ...(GuideSettingLO.get(1) ?? expect.unreachable()), template, param, plotId: 0 });
}

/** Drags from the hand's place in three steps. The finger rests before it lifts, so that the list doesn't run on. */
function dragFromHand(stepX: number, stepY: number): void {
  const { x, y } = middleOnScreen(game.node('GuideHandItem'));
  TouchInput.ins.start(x, y);
  for (let step = 1; step <= 3; step++) {
    TouchInput.ins.move(x + step * stepX, y + step * stepY);
    game.frames(1);
  }
  game.ms(200);
  TouchInput.ins.end(x + 3 * stepX, y + 3 * stepY);
}

test('every sample guide names scripts that are registered', async () => {
  await game.login();
  const { main, onDemand } = GuideMgr.ins.templates;
  const unknown = GuideSettingLO.getAll().flatMap(({ template, templateComplete }) => [
    ...(!template || main.has(template) || onDemand.has(template) ? [] : [template]),
    ...(!templateComplete || main.has(templateComplete) ? [] : [templateComplete]),
  ]);
  expect(unknown).toEqual([]);
});

test('a tap at the fingertip of the hand hits the button', async () => {
  await game.login();
  await handOn('taskBarView/clickBox');
  game.tapAt(middleOnScreen(game.node('GuideHandItem/spine')));
  await game.untilSeen('PlotScene');
});

test('the main guide waits for its plot, follows the player forwards and back, and leads to the reward', async () => {
  await game.login({ stages: ['veteran', 'realmDone'] });
  const guide = GuideSettingLO.getMultiOne(['template'], ['BoundaryBreakGuide']);
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  GuideMgr.ins.check(guide);
  await handOn('homeBtn');
  game.tap('homeBtn');
  await game.untilSeen('PlotScene');
  await noHand();
  PlotScene.closeUI();
  await handOn('boundaryBtn');

  BackpackWin.openUI();
  await noHand();
  BackpackWin.closeUI();
  await handOn('boundaryBtn');

  game.tap('boundaryBtn');
  await handOn('BoundaryWin/taskItemOne');
  GuideMgr.ins.check(guide, true);
  await handOn('BoundaryWin/closeBtn');
  game.tap('BoundaryWin/closeBtn');
  await handOn('taskBarView/clickBox');
  game.tap('cultivateBtn');
  await handOn('homeBtn');
});

test('while a reward waits, the hand leads out of a window, but not out of a question', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  GuideMgr.ins.check(GuideSettingLO.get(1), true);
  await handOn('taskBarView/clickBox');
  BackpackWin.openUI();
  await handOn('BackpackWin/closeBtn');
  ConfirmWin.openTips('此去凶险，可要同行？');
  await noHand();
  game.tap('ConfirmWin/取消');
  await handOn('BackpackWin/closeBtn');
  game.tap('BackpackWin/closeBtn');
  await game.open(UiId.TEAM_DUNGEON);
  await handOn('TeamDungeonScene/quitBtn');
});

test('the hand leads nobody out of where they went without it until they have touched nothing for five seconds', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  GuideMgr.ins.check(GuideSettingLO.get(1), true);
  await handOn('taskBarView/clickBox');
  game.tap('moreMenuView/更多');
  await game.tapWhenSeen('moreMenuView/邮件');
  await game.untilSeen('EmailWin');
  for (let taps = 0; taps < 2; taps++) {
    game.tap('EmailWin/日常');
    await game.pass(4500);
    expect(game.sees('GuideHandItem')).toBe(false);
  }
  await handOn('EmailWin/closeBtn');
  game.tap('EmailWin/日常');
  await noHand();
  await handOn('EmailWin/closeBtn');
});

test('the hand leads nobody out of a greeting until they have touched nothing for five seconds', async () => {
  await game.login({ stages: ['veteran', 'morning'] });
  await game.pass(500);
  GuideMgr.ins.check(GuideSettingLO.get(1), true);
  for (const greeting of ['GuardActivityStateWin', 'MartialArtsGoodOrEvilToFaceWin']) {
    await game.untilSeen(greeting);
    for (const waitMs of [200, 2800]) {
      await game.pass(waitMs);
      expect(game.sees('GuideHandItem')).toBe(false);
    }
    game.tap(`${greeting}/closeBtn`);
  }
  await handOn('LotteryGrandToFaceWin/closeBtn');
});

test('the five seconds of the first greeting begin when a slow phone shows it', async () => {
  const { start } = HangBattleMgr.prototype;
  vi.spyOn(HangBattleMgr.prototype, 'start').mockImplementation(async function (this: HangBattleMgr) {
    await TimeWaitFor.WaitForMS(9000);
    await start.call(this);
  });
  await game.login({ stages: ['veteran', 'morning'] });
  await game.pass(500);
  GuideMgr.ins.check(GuideSettingLO.get(1), true);
  await game.untilSeen('MartialArtsGoodOrEvilToFaceWin');
  await game.pass(4000);
  expect(game.sees('GuideHandItem')).toBe(false);
  await handOn('MartialArtsGoodOrEvilToFaceWin/closeBtn');
});

test('the hand waits while tips lie over its button', async () => {
  await game.login();
  await handOn('taskBarView/clickBox');
  const button = game.node('taskBarView/clickBox');
  void TipsMgr.show(button, SkillBuffTips, '内力');
  await game.untilSeen('SkillBuffTips');
  const tips = game.node('SkillBuffTips');
  const { x, y } = tips.parent?.worldToLocal(button.localToWorld({ x: 0, y: 0 })) ?? expect.unreachable();
  tips.pos(x, y);
  await noHand();
  TipsMgr.ins.removeStackOnce();
  await handOn('taskBarView/clickBox');
});

test.each(['MartialArtsZhaoshiLotteryGuide', 'DartsLotteryBackGuide'])(
  '%s leads a player home who has gone elsewhere',
  async (template) => {
    await openAsVeteran(UiId.CULTIVATE_ENTER);
    runGuide(template);
    await handOn('homeBtn');
  },
);

test.each([
  ['TrialTowerBattleGuide', UiId.GAMEPLAY_LIST, 0, 100],
  ['PetUpLevelGuide', UiId.PET, 0, 100],
  ['ElixirFormulaSelectGuide', UiId.INSTALLATION, 100, 0],
])('%s: the hand hides while the player browses, and comes back by itself', async (template, uiId, stepX, stepY) => {
  await openAsVeteran(uiId);
  await game.pass(2000);
  runGuide(template);
  await game.untilSeen('GuideHandItem');
  const place = middleOnScreen(game.node('GuideHandItem'));
  dragFromHand(stepX, stepY);
  await noHand();
  await game.pass(4500);
  expect(game.sees('GuideHandItem')).toBe(false);
  await game.untilSeen('GuideHandItem');
  expect(middleOnScreen(game.node('GuideHandItem'))).toEqual(place);
});

test.each([
  ['out of sight, where a tab has a red point as well', 200],
  ['half out of sight', 30],
])('a reward that was scrolled %s is scrolled back into view', async (_, step) => {
  await game.login();
  reachLevel(13);
  await game.until(() => MainUIMgr.ins.checkFun(UiId.FUND), 'the fund');
  await game.open(UiId.FUND);
  runGuide('TaskWindowGuide', 'FundWin/redImg');
  await handOn('levelList/redImg');
  dragFromHand(0, step);
  await noHand();
  // The guide is built again, as after every progress of the task.
  runGuide('TaskWindowGuide', 'FundWin/redImg');
  await game.until(() => game.node('levelList').getComponent(VList)?.scrollOffset.y === 0, 'the first row');
  await handOn('levelList/redImg');
});

test('the hand stays on a tapped button until the server has answered', async () => {
  await openAsVeteran(UiId.WING);
  game.player.world.cuts.push({ module: Wing.MODULE, command: Wing.WING_UP_LV, at: 'silence' });
  await followGuide('PetUpgradeGuide', 'oneKeyUpgradeBtn');
  GuideMgr.ins.upDis();
  game.frames(2);
  expect(isHandOn('oneKeyUpgradeBtn')).toBe(true);
});

test('a guide on demand hides below what opens over it, and ends with a touch elsewhere or the main one', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => GuideTriggerMgr.ins.has(TO_MISSION), 'the guides to load');
  GuideTriggerMgr.ins.check(TO_MISSION);
  await handOn('targetSystemView');
  BackpackWin.openUI();
  await noHand();
  BackpackWin.closeUI();
  await handOn('targetSystemView');
  game.tapAt({ x: 360, y: 640 });
  expect([GuideTriggerMgr.ins.currGuide, game.sees('GuideHandItem')]).toEqual([undefined, false]);

  GuideTriggerMgr.ins.check(TO_MISSION);
  await handOn('targetSystemView');
  BackpackWin.openUI();
  await noHand();
  game.tap('BackpackWin/closeBtn');
  expect(GuideTriggerMgr.ins.currGuide).toBeUndefined();

  GuideTriggerMgr.ins.check(TO_MISSION);
  await handOn('targetSystemView');
  GuideMgr.ins.check(GuideSettingLO.get(1), true);
  await handOn('taskBarView/clickBox');
  expect(GuideTriggerMgr.ins.currGuide).toBeUndefined();
});

test('a guide that the player asked for runs before the main one, which is back when they go elsewhere', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => GuideTriggerMgr.ins.has(TO_MISSION), 'the guides to load');
  const toTaskBar = () => GuideMgr.ins.check(GuideSettingLO.get(1), true);
  toTaskBar();
  new GainWayJumper(`${TO_MISSION}`).run();
  await handOn('targetSystemView');
  toTaskBar();
  await game.pass(200);
  expect(isHandOn('targetSystemView')).toBe(true);
  game.tapAt({ x: 360, y: 640 });
  await handOn('taskBarView/clickBox');
});

test('the hand follows its target, hides together with it, and presses by itself unless it was hidden', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  const hand = GuideMgr.ins.guide ?? expect.unreachable();
  const target = new Node('target');
  const place = game.node('targetSystemView').addChildLast(target);
  const step = Object.assign(new GuideStepVo(), { showDisfun: () => target, autoClick: true, clickFun: vi.fn() });
  hand.update(step);
  target.x += 600;
  game.ms(220);
  expect([isHandOn('target'), hand.hand?.scaleX]).toEqual([true, -1]);
  for (const isSeen of [false, true]) {
    place.visible = isSeen;
    game.ms(220);
    expect(hand.hand?.visible).toBe(isSeen);
  }
  hand.visible = false;
  game.ms(3000);
  hand.update(step);
  game.ms(3100);
  expect(step.clickFun).toHaveBeenCalledOnce();
});

test('a plot plays once, skips a line that was left while it waited, and ends the wait for one before it', async () => {
  await game.login({ stages: ['veteran'] });
  const ended: number[] = [];
  void PlotScene.openUI(1)?.then(() => ended.push(1));
  expect(PlotScene.openUI(1)).toBeUndefined();
  await game.untilSeen('PlotScene');
  game.frames(2);
  game.tap('PlotScene'); // The plot would wait a while; a touch starts it.
  game.tap('PlotScene');
  game.tap('PlotScene');
  const texts = new Set<string>();
  for (let i = 0; i < 30; i++) {
    await game.pass(100);
    texts.add(game.text('dialogTF').slice(0, 1));
  }
  expect([...texts]).toEqual(['师']);

  void PlotScene.openUI(12, true)?.then(() => ended.push(12));
  await game.untilSeen('PlotScene/秦长老');
  expect(ended).toEqual([1]);
  PlotScene.closeUI();
  await game.until(() => ended.length === 2, 'the second waiter to go on');
});
