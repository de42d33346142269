import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import type { CastMember } from './CastMember';

/** The profile of a cast member: the arts that they fight with, and the more systems the higher their level. */
export function castProfile(member: CastMember): OtherPlayerInfo {
  const { baseVo, shortId, level, place } = member;
  const pick = (table: { getAll(): readonly { id: number }[] }) => {
    const all = table.getAll();
    return all[place % all.length]?.id ?? 0;
  };
  const { battleMAInfoVos = [] } = member.fighter().units[0];
  const arts = (isAssist: boolean) =>
    Object.fromEntries(
      battleMAInfoVos.flatMap(({ slotId, baseId, star = 0 }) => {
        const row = MartialArtsConfigLO.get(baseId);
        return row && isAssistType(row.battleType) === isAssist ? [[slotId, { baseId: row.id, level, star }]] : [];
      }),
    );
  return {
    playerBaseVo: baseVo,
    shortId,
    blockId: HangBlocksSettingLO.getAll()[Math.floor(level / 4)]?.id ?? 1,
    deployInfo: { mainSlotInfos: arts(false), assistSlotInfos: arts(true) },
    petShowInfoVo: level < 20 ? null : { battlePet: { baseId: pick(PetBaseConfigLO), level } },
    equipmentMap: level < 40 ? {} : { 1: { configId: pick(EquipmentBaseConfigLO), level, refineLevel: 0 } },
    dartsThumbnailMap: level < 60 ? {} : { 1: { baseId: pick(DartsConfigLO), level } },
    wingInfo: level < 80 ? null : { skinId: pick(WingSkinConfigLO) },
    immortalVos: level < 100 ? [] : [{ configId: pick(ImmortalBaseConfigLO), level }],
  };
}
