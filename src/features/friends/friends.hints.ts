import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  windows: {
    FriendAddView: journey('SOCIALITY', 'addBtn'),
    PlayerAvatarDetailTips: journey('SOCIALITY', 'FriendItem#1/avatar'),
    SocialityPopWin: journey('DARK_SINGLE', 'rankBtn', 'RankingItem#1/avatar', 'addBlackBtn'),
  },
};
