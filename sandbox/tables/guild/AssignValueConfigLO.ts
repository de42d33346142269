import { values } from '#tables/core/TableWriter';
import { AssignValueConfigLO } from '#tables/guild/AssignValueConfigLO';

export default values(AssignValueConfigLO, { RANDOM_MODEL_NUM: 4 });
