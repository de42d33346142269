import { journey, SURE, type } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsModule } from './CorpsModule';

export const hints: Hints = {
  journeys: [
    journey('CORPS guildless', 'createBtn', type('createNameTF', '快意恩仇'), 'CorpsCreateWin/createBtn', SURE),
    journey('CORPS_HALL', 'changeNameBtn', type('nameInput', '快意恩仇'), 'CorpsRenameWin/sureBtn'),
    journey('CORPS_HALL', 'postBtn', type('postInput', '来者皆是客'), 'CorpsPostWin/sureBtn'),
    journey('CORPS_HALL', 'manageBtn', '审批设置', 'conMenu', '60级', 'CorpsConSetWin/sureBtn'),
    journey('CORPS_HALL', 'CorpsMemberItem#3/editBtn', '踢出帮派', SURE),
    journey('CORPS_HALL guildMember', 'manageBtn', '退出帮派', SURE),
    journey('CORPS guildless', 'CorpsListItem#1/joinBtn'),
    journey('CORPS guildless', 'applyBtn'),
  ],
  holdings: () => ({ guild: CorpsModule.ins.corpsName, donations: CorpsModule.ins.donateMap }),
  withoutButton: {
    'no window shows tasks and stores of the guild':
      'Corps.DRAW_DAILY_TASK_REWARD Corps.DRAW_ADVERTISEMENT_REWARD Corps.WAREHOUSE_STORE Corps.WAREHOUSE_TAKE',
    'nobody recruits by hand, or takes an application back': 'Corps.RECRUIT Corps.CANCEL_APPLY',
  },
  windows: {
    CorpsApplyWin: journey('CORPS_HALL', 'buildBtn'),
    CorpsConSetWin: journey('CORPS_HALL', 'manageBtn', '审批设置'),
    CorpsCreateWin: journey('CORPS guildless', 'createBtn'),
    CorpsFlagWin: journey('CORPS_HALL', 'changeBtn'),
    CorpsHallWin: journey('CORPS', 'hallBtn'),
    CorpsJobPickWin: journey('CORPS_HALL', 'manageBtn', '职位任命', '虚位以待'),
    CorpsJobWin: journey('CORPS_HALL', 'manageBtn', '职位任命'),
    CorpsListWin: journey('CORPS guildless'),
    CorpsOtherInfoWin: journey('CORPS_HALL', 'manageBtn', '帮派列表', 'CorpsQueryItem#2/flagView'),
    CorpsPostWin: journey('CORPS_HALL', 'postBtn'),
    CorpsQueryWin: journey('CORPS_HALL', 'manageBtn', '帮派列表'),
    CorpsRankWin: journey('CORPS', 'rankBtn'),
    CorpsRenameWin: journey('CORPS_HALL', 'changeNameBtn'),
    GuildMenu: journey('CORPS_HALL', 'manageBtn'),
  },
};
