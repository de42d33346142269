import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { skins } from '../battle/RoleSkinLO';
import { DEMONS, FIRST_DEMON } from './invasion';

export default rows(RoleSkinLO, skins(FIRST_DEMON, DEMONS));
