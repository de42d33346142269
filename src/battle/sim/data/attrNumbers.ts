/**
 * The attributes of a record by name. A very large one, such as a boss's life, arrives as decimal text. What is no
 * number would spoil every formula it meets, so it counts as absent.
 */
export function attrNumbers(values: Readonly<Record<string, number | string>> | undefined): Record<string, number> {
  const attr: Record<string, number> = {};
  for (const [name, value] of Object.entries(values ?? {})) {
    const number = typeof value === 'string' ? Number.parseFloat(value) : value;
    if (typeof number === 'number' && !Number.isNaN(number)) attr[name] = number;
  }
  return attr;
}
