import { DartsModule } from '#features/darts/DartsModule';
import type { DartsVoData } from '#features/darts/DartsVoData';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import type { ImmortalVoData } from '#features/immortal/ImmortalVoData';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { PetModule } from '#features/pet/model/PetModule';
import type { PetVo } from '#features/pet/model/PetVo';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { LineupPresetSettingLO } from '#tables/lineup/LineupPresetSettingLO';
import type { LineupPreset } from './LineupPreset';
import { LineupTabType } from './LineupTabType';

export const DEFAULT_LINEUP_NUM = 3;

/** The kinds that are left out while their function is closed, unless the preset or its row says otherwise. */
const FUNCTIONS = [
  [LineupTabType.PET, UiId.PET],
  [LineupTabType.IMMORTAL, UiId.IMMORTAL],
  [LineupTabType.WEAPON, UiId.WEAPON],
] as const;

export function presetRowOf(typeName: string) {
  const row = LineupPresetSettingLO.get(typeName);
  if (!row) App.log.error(`无效的预设配置：${typeName}`);
  return row;
}

function bestFirst<Fighter>(fighters: readonly Fighter[], qualityOf: (fighter: Fighter) => number): Fighter[] {
  return [...fighters].sort((a, b) => qualityOf(b) - qualityOf(a));
}

function cardsToChoose(isAssist: boolean, type: string): MartialArtsVoData[] {
  const cards = MartialArtsModule.ins.cardsOf(MartialArtsDeployMgr.ins.deployMartialArtsIds(isAssist, type));
  return bestFirst(cards, (card) => card.starQuality);
}

/** Answers every count and list of the editor, as the preset in use wants them. */
@SingletonM
export class LineupPresetMiddleware {
  declare static readonly ins: LineupPresetMiddleware;

  /** The preset in use. It stays here when the editor has closed. */
  middleware: LineupPreset | undefined;

  setMiddleware(preset: LineupPreset): void {
    this.middleware = preset;
  }

  get lineupNum(): number {
    return this.middleware?.lineupNum || (this.row?.lineupNum ?? DEFAULT_LINEUP_NUM);
  }

  get excludes(): readonly string[] {
    if (this.middleware?.excludes) return this.middleware.excludes;
    const { row } = this;
    if (row) return row.excludes ?? [];
    return FUNCTIONS.flatMap(([kind, uiId]) => (MainUIMgr.ins.checkFun(uiId) ? [] : kind));
  }

  /** The cards to choose from, of one type of martial arts or of `ALL`. */
  getMainMA(type: string): MartialArtsVoData[] {
    const cards = cardsToChoose(false, type);
    return this.middleware?.onGetMainMA?.(type, cards) ?? cards;
  }

  getSubMA(type: string): MartialArtsVoData[] {
    const cards = cardsToChoose(true, type);
    return this.middleware?.onGetSubMA?.(type, cards) ?? cards;
  }

  getPets(): PetVo[] {
    const pets = bestFirst(PetModule.ins.getPets(), (pet) => pet.quality);
    return this.middleware?.onGetPets?.(pets) ?? pets;
  }

  getImmortal(): ImmortalVoData[] {
    const unlocked = ImmortalModule.ins.immortalVos.filter((immortal) => immortal.isUnlock);
    const immortals = bestFirst(unlocked, ({ lo }) => lo.quality);
    return this.middleware?.onGetImmortal?.(immortals) ?? immortals;
  }

  getDarkArts(): DartsVoData[] {
    const weapons = bestFirst(DartsModule.ins.weapons, ({ lo }) => lo.quality);
    return this.middleware?.onGetDarkArts?.(weapons) ?? weapons;
  }

  /** Called when the editor has closed. */
  clear(): void {
    this.middleware?.onExit?.();
  }

  private get row() {
    return this.middleware && presetRowOf(this.middleware.lineupType.name);
  }
}
