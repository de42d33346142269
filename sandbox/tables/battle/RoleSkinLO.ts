import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';

/** Figures with ids in a row, each as its skeleton and its name. */
export function skins(from: number, figures: Record<string, string>) {
  return Object.entries(figures).map(([model, name], index) => ({ id: from + index, name, model }));
}

/** Three kinds that come in waves, and the boss. */
const enemies = (from: number, waves: Record<string, string>, boss: Record<string, string>) => [
  ...skins(from + 1, waves),
  ...skins(from + 9, boss),
];

export default rows(RoleSkinLO, [
  ...skins(1, {
    role_qiangke_nan: '破阵',
    role_quanshi_nv: '伏虎',
    role_jianxia_nan: '听雪',
    role_daoke_nv: '断水',
    role_jianxia_2: '流云',
    role_quanshi_2: '绵雨',
  }),
  ...skins(101, {
    monster_wolf: '灰狼',
    monster_boar: '野猪',
    role_bandit: '山贼',
    monster_bear: '黑熊',
    monster_tiger: '猛虎',
    role_bandit_chief: '山贼头目',
  }),
  ...skins(201, {
    role_xiake_jian_nan: '沈青衣',
    role_xiake_dao_nan: '铁断江',
    role_xiake_qiang_nan: '凌破军',
    role_xiake_nv_jian: '苏晚晴',
    role_xiake_nv_quan: '柳轻寒',
    role_xiake_gun_nan: '石敢当',
    role_qiaofu_quan_nan: '阿牛',
    role_cailian_quan_nv: '小荷',
    role_youxia_dao_nan: '燕九郎',
    role_tangmen_dao_nv: '唐雨棠',
    role_shusheng_jian_nan: '顾长风',
    role_yinshi_jian_nan: '叶寒汀',
  }),
  ...enemies(
    1100,
    { monster_wolf: '灰狼', monster_boar: '野猪', role_bandit: '山贼' },
    { role_bandit_chief: '山贼头目' },
  ),
  ...enemies(
    1200,
    { role_pirate: '水匪', role_assassin: '黑衣刺客', monster_tiger: '猛虎' },
    { role_pirate_chief: '太湖水寇' },
  ),
  ...enemies(
    1300,
    { role_raider: '沙盗', monster_jackal: '豺狼', role_lancer: '马贼' },
    { monster_wolf_king: '沙海狼王' },
  ),
  ...enemies(
    1400,
    { monster_snow_tiger: '雪虎', role_hunter: '雪山猎户', monster_bear: '黑熊' },
    { role_sword_demon: '雪岭剑狂' },
  ),
  ...enemies(
    1500,
    { role_sword_slave: '剑奴', monster_ghost_wolf: '幽狼', role_tomb_guard: '守冢人' },
    { role_sword_spirit: '剑灵' },
  ),
]);
