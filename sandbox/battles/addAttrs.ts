import type { AttrValue } from '#model/attribute/AttrValue';
import type { Fighter } from './heroFighter';

/** Makes the leader of a lineup stronger. */
export function addAttrs({ units: [leader] }: Fighter, attrs: readonly AttrValue[]): void {
  const values = { ...leader.values };
  for (const { type, value } of attrs) values[type] = (values[type] ?? 0) + value;
  leader.values = { ...values, HP_MAX: values['HP'] ?? 0 };
}
