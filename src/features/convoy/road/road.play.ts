import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import { roadOf } from '#sandbox/convoy/ConvoyRoad';
import convoy from '#sandbox/features/convoy';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import type { Guild } from '#sandbox/guild/Guild';
import { guildOf } from '#sandbox/guild/guilds';
import { KILL_NOTICES } from '#sandbox/tables/convoy/convoys';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import type { ConvoyCart } from '../ConvoyCart';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';
import { reqRobConvoy } from '../orders';
import { GuardInterceptView } from './GuardInterceptView';
import { GuardCartItem } from './GuardMapView';

const model = () => GuardModule.ins;

async function openRoad(...stages: string[]): Promise<void> {
  await openAsVeteran(UiId.GUARD, ...stages);
  await game.tapWhenSeen('GuardMainView/进入');
  await game.untilSeen('GuardCartItem');
}

/** Another cart may lie over the guild's own. */
function tapOwnCart(): void {
  const carts = game.node('cartBox').children.map((node) => node.getComponent(GuardCartItem));
  const own = carts.find((item) => item && item.cart === model().ownCart);
  if (own) game.tapAt(middleOnScreen(own.node));
}

async function sendConvoy(): Promise<void> {
  game.tap('GuardEnterScene/押运');
  await game.tapWhenSeen('GuardStartConvoyWin/开始押运');
  await game.tapWhenSeen('NoRemindConfirmWin/确定');
  await game.until(() => !!model().ownCart, 'the cart of the guild');
}

test('a plain member escorts the cart that the chief sends', async () => {
  await game.login({ stages: ['veteran'] });
  const guild = guildOf(game.player) as Guild;
  for (const seat of guild.company.seats) seat.job = seat.id === game.player.id ? 'MEMBER' : 'CHIEF';
  await game.open(UiId.GUARD);
  await game.tapWhenSeen('GuardMainView/进入');
  await game.tapWhenSeen('GuardEnterScene/护送');
  await game.tapWhenSeen('GuardPostRewardWin/护送');
  await game.closeRewards();
  expect(game.player.stateOf(convoy).guardGoodsIds).toContain(model().ownCart?.id);
});

test('an officer sends the convoy, hires a guard and insures it; it is ambushed, and after its arrival its reward is claimed', async () => {
  await openRoad();
  await sendConvoy();
  await tapAndWait('GuardEnterScene/protectBtn', 'GuardOfferRow/buyBtn', 'NoRemindConfirmWin/确定');
  await game.closeRewards();
  expect(game.text('GuardBodyguardBuyView/descTF')).toBe('可雇佣次数：2');
  await tapAndWait('GuardPurchaseWin/保险', 'GuardInsuranceBuyView/buyBtn', 'NoRemindConfirmWin/确定');
  await game.closeRewards();
  expect(game.text('GuardInsuranceBuyView/descTF')).toBe('提升保底奖励：30.0%');
  game.player.world.cutLines();
  await game.pass(10_000);
  expect(game.sees('GuardPurchaseWin'), 'after a reconnection').toBe(true);

  await game.skip(DAY_MS / 24);
  await game.untilGone('GuardPurchaseWin');
  // Of four ambushes the hired guard has met one, and the player has held out in the others.
  expect(model().info?.score).toBe(240 + 3 * 5);
  await tapAndWait('GuardEnterScene/rewBox', 'GuardGoodsRecordWin/一键领取');
  await game.closeRewards();
  expect(model().drawableGoods).toEqual([]);
});

test('a beaten escort no longer counts, and after its arrival the cart tells what it has lost', async () => {
  await openRoad();
  await sendConvoy();
  const { world } = game.player;
  const [cart] = roadOf(world).of(guildOf(game.player) as Guild).carts;
  for (const member of cart?.members.values() ?? []) member.score = 0;
  await game.skip(((model().ownCart?.endTime ?? 0) - world.now()) / 2);
  await game.pass(500);
  const { playerGuardSize, curHp, maxHp } = model().ownCart?.info ?? {};
  expect([playerGuardSize, (curHp ?? 0) / (maxHp ?? 1)]).toEqual([0, 0.88]);

  await game.skip(DAY_MS / 24);
  await tapAndWait('GuardEnterScene/rewBox', 'GuardGoodsRecordItem#1/详情');
  await game.untilSeen('GuardGoodsLogItem#4');
  const told = [1, 2, 3, 4].map((place) => game.markup(`GuardGoodsLogItem#${place}/descHtml`)?.split(',')[1]);
  expect(told).toEqual([...Array(3).fill('损失了12.00%血量'), `并击败了帮派成员${game.player.name}`]);
});

test('an open road has carts to rob after an hour, too', async () => {
  await openRoad();
  game.frameMs = 5000;
  await game.pass(HOUR_MS);
  expect(model().carts.all.length).toBeGreaterThan(1);
});

test('two quick taps pay for better goods once', async () => {
  await openRoad();
  await tapAndWait('GuardEnterScene/押运');
  const gold = () => CurrencyMgr.ins.deduceNumByCode(1);
  const before = gold();
  game.tap('GuardStartConvoyWin/refreshBtn');
  await game.until(() => gold() < before, 'the goods');
  const left = gold();
  game.tap('GuardStartConvoyWin/refreshBtn');
  await game.pass(1000);
  expect(gold()).toBe(left);
});

test('hired guards fall before members, and they before the cart', async () => {
  await openRoad();
  const tips = recordTips();
  const cart = model().carts.all.find(({ info }) => info.monsterSize > 0 && info.playerGuardSize > 0);
  GuardInterceptView.openUI(cart?.id ?? 0);
  await game.tapWhenSeen('GuardInterceptView/攻击镖车');
  await game.until(() => tips.toasts.length > 0, 'the refusal');
  expect(tips.toasts).toEqual(['还有防卫镖师未击败']);
  const { length } = cart?.defenders ?? [];
  const name = game.text('GuardBodyguardItem#1/nameTF');
  await game.tapWhenSeen('GuardBodyguardItem#1/进攻');
  await game.untilSeen(`FigureResultWin/${name}`);
  // A beaten defender leaves without waiting for this reply.
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.VIEW_GOODS_INFO, at: 'late' });
  game.tap('FigureResultWin');
  await game.untilGone('FigureResultWin');
  expect(cart?.defenders).toHaveLength(length - 1);
});

test('the window of a cart is as high as its defenders ask for', async () => {
  await openRoad();
  const heights: number[] = [];
  const sizeOf = ({ info }: ConvoyCart) => info.monsterSize + info.playerGuardSize;
  const carts = [...model().carts.all].sort((a, b) => sizeOf(a) - sizeOf(b));
  for (const { id } of [carts[0], carts.at(-1), carts[0]] as ConvoyCart[]) {
    GuardNetCmd.ins.viewGoodsInfo(id, () => GuardInterceptView.openUI(id));
    await game.pass(600);
    heights.push(game.node('GuardInterceptView/list').h);
  }
  expect(heights[0]).toBeLessThan(heights[1] ?? 0);
  expect(heights[2]).toBe(heights[0]);
});

test('the escort of a cart may be another player, whose guild reads what has happened', async () => {
  await openRoad();
  const { world } = game.player;
  const other = world.createPlayer('other.1_2', '别家镖头', 1001, ['veteran', 'convoyEscort']);
  world.welcome(other);
  const [cart] = roadOf(world).of(guildOf(other) as Guild).carts;
  GuardNetCmd.ins.getAllGuardInfo();
  await game.until(() => !!model().carts.find(cart?.info.id), 'their cart');
  reqRobConvoy(cart?.info.id ?? 0, other.id);
  await game.untilSeen('FigureResultWin/别家镖头');
  const { battles, score } = other.stateOf(convoy);
  expect(battles[0]?.attacker.name).toBe(game.player.name);
  expect(cart?.events[0]?.defenderInfo?.name).toBe(other.name);
  const onMap = model().carts.find(cart?.info.id)?.info.playerGuardSize;
  expect([onMap, score]).toEqual(battles[0]?.win ? [0, 240] : [1, 245]);
});

test('the own cart is in sight and opens, and kills are told above it', async () => {
  await openRoad();
  await sendConvoy();
  await game.pass(500);
  tapOwnCart();
  await game.tapWhenSeen('GuardInterceptView/closeBtn');
  await game.pass(9000);
  expect(game.text('postView/nameTF')).not.toBe('');
});

test('kills of one moment are all told, the latest first', async () => {
  await openRoad();
  const names = ['甲', '乙'];
  for (const name of names) {
    const player = [{ id: name, name, icon: 1, frame: 1 }];
    model().updateModel(GuardMsg.GUARD_SKILL_POST, { id: KILL_NOTICES[0], content: { player } });
  }
  const told: string[] = [];
  for (let strips = 0; strips < names.length; strips++) {
    await game.pass(1000);
    told.push(game.text('postView/nameTF'));
    await game.pass(5000);
  }
  expect(told).toEqual(['乙', '甲']);
});
