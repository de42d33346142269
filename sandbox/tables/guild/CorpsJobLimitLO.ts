import { CorpsPermissionType as Permission } from '#features/guild/CorpsPermissionType';
import { rows } from '#tables/core/TableWriter';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';

const ALL = Object.values(Permission);

export default rows(CorpsJobLimitLO, [
  { id: 'CHIEF', name: '帮主', permissions: ALL, numberLimit: [1], levels: [1] },
  { id: 'VICE_CHIEF', name: '副帮主', permissions: ALL, numberLimit: [1, 2], levels: [1, 5] },
  {
    id: 'ELDERS',
    name: '长老',
    permissions: [Permission.APPROVE_APPLY, Permission.NOTICE, Permission.CORPS_FORTRESS_UPDATE_DEF],
    numberLimit: [1, 2, 4],
    levels: [1, 3, 9],
  },
  { id: 'ELITIST', name: '精英', numberLimit: [2, 3, 4], levels: [1, 6, 10] },
  { id: 'MEMBER', name: '帮众' },
]);
