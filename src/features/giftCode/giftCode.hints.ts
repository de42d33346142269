import { WELCOME_CODE } from '#sandbox/features/giftCode';
import { journey, type } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [journey('ROLE_INFO', 'cdkeyBtn', type('GiftCodeWin/input', WELCOME_CODE), 'redeemBtn')],
};
