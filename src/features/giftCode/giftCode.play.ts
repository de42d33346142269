import { expect, test } from 'vitest';
import { EditBox } from '#engine/controls/EditBox';
import { UiId } from '#framework/UiId';
import { WELCOME_CODE } from '#sandbox/features/giftCode';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';

async function redeem(code: string): Promise<void> {
  await game.tapWhenSeen('PlayerInfoPanel/兑换码');
  await game.untilSeen('GiftCodeWin/redeemBtn');
  Object.assign(game.node('GiftCodeWin/input').getComponent(EditBox) ?? {}, { text: code });
  game.tap('GiftCodeWin/redeemBtn');
}

test('a code pays once, however it is written, and a refused one stays to be mended', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.ROLE_INFO);
  await redeem(` ${WELCOME_CODE.toLowerCase()}`);
  await game.closeRewards();
  const { toasts } = recordTips();
  await redeem(WELCOME_CODE);
  await game.until(() => toasts.some((text) => text.startsWith('此兑换码已经用过')), 'the refusal');
  game.player.line?.cut();
  await game.pass(5000);
  expect(game.sees('GiftCodeWin')).toBe(true);
});
