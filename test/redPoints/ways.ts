import { HINTS } from '../hints';

/** Buttons with these words are pressed without a dot. */
export const PLAIN_DEED = /^(一键|全部|可|点击)?(领取|激活)$|^免费|^(确定|确认|保存结果)$|^一键(添加|同意|升级)$/;

/** Views that sell what is missing. They are closed again at once. */
export const SHOPS = ['GainWayWin', 'CommonBuyWin', 'ChargeWin', 'TestPayWin'];

/** Pictures that stand in the place of a dot. */
export const MARKS = ['red_dot', 'seal_合成', 'ui_emblem_present'];

/** A cell with this node is picked already: a tap would drop it. */
export const PICKED = 'markImg';

/**
 * What a player taps, as far as it is to be seen, where the last dot leads to a choice or to a button that is not the
 * main one. By the view that asks.
 */
export const WAYS: Readonly<Record<string, readonly string[]>> = Object.assign({}, ...HINTS.map(({ dots }) => dots));
