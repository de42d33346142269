import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import type { RoundActor } from '../../round/RoundActor';

/** The picture of a fighter's head: the one that its player has chosen, else that of its figure. */
export function headOf({ attached, data }: RoundActor): string {
  const chosen = IconConfigLO.get(attached.info?.modelInfo?.icon ?? 0)?.URL;
  const doll = data.zhiWawa && ZhiWawaSkinConfigLO.get(data.zhiWawa.touName)?.icon;
  return chosen || doll || RoleSkinLO.get(data.modelId ?? 0)?.squareIcon || '';
}
