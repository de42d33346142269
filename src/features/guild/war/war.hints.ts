import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsMatchModule } from './CorpsMatchModule';

const MAP = 'CorpsMatchDuelWin/challegeBtn';
const FORTRESS = 'CorpsMatchFortressScene/望江楼';

export const hints: Hints = {
  journeys: [
    journey('CORPS_MATCH warAttack', MAP, FORTRESS, 'CorpsMatchFortressDetailWin/挑战'),
    journey('CORPS_MATCH warAttack', MAP, FORTRESS, '集火'),
    journey('CORPS_MATCH warGarrison', MAP, 'CorpsMatchFortressItem#1/postBtn', SURE),
    journey('CORPS_MATCH warGarrison', MAP, 'CorpsMatchFortressItem#1/postBtn', SURE, '驻守中', SURE),
    journey('CORPS_MATCH warCommand', MAP, 'oneKeyDefendBtn', '待命', 'CorpsMatchSetDefendSelectItem#1', '确定'),
    journey('CORPS_MATCH warCommand', MAP, 'oneKeyDefendBtn', 'CorpsMatchSetDefendSlotItem#1'),
    journey('CORPS_MATCH', 'rewardBtn', '个人', '领取'),
    journey('CORPS_MATCH', 'rewardBtn', 'CorpsMatchRewardWin/帮派', '领取'),
  ],
  holdings() {
    const { info, own } = CorpsMatchModule.ins;
    const { challengeTime, winTimes, achieveDrawIds, corpsAchieveDrawIds } = info ?? {};
    return { guildWar: [challengeTime, winTimes, achieveDrawIds, corpsAchieveDrawIds, own.tabFortressList] };
  },
  dots: {
    // From the front to the heart, as they open.
    CorpsMatchFortressScene: [5, 6, 7, 3, 4, 2, 1].map((place) => `CorpsMatchFortressItem#${place}/nameBox`),
    CorpsMatchFortressDetailWin: ['挑战'],
  },
  windows: {
    CorpsMatchFortressScene: journey('CORPS_MATCH warAttack', MAP),
    CorpsMatchFortressDetailWin: journey('CORPS_MATCH warAttack', MAP, FORTRESS),
    CorpsMatchReportWin: journey('CORPS_MATCH warAttack', MAP, 'CorpsMatchFortressScene/reportBtn'),
    CorpsMatchStrongholdDetailWin: journey('CORPS_MATCH warAttack', MAP, 'CorpsMatchFortressScene/attackBtn'),
    CorpsMatchSetDefendWin: journey('CORPS_MATCH warCommand', MAP, 'oneKeyDefendBtn'),
    CorpsMatchStrongholdSetDefendSelectWin: journey('CORPS_MATCH warCommand', MAP, 'oneKeyDefendBtn', '待命'),
    CorpsMatchRecordWin: journey('CORPS_MATCH', 'reportBtn'),
    CorpsMatchRewardWin: journey('CORPS_MATCH', 'rewardBtn'),
  },
};
