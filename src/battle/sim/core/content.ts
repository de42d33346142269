/** How the `content` texts of battle tables are written: ";" separates groups, "," fields, ":" a name from its number. */

export function groupsOf(content: string): string[] {
  return content === '' ? [] : content.split(';');
}

export function fieldsOf(group: string | undefined): string[] {
  return group ? group.split(',') : [];
}

/** A field that is not a number gives NaN. */
export function numbersOf(group: string | undefined): number[] {
  return fieldsOf(group).map(Number.parseFloat);
}

export function flagOf(field: string | undefined): boolean {
  return field === 'true';
}

/** "ATTACK:0.1,CRITICAL:0.05" as a map in the order of the text. Numbers that are none are left out. */
export function attrsOf(group: string | undefined): Map<string, number> {
  const attrs = new Map<string, number>();
  for (const field of fieldsOf(group)) {
    const [name = '', value = ''] = field.split(':');
    const number = Number.parseFloat(value);
    if (name !== '' && !Number.isNaN(number)) attrs.set(name.trim(), number);
  }
  return attrs;
}

/** Lists written as JSON; what cannot be read is an empty list. */
export function jsonListOf<T>(text: string | undefined): T[] {
  try {
    const list: unknown = JSON.parse(text ?? '');
    return Array.isArray(list) ? (list as T[]) : [];
  } catch {
    return [];
  }
}

/** How often a row may have something done at once: a wrong number would hold up the game. */
export const repeats = (times: number): number => Math.min(times, 1000);
