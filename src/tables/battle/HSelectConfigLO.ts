import { Text, table } from '../core/table';

/** Target selectors with their parameters. */
export const HSelectConfigLO = table('HSelectConfigLO', { id: Text, type: Text, content: Text });
