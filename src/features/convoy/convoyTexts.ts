import { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import { GuardMapConfigLO } from '#tables/convoy/GuardMapConfigLO';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';

/** Of carts without a guild, by their grade. */
export const systemCartName = (quality: number): string => ['低级镖', '中级镖'][quality - 1] ?? '高级镖';

/** Of hired guards, by their quality. */
export const bodyguardName = (quality: number): string => ['护卫', '中级护卫'][quality - 1] ?? '高级护卫';

/** The first and the last stronghold of a way. */
export function endsOf(path: readonly number[]): { from: string | undefined; to: string | undefined } {
  const name = (id: number | undefined) => GuardMapConfigLO.get(id ?? 0)?.name;
  return { from: name(path[0]), to: name(path.at(-1)) };
}

/** Who of a guild may send convoys. */
export function commandersText(): string {
  const jobs = CorpsJobLimitLO.getAll()
    .filter(({ permissions }) => permissions?.includes(CorpsPermissionType.GUARD))
    .map(({ name }) => name);
  const last = jobs.pop() ?? '';
  return `仅${jobs.length > 0 ? `${jobs.join('、')}和` : ''}${last}能发起押镖`;
}
