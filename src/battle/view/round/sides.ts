/** The ids of fighters, units and immortals begin with a letter for their side. */
export function isAttackerId(id: string | number | undefined): boolean {
  return `${id}`.startsWith('A');
}
