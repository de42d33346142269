import type { AttrValue } from '#model/attribute/AttrValue';
import type { Fighter } from './heroFighter';

/** Makes the leader of a lineup stronger, and the companions too: where they have a share of the leader's, by this share. */
export function addAttrs({ units: [leader, ...companions] }: Fighter, attrs: readonly AttrValue[]): void {
  const before = leader.values ?? {};
  for (const unit of [...companions, leader]) {
    const own = unit.values ?? {};
    const values = { ...own };
    for (const { type, value } of attrs) {
      const share = before[type] ? (own[type] ?? 0) / before[type] : 1;
      values[type] = (values[type] ?? 0) + share * value;
    }
    unit.values = { ...values, HP_MAX: values['HP'] ?? 0 };
  }
}
