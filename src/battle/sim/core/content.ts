/** Parses the `content` of battle tables: ";" separates groups, "," fields, and ":" a name from its number. */

export function groupsOf(content: string): string[] {
  return content === '' ? [] : content.split(';');
}

export function fieldsOf(group: string | undefined): string[] {
  return group ? group.split(',') : [];
}

/** Fields that aren't numbers become NaN. */
export function numbersOf(group: string | undefined): number[] {
  return fieldsOf(group).map(Number.parseFloat);
}

export function flagOf(field: string | undefined): boolean {
  return field === 'true';
}

/** Parses "ATTACK:0.1,CRITICAL:0.05" to a map in the order of the text, without invalid numbers. */
export function attrsOf(group: string | undefined): Map<string, number> {
  const attrs = new Map<string, number>();
  for (const field of fieldsOf(group)) {
    const [name = '', value = ''] = field.split(':');
    const number = Number.parseFloat(value);
    if (name !== '' && !Number.isNaN(number)) attrs.set(name.trim(), number);
  }
  return attrs;
}

/** Parses a list written as JSON. An invalid text gives an empty list. */
export function jsonListOf<T>(text: string | undefined): T[] {
  try {
    const list: unknown = JSON.parse(text ?? '');
    return Array.isArray(list) ? (list as T[]) : [];
  } catch {
    return [];
  }
}

/** Limits how often a row can repeat something at once, as a wrong number would freeze the game. */
export const repeats = (times: number): number => Math.min(times, 1000);
