import { Field, Float, Int, Lang, list, struct, Text, wrapped } from './Field';
import { LOType } from './LOType';

/** An attribute: the `type` is a row of `PlayValuesLO`, a rate is a fraction. */
export const Attr = struct('FixedValue', { type: Text, value: Float });
export const Attrs = list(Attr);

/** A figure: a row of `RoleSkinLO`, or 0. */
export const Figure = new Field<number>(LOType.Int);

/** The look of a fighter: a row of `PlayerRoleConfigLO`, and a figure. */
export const ModelInfo = struct('ModelInfo', { roleId: Int, modelId: Figure });

export const Ints = list(Int);

/** Where more of a thing can be got: a good to buy, a guide to start or a view to open. */
export const GainWays = list(struct('GainWay', { type: Text, actionName: Lang }));

/** A place where more of a thing can be got, ready to be opened. */
export const Jump = wrapped('GainWayJumper', Text);

/** Conditions: the `type` names the parser, the `content` is its argument. */
export const Conditions = list(struct('Condition', { type: Text, content: Text }));
