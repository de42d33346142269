/** Creates an enum whose values are the names of its members, as tables and reports write them. */
export function names<const Names extends readonly string[]>(...members: Names): { readonly [N in Names[number]]: N } {
  return Object.fromEntries(members.map((name) => [name, name])) as { readonly [N in Names[number]]: N };
}

/** The type of the values of such an enum. */
export type NameOf<E extends object> = E[keyof E];
