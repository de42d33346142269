import { Int, Text, table } from '../core/table';

/** What flags are made of. The type is "background", "COLOR" or "flag", a totem. */
export const CorpsFlagSettingLO = table('CorpsFlagSettingLO', { id: Int, type: Text, icon: Text });
