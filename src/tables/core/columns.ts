import { Float, Int, list, struct, Text } from './Field';

/** Attributes: the `type` is a row of `PlayValuesLO`, a rate is a fraction. */
export const Attrs = list(struct('FixedValue', { type: Text, value: Float }));

/** The look of a fighter: a row of `PlayerRoleConfigLO` and one of `RoleSkinLO`. */
export const ModelInfo = struct('ModelInfo', { roleId: Int, modelId: Int });

/** Two whole numbers, such as the least and the most of a range. */
export const IntPair = list(Int);
