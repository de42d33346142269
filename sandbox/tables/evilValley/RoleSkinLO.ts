import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { skins } from '../battle/RoleSkinLO';
import { FIRST_FIGURE, VILLAINS } from './valley';

export default rows(RoleSkinLO, skins(FIRST_FIGURE, VILLAINS));
