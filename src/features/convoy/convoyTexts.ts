import { RichText } from '#engine/text/RichText';
import { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { thingsMarkup } from '#model/reward/costMarkup';
import { RewardModel } from '#model/reward/RewardModel';
import { GuardBodyguardConfigLO } from '#tables/convoy/GuardBodyguardConfigLO';
import { GuardMapConfigLO } from '#tables/convoy/GuardMapConfigLO';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';
import type { GuardGoodsEventRecord } from './records';

/** The names of carts without a guild, by their grade. */
export const systemCartName = (quality: number): string => ['低级镖', '中级镖'][quality - 1] ?? '高级镖';

/** The names of hired guards, by their quality. */
export const bodyguardName = (quality: number): string => ['护卫', '中级护卫'][quality - 1] ?? '高级护卫';

/** The first and the last stronghold of a way. */
export function endsOf(path: readonly number[]): { from: string | undefined; to: string | undefined } {
  const name = (id: number | undefined) => GuardMapConfigLO.get(id ?? 0)?.name;
  return { from: name(path[0]), to: name(path.at(-1)) };
}

/** The ranks whose holders may send convoys, in words. */
export function permissionsDesc(): string {
  const jobs = CorpsJobLimitLO.getAll()
    .filter(({ permissions }) => permissions?.includes(CorpsPermissionType.GUARD))
    .map(({ name }) => name);
  const last = jobs.pop() ?? '';
  return `仅${jobs.length > 0 ? `${jobs.join('、')}和` : ''}${last}能发起押镖`;
}

/** An attack on a cart, as markup. */
export function eventText(event: GuardGoodsEventRecord): string {
  const { id, name } = event.attackerInfo;
  const attacker = `${PlayerModule.ins.serverName(id)}${RichText.escape(name)}`;
  return `被<color=#55465a>${attacker}</color><color=#cc6c32>拦截</color>${outcomeOf(event)}`;
}

function outcomeOf({ defenderInfo, attackWin, guardBodyId, loseHpPer, rewards }: GuardGoodsEventRecord): string {
  const guard = GuardBodyguardConfigLO.get(guardBodyId ?? 0);
  if (defenderInfo && attackWin) return `,并击败了帮派成员${RichText.escape(defenderInfo.name)}`;
  if (guard && attackWin) return `,并击败了${['守卫', '中级守卫'][guard.quality - 1] ?? '高级守卫'}`;
  if (loseHpPer) return `,损失了${StringUtil.num2Per(loseHpPer, 2)}血量`;
  const lost = thingsMarkup(RewardModel.ins.getClientParserList(rewards ?? []));
  return lost && `,损失了${lost}`;
}
