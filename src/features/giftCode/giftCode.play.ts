import { expect, test } from 'vitest';
import { EditBox } from '#engine/controls/EditBox';
import { UiId } from '#framework/UiId';
import { WELCOME_CODE } from '#sandbox/features/giftCode';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';

const type = (text: string) => Object.assign(game.node('GiftCodeWin/input').getComponent(EditBox) ?? {}, { text });

test('a code pays once, however it is written, and the next one stays to be redeemed or mended', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.ROLE_INFO);
  await game.tapWhenSeen('PlayerInfoPanel/兑换码');
  await game.untilSeen('GiftCodeWin/redeemBtn');
  type(` ${WELCOME_CODE.toLowerCase()}`);
  game.tap('GiftCodeWin/redeemBtn');
  type(WELCOME_CODE);
  await game.closeRewards();
  const { toasts } = recordTips();
  game.tap('GiftCodeWin/redeemBtn');
  await game.until(() => toasts.some((text) => text.startsWith('此兑换码已经用过')), 'the refusal');
  game.player.line?.cut();
  await game.pass(5000);
  expect(game.sees('GiftCodeWin')).toBe(true);
});
