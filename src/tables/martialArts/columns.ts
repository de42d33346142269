import { Int, list, struct, Text } from '../core/table';

/** Cards to be spent. A `star` or `baseId` of 0 and an empty `type` mean any. */
export const CardCosts = list(struct('UpStarCost', { star: Int, baseId: Int, type: Text, count: Int }));
