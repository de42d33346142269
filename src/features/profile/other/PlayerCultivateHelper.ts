import { UiId } from '#framework/UiId';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';

/** The systems that a profile shows, in their order. */
export const PlayerCultivateType = {
  WING: 'WING',
  PET: 'PET',
  /** Immortals. */
  IMMOM: 'IMMOM',
  EQUIPMENT: 'EQUIPMENT',
  DARTS: 'DARTS',
} as const;
export type PlayerCultivateType = keyof typeof PlayerCultivateType;

/** One wing, companion or the like. */
interface Unit {
  /** Nothing when its row is missing. */
  picture: string | undefined;
  /** What it is compared by, the weightiest first. */
  marks: readonly number[];
}

interface System {
  uiId: UiId;
  defaultPicture: string;
  unitsOf(info: OtherPlayerInfo): Unit[];
}

const SYSTEMS: Record<PlayerCultivateType, System> = {
  WING: {
    uiId: UiId.WING,
    defaultPicture: 'yuan_3503',
    unitsOf({ wingInfo }) {
      const row = wingInfo && WingSkinConfigLO.get(wingInfo.skinId);
      return wingInfo ? [{ picture: row ? `yuan_${row.modelId}` : undefined, marks: [] }] : [];
    },
  },
  PET: {
    uiId: UiId.PET,
    defaultPicture: 'yuan_5503',
    unitsOf({ petShowInfoVo: pets }) {
      // The server doesn't tell the stage of the companion who fights.
      const fighting = pets?.battlePet ? [{ ...pets.battlePet, stageLv: -1 }] : [];
      return [...fighting, ...Object.values(pets?.assistPets ?? {})].map(({ baseId, stageLv, level }) => {
        const row = PetBaseConfigLO.get(baseId);
        return { picture: row && `yuan_${row.model}`, marks: [row?.quality ?? -1, stageLv, level] };
      });
    },
  },
  IMMOM: {
    uiId: UiId.IMMORTAL,
    defaultPicture: 'yuan_7502',
    unitsOf: ({ immortalVos }) =>
      (immortalVos ?? []).map(({ configId, level }) => {
        const row = ImmortalBaseConfigLO.get(configId);
        return { picture: row && `yuan_${row.id}`, marks: [row?.quality ?? -1, level] };
      }),
  },
  EQUIPMENT: {
    uiId: UiId.EQUIPMENT,
    defaultPicture: 'zhenbao_91311',
    unitsOf: ({ equipmentMap }) =>
      Object.values(equipmentMap ?? {}).map(({ configId, level, refineLevel }) => {
        const row = EquipmentBaseConfigLO.get(configId);
        return { picture: row?.icon, marks: [row?.quality ?? -1, level, refineLevel] };
      }),
  },
  DARTS: {
    uiId: UiId.WEAPON,
    defaultPicture: 'normal_img_aqicon_8501',
    unitsOf: ({ dartsThumbnailMap }) =>
      Object.values(dartsThumbnailMap ?? {}).map(({ baseId, level }) => {
        const row = DartsConfigLO.get(baseId);
        return { picture: row && `normal_img_aqicon_${row.id}`, marks: [row?.quality ?? -1, level] };
      }),
  },
};

/** What another player has raised. */
export class PlayerCultivateHelper {
  static getCultivateName(type: PlayerCultivateType): string {
    return UiSettingLO.get(SYSTEMS[type].uiId)?.title.split('|')[0] ?? '';
  }

  /** True when the player lacks the system. */
  static getCultivateState(type: PlayerCultivateType, info: OtherPlayerInfo): boolean {
    return SYSTEMS[type].unitsOf(info).length === 0;
  }

  /** The picture of the player's best unit; of equals the first. */
  static getCultiivateImg(type: PlayerCultivateType, info: OtherPlayerInfo): string {
    if (type === PlayerCultivateType.DARTS && !info.dartsThumbnailMap) return '';
    const { unitsOf, defaultPicture } = SYSTEMS[type];
    return unitsOf(info).sort(betterFirst)[0]?.picture ?? defaultPicture;
  }
}

function betterFirst(a: Unit, b: Unit): number {
  return b.marks.map((mark, at) => mark - (a.marks[at] ?? 0)).find((lead) => lead !== 0) ?? 0;
}
