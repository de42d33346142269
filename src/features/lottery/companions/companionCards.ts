import { PetModule } from '#features/pet/model/PetModule';
import { App } from '#framework/App';
import { SwitchStateKey, SwitchStateMgr } from '#framework/modules/SwitchStateMgr';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetLotteryMgr } from '../recruit/pools/PetLotteryMgr';
import type { DrawRow, WishRow } from '../recruit/records';

export const isCompanion = ({ type }: RewardRecord) => type === RewardType.PET.name;

/** The kind of a reward that is a companion, or a companion's fragment. */
export function companionOf(reward: RewardRecord): PetBaseConfig | undefined {
  return PetBaseConfigLO.get(isCompanion(reward) ? reward.code : (PetModule.ins.fragmentPetMap[reward.code] ?? 0));
}

export function wishedCompanion({ reward }: WishRow): PetBaseConfig | undefined {
  const kind = reward && companionOf(reward);
  if (!kind) App.log.warn('心愿不能配置不是侠客的奖励');
  return kind;
}

/** The row that the player's switch asks for. */
export function nextCompanionRow(): DrawRow | undefined {
  return PetLotteryMgr.ins.pool.nextRow(SwitchStateMgr.get(SwitchStateKey.XIAKE_RECRUIT_CONTINUE));
}
