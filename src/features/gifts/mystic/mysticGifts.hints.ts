import type { Hints } from '#test/hints';

export const hints: Hints = {
  withoutButton: {
    'a sudden offer is only paid for': 'MysticGift.PATCH_ORDER MysticGift.DRAW_GIFT MysticGift.CHOICE_REWARD',
  },
};
