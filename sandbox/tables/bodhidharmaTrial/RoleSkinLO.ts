import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { skins } from '../battle/RoleSkinLO';
import { figureOf } from './trial';

export default rows(RoleSkinLO, [
  ...skins(figureOf(1), { role_tongren_quan: '铜人拳僧', role_tongren_gun: '铜人棍僧', role_tongren_dao: '铜人刀僧' }),
  ...skins(figureOf(9), { role_tongren_shouzuo: '铜人首座' }),
]);
