import { Text, table } from '../core/table';

/** What happens to a unit when its battle starts. */
export const SHInitEffectConfigLO = table('SHInitEffectConfigLO', { id: Text, initType: Text, content: Text });
