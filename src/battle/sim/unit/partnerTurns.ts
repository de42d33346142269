import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleMoleType } from '../data/SHBattleMode';
import type { SHUnit } from './SHUnit';

/** How long until a failed turn is tried again, in ms. */
export const TRY_AGAIN_MS = 1000;

export function partnersOf(unit: SHUnit): SHUnit[] {
  return unit.getFriends().filter((friend) => friend.data.type === BattleUnitType.PARTNER);
}

/** The unit's first companion with a cooldown, and its shortest one. Undefined makes the caller ask in every step. */
export function firstWithCooldown(unit: SHUnit): { partner: SHUnit; cd: number } | undefined {
  for (const partner of unit.getFriends()) {
    if (partner.data.type !== BattleUnitType.PARTNER) continue;
    const cd = partner.skills.getMinCd();
    if (cd !== 0 && cd !== Number.MAX_VALUE) return { partner, cd };
  }
  return undefined;
}

/** ms between two turns: from the tables against waves, or else the companion's own cooldown. */
export function turnMs(unit: SHUnit, cd: number): number {
  const meetsWaves = unit.battleScene.battleMode.battleMoleType === SHBattleMoleType._1VN;
  return meetsWaves ? BattleConfigValueLO.HANG_XIAKE_CD * 1000 : cd;
}
