import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import type { TowerDeployment, TowerLineup, TowerLineupEntry } from '../records';

/** The martial arts that a slot takes, with how many one member may bring. */
export interface TeamTowerSlotKind {
  name: string;
  slots: readonly number[];
  mostOfMember: number;
}

export const MAIN: TeamTowerSlotKind = { name: '主攻功法', slots: [1, 2, 3, 4, 5], mostOfMember: 2 };
export const FOOTWORK: TeamTowerSlotKind = { name: '轻功', slots: [6], mostOfMember: 1 };
export const INNER: TeamTowerSlotKind = { name: '心法', slots: [7, 8, 9], mostOfMember: 1 };

export function kindOf(baseId: number): TeamTowerSlotKind {
  const type = MartialArtsConfigLO.get(baseId)?.battleType;
  if (type === 'QING_GONG') return FOOTWORK;
  return type === 'XIN_FA' ? INNER : MAIN;
}

export function entriesOf(lineup: TowerLineup): TowerLineupEntry[] {
  const { martialArts, martialArtsQingGong, martialArtsXinFa } = lineup;
  return [...(martialArts ?? []), ...(martialArtsQingGong ? [martialArtsQingGong] : []), ...(martialArtsXinFa ?? [])];
}

/** The lowest free slot. */
export function getSlot(entries: readonly TowerLineupEntry[], { slots }: TeamTowerSlotKind): number | undefined {
  return slots.find((slot) => !entries.some(({ index }) => index === slot));
}

export function isLineup(entries: readonly TowerLineupEntry[], playerId: Id, artId: Id): boolean {
  return entries.some((entry) => isSameId(entry.playerId, playerId) && isSameId(entry.battleMAInfo.id, artId));
}

/** Why a member can't bring a martial art. */
export function canUp(entries: readonly TowerLineupEntry[], playerId: Id, baseId: number): string | undefined {
  const kind = kindOf(baseId);
  const rivals = entries.filter(({ index }) => kind.slots.includes(index));
  if (rivals.length >= kind.slots.length) return '达到装配数量上限';
  if (rivals.filter((entry) => isSameId(entry.playerId, playerId)).length >= kind.mostOfMember) {
    return '玩家达到装配数量上限';
  }
  return rivals.some(({ battleMAInfo }) => battleMAInfo.baseId === baseId) ? `不允许上阵相同${kind.name}` : undefined;
}

/** The main arts come first, then the footwork, then the inner arts. */
export function deploymentOf(entries: readonly TowerLineupEntry[], playerId: Id): TowerDeployment {
  const ordered = [MAIN, FOOTWORK, INNER].flatMap(({ slots }) => entries.filter(({ index }) => slots.includes(index)));
  const deployInfo = ordered.map(({ playerId: owner, index, battleMAInfo }) => ({
    playerId: owner,
    slotId: index,
    id: battleMAInfo.id,
  }));
  return { deployInfo, playerId };
}
