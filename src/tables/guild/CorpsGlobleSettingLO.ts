import { Text, table } from '../core/table';

/** Constants of the guild. Spelled so in the data. */
export const CorpsGlobleSettingLO = table('CorpsGlobleSettingLO', { id: Text, content: Text });
