import { DrawState } from '#features/firstAchieve/FirstAchieveModel';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PetAchievementConfigLO } from '#tables/pet/PetAchievementConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { PetCommonAttrMgr } from './PetCommonAttrMgr';
import { PetHelper } from './PetHelper';
import { PetModule } from './PetModule';
import type { PetVo } from './PetVo';
import { LINEUP_POSITIONS, NO_POSITION } from './petTypes';

const light = (id: RedPointId, isOn: boolean) => RedPointMgr.ins.updateRedPoint(id, isOn);

/** Lights while a companion of the lineup can be raised. */
export function listRedPoint(model: PetModule): void {
  const deployed = LINEUP_POSITIONS.flatMap((position) => model.getPetByPos(position) ?? []);
  light(
    RedPointId.PET_LIST,
    deployed.some((pet) => model.canUpStar(pet) || pet.canUpgrade || model.canWash(pet)),
  );
}

/** Lights while a position can be filled. */
export function lineupRedPoint(model: PetModule): void {
  light(RedPointId.PET_LIST, canFillLineup(model));
}

export function canFillLineup(model: PetModule): boolean {
  if (!model.battlePetId) return model.petCount > 0;
  return PetHelper.ins.getEmptyAssistPos() !== NO_POSITION && model.hasFreePet;
}

export function commonAttrRedPoint(): void {
  const isWaiting = Object.keys(PetCommonAttrMgr.ins.tempExp).length > 0;
  light(RedPointId.PET_COMMON_ATTR_RED, isWaiting && ConditionMgr.checkCondition(PetValueConfigLO.PET_COMMON_OPEN));
}

export function fetterRedPoint(model: PetModule): void {
  light(
    RedPointId.PET_FETTER,
    model.isOpen && PetTrammelsConfigLO.getAll().some(({ id }) => model.canActivateTrammel(id)),
  );
}

export function rankRedPoint(): void {
  const achievers = PetModule.ins.achModel;
  const rows = PetAchievementConfigLO.getAll().filter(({ baseId }) => PetBaseConfigLO.get(baseId)?.isInRank === 1);
  light(
    RedPointId.PET_RANK,
    rows.some(({ id, baseId }) => achievers?.getDrawState(baseId, id) === DrawState.CLAIMABLE),
  );
}

/** What can be done for one companion; `writes` lights the points of its window. Only stars count outside the lineup. */
export function singleRedPoints(model: PetModule, pet: PetVo, writes: boolean): boolean {
  const { isBattle } = pet;
  const points = [
    [RedPointId.PET_BASEINFO, isBattle && pet.canUpgrade],
    [RedPointId.PET_UPSTAR, model.canUpStar(pet)],
    [RedPointId.PET_BAPTIZE, isBattle && model.canWash(pet)],
    [RedPointId.PET_SOUL_RED, isBattle && model.isOpenSoul() && pet.isCanSoul],
  ] as const;
  if (writes) for (const [id, isOn] of points) light(id, isOn);
  return points.some(([, isOn]) => isOn);
}
