import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import type { CastMember } from './CastMember';
import { kindFor, kitOf } from './kitOf';

/** The profile of a cast member: what they fight with, and the more systems the higher their level. */
export function castProfile(member: CastMember): OtherPlayerInfo {
  const { baseVo, shortId, level } = member;
  const { pet, weapon, immortal } = kitOf(member);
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
    petShowInfoVo: pet && { battlePet: pet },
    equipmentMap: level < 40 ? {} : { 1: { configId: kindFor(member, EquipmentBaseConfigLO), level, refineLevel: 0 } },
    dartsThumbnailMap: weapon ? { 1: weapon } : {},
    wingInfo: level < 80 ? null : { skinId: kindFor(member, WingSkinConfigLO) },
    immortalVos: immortal ? [immortal] : [],
  };
}
