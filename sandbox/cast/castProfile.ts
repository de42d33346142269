import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import type { CastMember } from './CastMember';

/** What the profile of a cast member shows. The higher their level, the more systems they have begun. */
export function castProfile({ baseVo, shortId, level, place }: CastMember): OtherPlayerInfo {
  const pick = (table: { getAll(): readonly { id: number }[] }, step = 0) => {
    const all = table.getAll();
    return all[(place + step) % all.length]?.id ?? 0;
  };
  const arts = (isAssist: boolean, count: number) => {
    const kinds = MartialArtsConfigLO.getAll().filter(({ battleType }) => isAssistType(battleType) === isAssist);
    const art = (slot: number) => {
      const baseId = pick({ getAll: () => kinds }, slot);
      const stars = MartialArtsStarConfigLO.getMulti(['baseId'], [baseId]);
      return { baseId, level, star: stars[Math.floor(level / 30)]?.star ?? stars.at(-1)?.star ?? 0 };
    };
    return Object.fromEntries(Array.from({ length: count }, (_, slot) => [slot + 1, art(slot)]));
  };
  const slots = Math.min(5, 1 + Math.floor(level / 20));
  return {
    playerBaseVo: baseVo,
    shortId,
    blockId: HangBlocksSettingLO.getAll()[Math.floor(level / 4)]?.id ?? 1,
    deployInfo: { mainSlotInfos: arts(false, slots), assistSlotInfos: arts(true, slots - 1) },
    petShowInfoVo: level < 20 ? null : { battlePet: { baseId: pick(PetBaseConfigLO), level } },
    equipmentMap: level < 40 ? {} : { 1: { configId: pick(EquipmentBaseConfigLO), level, refineLevel: 0 } },
    dartsThumbnailMap: level < 60 ? {} : { 1: { baseId: pick(DartsConfigLO), level } },
    wingInfo: level < 80 ? null : { skinId: pick(WingSkinConfigLO) },
    immortalVos: level < 100 ? [] : [{ configId: pick(ImmortalBaseConfigLO), level }],
  };
}
