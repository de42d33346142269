type ParamsOf<View, Hook extends string> = View extends Record<Hook, (...params: infer Params) => void> ? Params : [];

type Longer<A, B> = B extends [] ? A : keyof A extends keyof B ? B : A;

type Hooked = { onOpen: unknown } | { onShow: unknown } | { onRefresh: unknown };

/**
 * What a view is opened with: the parameters of whichever of its three hooks names the most. A base class
 * without hooks takes anything, so that a view's own `openUI` can hand on to `super`.
 */
export type OpenParams<View> = View extends Hooked
  ? Extract<Longer<Longer<ParamsOf<View, 'onOpen'>, ParamsOf<View, 'onRefresh'>>, ParamsOf<View, 'onShow'>>, unknown[]>
  : unknown[];
