/** An enum whose values are the names of its members, as configuration and reports spell them. */
export function names<const Names extends readonly string[]>(...members: Names): { readonly [N in Names[number]]: N } {
  return Object.fromEntries(members.map((name) => [name, name])) as { readonly [N in Names[number]]: N };
}

/** Any value of such an enum. */
export type NameOf<E extends object> = E[keyof E];
