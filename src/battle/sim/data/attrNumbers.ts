/**
 * The attributes of a record by name. Very large ones, such as a boss's HP, arrive as decimal text. Values that aren't
 * numbers are left out, as they would make the results of all formulas NaN.
 */
export function attrNumbers(values: Readonly<Record<string, number | string>> | undefined): Record<string, number> {
  const attr: Record<string, number> = {};
  for (const [name, value] of Object.entries(values ?? {})) {
    const number = typeof value === 'string' ? Number.parseFloat(value) : value;
    if (typeof number === 'number' && !Number.isNaN(number)) attr[name] = number;
  }
  return attr;
}
