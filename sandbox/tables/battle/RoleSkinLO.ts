import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';

const FIGURES = ['changbing', 'kongshou', 'jian', 'dao', 'jian_2', 'kongshou_2'];
const MONSTERS = ['wolf', 'boar', 'bandit', 'bear', 'tiger', 'boss'];
const COMPANIONS = ['xiake_jian', 'xiake_dao', 'xiake_qiang', 'xiake_nv_jian', 'xiake_nv_quan', 'xiake_gun'];
const PETS = ['fox', 'crane', 'panda'];

const kindOf = (prefix: string) => (prefix === 'role' ? 'hero' : prefix);

const skins = (from: number, prefix: string, names: readonly string[]) =>
  names.map((name, index) => ({
    id: from + index,
    URL: `${prefix}_${name}`,
    bodyImg: `${kindOf(prefix)}_bust_${name}`,
    cardImg: `${kindOf(prefix)}_card_${name}`,
    squareIcon: `${kindOf(prefix)}_head_${name}`,
    circleIcon: `${kindOf(prefix)}_head_${name}`,
  }));

export default rows(RoleSkinLO, [
  ...skins(1, 'role', FIGURES),
  ...skins(101, 'monster', MONSTERS),
  ...skins(201, 'role', COMPANIONS),
  ...skins(301, 'pet', PETS),
]);
