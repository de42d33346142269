type ParamsOf<View, Hook extends string> = View extends Record<Hook, (...params: infer Params) => void> ? Params : [];

type Longer<A, B> = B extends [] ? A : keyof A extends keyof B ? B : A;

type Hooked = { onOpen: unknown } | { onShow: unknown } | { onRefresh: unknown };

/**
 * The parameters with which a view is opened: those of the life-cycle method that has the most. A base class without
 * such methods takes any, so that a view's own `openUI` can call `super`.
 */
export type OpenParams<View> = View extends Hooked
  ? Extract<Longer<Longer<ParamsOf<View, 'onOpen'>, ParamsOf<View, 'onRefresh'>>, ParamsOf<View, 'onShow'>>, unknown[]>
  : unknown[];
