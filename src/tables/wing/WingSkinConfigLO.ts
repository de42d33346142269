import { Int, table } from '../core/table';

/** Looks of the wings. */
export const WingSkinConfigLO = table('WingSkinConfigLO', {
  id: Int,
  modelId: Int,
});
