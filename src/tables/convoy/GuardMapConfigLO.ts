import { Int, Lang, table } from '../core/table';

/** The strongholds on the convoys' road. */
export const GuardMapConfigLO = table('GuardMapConfigLO', { id: Int, name: Lang });
