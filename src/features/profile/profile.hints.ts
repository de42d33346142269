import { journey, receive, type } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('ROLE_AVATAR', '头像框', 'dressList/鎏金', 'wearBtn', '气泡', 'DressItem#2', 'wearBtn'),
    journey('ROLE_TITLE', 'DressItem#2', 'wearBtn'),
    journey('ROLE_INFO', '改名', type('RoleChangeNameTips/input', '柳听风'), 'changeBtn'),
    journey(
      'ROLE_FIGURE',
      receive('2_1401_100'),
      'RoleFigureItem#5',
      'activeBtn',
      'RoleUnlockWin/确定',
      'RoleFigureView/wearBtn',
    ),
  ],
  windows: {
    PlayerInfoWin: journey('FIRST_RANK_TASK', 'AchieveRankItem#1/playerBox'),
    RoleChangeNameTips: journey('ROLE_INFO', 'changeNameBtn'),
    RoleCharmWin: journey('ROLE_FIGURE', 'glamBtn'),
  },
};
