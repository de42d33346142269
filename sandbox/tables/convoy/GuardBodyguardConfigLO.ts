import { GuardBodyguardConfigLO } from '#tables/convoy/GuardBodyguardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BODYGUARDS } from './convoys';

export default rows(GuardBodyguardConfigLO, BODYGUARDS);
