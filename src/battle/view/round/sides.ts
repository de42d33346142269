/** The ids of fighters, units and immortals tell their side by their first letter. */
export function isAttackerId(id: string | number | undefined): boolean {
  return `${id}`.startsWith('A');
}
