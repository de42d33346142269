import { rows } from '#tables/core/TableWriter';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { RoleModelTable } from '#ui/role/RoleModelTable';

const NAMES = ['破阵', '伏虎', '听雪', '断水', '流云', '绵雨'];
const STORIES = [
  '将门遗孤，一杆长枪破尽千军。',
  '山野长大，十六岁便赤手伏虎。',
  '雪夜听剑十年，出鞘从无第二招。',
  '抽刀断水，恩怨从不过夜。',
  '行踪如云，剑意也如云。',
  '掌如春雨，润物无声，伤人亦无声。',
];

export default rows(
  PlayerRoleConfigLO,
  NAMES.map((name, index) => ({
    id: RoleModelTable.ROLE_MODEL[index]?.roleId,
    boundary: 1,
    name,
    sex: index % 2,
    model: index + 1,
    baseIcon: index + 1,
    isInit: index < 4,
    costItems: index < 4 ? '' : '2_1401_20',
    charmValue: index < 4 ? 0 : 100,
    fixedValues: [{ type: 'HP', value: 100 * (index + 1) }],
    wearFixedValues: [{ type: 'ATTACK', value: 20 * (index + 1) }],
    activeDesc: STORIES[index],
    isLimit: index === 5,
    sort: index,
    quality: index < 4 ? 4 : 5,
    lockDesc: '以信物相邀',
  })),
);
