import { REALM_OPENINGS } from '#sandbox/functions/levels';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { REALMS } from './realms';

export default rows(
  ConditionSettingLO,
  Object.keys(REALM_OPENINGS).map((realm) => {
    const desc = `境界达到${REALMS[Number(realm) - 1]?.name}`;
    return { id: `REALM_${realm}`, conditions: [{ type: 'BOUNDARY', content: realm }], pop: `${desc}后开启`, desc };
  }),
);
