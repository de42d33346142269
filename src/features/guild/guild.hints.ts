import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsModule } from './CorpsModule';

export const hints: Hints = {
  holdings: () => ({ guild: CorpsModule.ins.corpsName, donations: CorpsModule.ins.donateMap }),
  windows: {
    CorpsApplyWin: journey('CORPS_HALL', 'buildBtn'),
    CorpsConSetWin: journey('CORPS_HALL', 'manageBtn', '审批设置'),
    CorpsFlagWin: journey('CORPS_HALL', 'changeBtn'),
    CorpsJobPickWin: journey('CORPS_HALL', 'manageBtn', '职位任命', '虚位以待'),
    CorpsJobWin: journey('CORPS_HALL', 'manageBtn', '职位任命'),
    CorpsOtherInfoWin: journey('CORPS_HALL', 'manageBtn', '帮派列表', 'CorpsQueryItem#2/flagView'),
    CorpsPostWin: journey('CORPS_HALL', 'postBtn'),
    CorpsQueryWin: journey('CORPS_HALL', 'manageBtn', '帮派列表'),
    CorpsRankWin: journey('CORPS', 'rankBtn'),
    CorpsRenameWin: journey('CORPS_HALL', 'changeNameBtn'),
    GuildMenu: journey('CORPS_HALL', 'manageBtn'),
  },
};
