import { Int, Lang, table } from '../core/table';

/** The strongholds on the escort's map. */
export const EscortMapConfigLO = table('EscortMapConfigLO', { id: Int, name: Lang });
