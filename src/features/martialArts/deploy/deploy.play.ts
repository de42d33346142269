import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { MartialArtsModuleIdx } from '#net/protocol/MartialArtsModuleIdx';
import { playerFighter } from '#sandbox/battles/playerFighter';
import martialArts from '#sandbox/features/martialArts';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsDeployItem } from './view/MartialArtsDeployItem';

const casts = () => MartialArtsModule.ins.getLineupSkill().map(({ baseId }) => baseId);
const slot = (name: string) => `moveBox/${name}`;

async function openDeploy(stages: string[] = []): Promise<void> {
  await game.login({ stages });
  await game.open(UiId.MARTIAL_ARTS_MAIN_DEPLOY);
  await game.untilSeen('MartialArtsDeplaoyOverItem');
}

/** A finger that comes down on one node and is lifted on another, or on the same. */
async function press(from: string, to: string, holdMs = 50, restMs = 200): Promise<void> {
  const [start, end] = [middleOnScreen(game.node(from)), middleOnScreen(game.node(to))];
  TouchInput.ins.start(start.x, start.y);
  await game.pass(holdMs);
  TouchInput.ins.move(end.x, end.y);
  game.frames(1);
  TouchInput.ins.end(end.x, end.y);
  await game.pass(restMs);
}

test('a new player taps a card in and out, and a locked slot tells its level', async () => {
  await openDeploy();
  const { toasts } = recordTips();
  const isDotLit = () => isLit(RedPointId.MARTIAL_ARTS_MAIN_DEPLOY);
  const fight = PlayerModule.ins.fight;
  expect(isDotLit()).toBe(true);

  game.tap('MartialArtsDeplaoyOverItem#2');
  await game.until(() => !isDotLit(), 'the card to stand there');
  expect(casts()).toEqual([1, 3]);
  expect(playerFighter(game.player).units[0].battleMAInfoVos?.map(({ baseId }) => baseId)).toEqual([1, 3]);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);

  game.tap(slot('未解锁#1'));
  expect(toasts).toEqual([expect.stringContaining('5级')]);
  game.tap(slot('伏虎拳'));
  await game.until(() => casts().length === 1, 'the card to come off');
  expect(PlayerModule.ins.fight).toBe(fight);
});

test('a slot opens before the eyes of a player who reaches its level', async () => {
  await openDeploy();
  expect(game.sees(slot('未解锁#3'))).toBe(true);
  reachLevel(5);
  await game.untilGone(slot('未解锁#3'));
});

test('a drag swaps two slots, a full lineup refuses, and a long press opens a card', async () => {
  await openDeploy(['veteran']);
  const { toasts } = recordTips();
  await press(slot('惊鸿剑舞'), slot('寒江独钓'));
  expect(casts()).toEqual([6, 7, 8, 18, 3]);

  game.tap('MartialArtsDeplaoyOverItem#6');
  expect(toasts).toEqual(['该类型阵位已满']);

  await press('MartialArtsDeplaoyOverItem#1', 'MartialArtsDeplaoyOverItem#1', 1000);
  await game.until(() => game.sees('MartialArtsUpgradStarScene/kaPaiItem'), "the card's scene");
  expect(casts()).toHaveLength(5);
});

test('back from a card that has put on a skin, its slot shows it', async () => {
  await openDeploy(['veteran']);
  const slotIcon = () => game.node(slot('惊鸿剑舞')).parent?.getComponent(MartialArtsDeployItem)?.iconImg.skin;
  const card = MartialArtsModule.ins.deployedCards()[0];
  expect(slotIcon()).toBe(card?.squareKapaiIcon());
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [UiId.MARTIAL_ARTS_SKIN, { onlyId: card?.onlyId }]);
  await tapAndWait('洛水神女', 'MartialArtsSkinView/sureBtn', 'MartialArtsSkinView/sureBtn');
  await tapAndWait('MartialArtsUpgradStarScene/closeBtn');
  expect(slotIcon()).toBe('img_wx_dj_skin801');
});

test('a recommendation with missing cards asks first, and leaves their slots free', async () => {
  await openDeploy(['veteran', 'rich']);
  const model = MartialArtsModule.ins;
  model.updateMaDecompose(model.martialArtsOnlyIdsToBaseId(21) ?? []);
  game.tap('推荐');
  await game.tapWhenSeen('宗师');
  await game.untilSeen('烈火焚天');
  await game.pass(200);
  game.tap('一键上阵#1');
  await game.untilSeen('ConfirmWin');
  game.tap('ConfirmWin/确定');
  await game.untilGone('MartialArtsSectDetailWin');
  expect(casts()).toEqual([6, 8, 22, 20]);
  expect(Object.keys(model.mainSlot2Id)).toEqual(['1', '3', '4', '5']);
});

test('a card that is tapped while another is on its way to the slot does not take its place', async () => {
  await openDeploy(['veteran']);
  game.tap(slot('寒江独钓'));
  await game.untilGone(slot('寒江独钓'));
  game.tap('MartialArtsDeplaoyOverItem#5');
  game.tap('MartialArtsDeplaoyOverItem#6');
  await game.pass(200);
  expect(casts()).toEqual([8, 7, 6, 18, 3]);
});

test('two quick taps take off one card, though another lies under the finger by then', async () => {
  await openDeploy(['veteran']);
  const card = middleOnScreen(game.node('MartialArtsDeplaoyOverItem#1'));
  game.tapAt(card);
  // The second finger comes down before the answer or after it.
  TouchInput.ins.start(card.x, card.y);
  await game.until(() => casts().length === 4, 'the card to come off');
  TouchInput.ins.end(card.x, card.y);
  game.tapAt(card);
  await game.pass(1000);
  expect(casts()).toHaveLength(4);
});

test('a tap that follows a late answer at once takes off no other card', async () => {
  await openDeploy(['veteran']);
  const card = middleOnScreen(game.node('MartialArtsDeplaoyOverItem#1'));
  game.player.world.cuts.push({
    module: MartialArtsModuleIdx.MODULE,
    command: MartialArtsModuleIdx.DEPLOY,
    at: 'late',
  });
  game.tapAt(card);
  await game.until(() => casts().length === 4, 'the card to come off');
  game.tapAt(card);
  await game.pass(1000);
  expect(casts()).toHaveLength(4);
});

test('a card that was picked up before the answer to another drag moves no other', async () => {
  await openDeploy(['veteran']);
  const [from, to] = [slot('惊鸿剑舞'), slot('寒江独钓')];
  await press(from, to, 0, 0);
  await press(from, to, 1000, 1000);
  expect(casts()).toEqual([6, 7, 8, 18, 3]);
});

test('the recommendations follow a lineup whose reply was lost with the line', async () => {
  await openDeploy(['veteran']);
  game.tap('推荐');
  await game.tapWhenSeen('宗师');
  await game.untilSeen('MartialArtsSectDetailWin/已装配');
  game.player.stateOf(martialArts).mainSlot2Id = {};
  game.player.line?.cut();
  await game.untilGone('MartialArtsSectDetailWin/已装配');
});

test('a recommendation unfolds its moves where it has some', async () => {
  await openDeploy(['veteran']);
  game.tap('推荐');
  await game.tapWhenSeen('推荐心法');
  await game.untilSeen('MartialArtsSectSlotItem/MartialArtsZhaoshiItem');
  game.tap('MartialArtsSectDetailItem#1/辅助');
  await game.untilGone('MartialArtsSectDetailItem#1/推荐心法');
});

test('the guide leads from the bottom bar to the card that is not deployed', async () => {
  await game.login();
  await game.pass(500);
  await followGuide('MartialArtsDeployGuide', 'martialArtsBtn', 'deployBtn', 'MartialArtsDeplaoyOverItem#2');
  await game.until(() => casts().length === 2, 'the second card');
});
