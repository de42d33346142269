import { GuardInsuranceConfigLO } from '#tables/convoy/GuardInsuranceConfigLO';
import { rows } from '#tables/core/TableWriter';
import { INSURANCES } from './convoys';

export default rows(GuardInsuranceConfigLO, INSURANCES);
