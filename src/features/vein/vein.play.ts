import { expect, test } from 'vitest';
import { ImmortalListView } from '#features/immortal/roster/ImmortalListView';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { VeinModuleIdx as Idx } from '#net/protocol/VeinModuleIdx';
import meridians from '#sandbox/features/vein';
import { elixirIdOf, VEIN_LEVEL, WARM_HERB } from '#sandbox/tables/vein/veins';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, lose, reachLevel } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { VeinAcupointState as State } from './VeinAcupointState';
import type { VeinAcupointVo } from './VeinAcupointVo';
import { VeinModule } from './VeinModule';
import { VeinMainView } from './view/VeinMainView';

const BUTTON = 'chongAcupointsBtn';
const stockOf = (level: number, grade: number) => VeinModule.ins.veinItemById(elixirIdOf(level, grade))?.totalNum;

test('the chosen elixir fails, then succeeds and unlocks the next meridian; the acupoint is warmed', async () => {
  await openAsVeteran(UiId.VEIN, 'veinFailsOnce');
  gain(`2_${WARM_HERB}_12000`);
  await tapAndWait('督脉', 'VeinElixirItem#2');
  const { toasts } = recordTips();
  await tapAndWait(BUTTON, BUTTON);
  expect(toasts).toEqual(['冲穴失败', '冲穴成功', '解锁【手太阴经】']);
  expect([stockOf(1, 1), stockOf(1, 2), game.text('veinStageTF')]).toEqual([12, 10, '督脉·一重']);
  expect(game.text('VeinElixirItem/amountTF')).toBe('12120/1');

  await tapAndWait('温养穴位', '温养穴位', '温养穴位');
  expect(toasts.at(-1)).toBe('火劲+1.0%');
  expect(VeinModule.ins.veinById(2)?.acupoints.map((acupoint) => acupoint.getState())).toEqual([
    State.CANCHONG,
    ...Array(6).fill(State.WENYANGMAXBUTNOTCHONG),
  ]);
});

test('quick taps that warm an acupoint to the full spend no elixir on a strike', async () => {
  await openAsVeteran(UiId.VEIN);
  await tapAndWait(VeinModule.ins.veins[0]?.acupoints[2]?.name ?? '');
  expect(game.text(BUTTON)).toBe('温养穴位');
  const elixirs = () => [1, 2, 3, 4].flatMap((level) => [1, 2, 3].map((grade) => stockOf(level, grade)));
  const before = elixirs();
  for (let taps = 0; taps < 5; taps++) {
    game.tap(BUTTON);
    await game.pass(120);
  }
  await game.until(() => game.text(BUTTON) === '冲击穴位', 'the last warming');
  await game.pass(500);
  expect(elixirs()).toEqual(before);
});

test('after the last of the chosen elixir a second quick tap spends no better one', async () => {
  await openAsVeteran(UiId.VEIN, 'veinFailsOnce');
  await tapAndWait('督脉');
  lose(`2_${elixirIdOf(1, 1)}_${(stockOf(1, 1) ?? 0) - 1}`);
  const better = stockOf(1, 2);
  await game.pass(100);
  const button = middleOnScreen(game.node(BUTTON));
  for (let taps = 0; taps < 2; taps++) {
    game.tapAt(button);
    await game.pass(200);
  }
  expect([stockOf(1, 1), stockOf(1, 2)]).toEqual([0, better]);
});

test('what warming adds by fractions is told without their noise', async () => {
  await openAsVeteran(UiId.VEIN);
  const { toasts } = recordTips();
  const acupoint = VeinModule.ins.veins[0]?.acupoints[0] as VeinAcupointVo;
  const warmFixeValue = acupoint.vo.warmFixeValue + 0.1 + 0.2;
  VeinModule.ins.onWarm(acupoint, { acupointVo: { ...acupoint.vo, warmFixeValue } });
  expect(toasts.at(-1)).toBe('生命+0.3');
});

test('the meridians count from the login on, and a strike whose reply was lost shows after it', async () => {
  await openAsVeteran(UiId.VEIN, 'veinFailsOnce');
  const counted = () => AttributeMgr.ins.getBeforeObj()[AttrSourceType.VEIN];
  expect(counted()).toEqual(VeinModule.ins.getAttr());
  expect(counted()).not.toEqual([]);
  game.player.stateOf(meridians).forced = [true];
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.CHONG_ACUPOINTS, at: 'reply' });
  await tapAndWait(BUTTON);
  await game.untilSeen('温养穴位');
  expect(counted()).toEqual(VeinModule.ins.getAttr());
});

test('a reached bonus is activated, and its red point goes out', async () => {
  await openAsVeteran(UiId.VEIN);
  const isLit = () => RedPointMgr.ins.getRedPointVod(RedPointId.VEIN_TEND).checkLight();
  expect(isLit()).toBe(true);
  await tapAndWait('ciVeinBtn', 'actvieBtn');
  expect([isLit(), game.sees('actvieBtn'), VeinModule.ins.isVeinActive(2)]).toEqual([false, false, true]);
});

test('a bonus that is reached before its window opens lights up with the level that opens it', async () => {
  await game.login();
  const seen = () => [RedPointMgr.ins.getRedPointVod(RedPointId.VEIN_TEND).checkLight(), game.node('ciVeinBtn').gray];
  const [first] = Object.values(game.player.stateOf(meridians).veinVoMap);
  for (const acupoint of Object.values(first?.acupointMap ?? {})) Object.assign(acupoint, { level: 2, warmLevel: 2 });
  reachLevel(VEIN_LEVEL);
  await game.until(() => VeinModule.ins.veins.length > 0, 'the meridians');
  await game.open(UiId.VEIN);
  expect([VeinModule.ins.QJPoint, ...seen()]).toEqual([7, false, true]);
  reachLevel(VEIN_LEVEL + 5);
  await game.pass(250);
  expect(seen()).toEqual([true, false]);
});

test('elixirs are composed by hand, with a risk, and by one key without', async () => {
  await openAsVeteran(UiId.VEIN, 'veinFailsOnce');
  await tapAndWait('composeBtn', 'VeinItemComposeWin/VeinElixirItem#1', 'VeinElixirBoxItem#2');
  expect(game.text('rateTF')).toBe('80%');
  await tapAndWait('VeinItemComposeWin/composeBtn');
  expect([stockOf(1, 1), stockOf(1, 2), game.text('rateTF')]).toEqual([8, 12, '0%']);
  await tapAndWait('oneKeyBtn', 'sureBtn');
  expect([stockOf(1, 1), stockOf(1, 2), stockOf(1, 3)]).toEqual([3, 3, 4]);
  await game.closeRewards();
  gain(`2_${elixirIdOf(1, 1)}_5`);
  await game.pass(WAY_MS + 50);
  expect(game.text('VeinItemComposeWin/VeinElixirItem#1/amountTF')).toBe('8');
});

test('a strike takes the next elixir once the chosen one has been composed away', async () => {
  await openAsVeteran(UiId.VEIN);
  const rate = () => game.text('operateView/successRateTF');
  expect(rate()).toBe('成功率：50%');
  await tapAndWait('composeBtn', 'oneKeyBtn', 'sureBtn');
  expect(rate()).toBe('成功率：75%');
});

test('the top bar leaves while another scene covers the meridians, and with them', async () => {
  await openAsVeteran(UiId.VEIN);
  const seen = [game.sees('VeinPlayerTopBar')];
  for (const act of [() => ImmortalListView.openUI(), () => ImmortalListView.closeUI(), () => VeinMainView.closeUI()]) {
    act();
    await game.pass(300);
    seen.push(game.sees('VeinPlayerTopBar'));
  }
  expect(seen).toEqual([true, false, true, false]);
});

test('the guide leads to the strike', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  await followGuide('VeinChongGuide', 'veinBtn', BUTTON);
});
