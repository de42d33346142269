import { rows } from '#tables/core/TableWriter';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';

const NAMES = ['破阵', '伏虎', '听雪', '断水', '流云', '绵雨'];

export default rows(
  PlayerRoleConfigLO,
  NAMES.map((name, index) => ({
    id: index + 1,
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
    activeDesc: '习得后永久获得属性',
    sort: index,
    quality: index < 4 ? 4 : 5,
    lockDesc: '以信物相邀',
  })),
);
