import { SuperPetModule } from '#features/superPet/model/SuperPetModule';
import type { SuperPetVoData } from '#features/superPet/model/SuperPetVoData';
import type { Id } from '#framework/requests/Commands';
import type { AttrSums } from '#model/attribute/AttrValue';
import { ClaimState } from '#model/claim/ClaimState';
import { Thresholds } from '#model/claim/Thresholds';
import type { TableRow } from '#tables/core/TableRow';
import { PDPetTypeConfigLO } from '#tables/petDungeon/PDPetTypeConfigLO';
import { PetDungeonAchieveConfigLO } from '#tables/petDungeon/PetDungeonAchieveConfigLO';
import { PetDungeonAttrConfigLO } from '#tables/petDungeon/PetDungeonAttrConfigLO';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { attrLevel, attrRow, attrTypes, calculateBaseAttrs, getTotalAttrs } from '../attributes';
import type { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';
import type { Life } from '../records';

export type ScoreRow = TableRow<typeof PetDungeonAttrScoreConfigLO>;

/** What an upgrade has unlocked, to be shown one by one: the buffs first, then the stage. */
export interface Unlocked {
  buffLos: ScoreRow[];
  upStageData?: { preStageLo: ScoreRow | undefined; curStageLo: ScoreRow; preAttrs: AttrSums; curAttrs: AttrSums };
}

/** What the player raises between the runs: attributes, achievements, and the pet that goes along. */
export class PetDungeonCultivateMgr {
  readonly achievements = new Thresholds({
    rows: () => PetDungeonAchieveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.info.historyLv,
    drawn: () => this.info.drawAchieveIds,
  });

  constructor(private readonly model: PetDungeonModule) {}

  private get info() {
    return this.model.info;
  }

  // Attributes

  attrTypes(): string[] {
    return attrTypes();
  }

  attrLv(type: string): number {
    return attrLevel(this.info, type);
  }

  /** The attribute's value at its level, and the price of the next one. */
  attrLvLo(type: string) {
    return attrRow(type, this.attrLv(type));
  }

  isMaxLevel(type: string): boolean {
    const levels = PetDungeonAttrConfigLO.getMulti(['attrType'], [type]).map(({ level }) => level);
    return this.attrLv(type) >= Math.max(0, ...levels);
  }

  attrLvRedPoint(): boolean {
    return attrTypes().some((type) => !this.isMaxLevel(type) && this.attrLvLo(type)?.costItem?.isEnough());
  }

  /** Nothing comes back when the upgrade has unlocked nothing. */
  updateUpgradeAttr(type: string, { curHp, maxHp }: Life): Unlocked | undefined {
    const { info, model } = this;
    const [scoreBefore, attrsBefore] = [info.attrScore, getTotalAttrs(info)];
    const level = this.attrLv(type);
    info.attrScore += attrRow(type, level)?.costItem?.amount ?? 0;
    info.attr2Lv = { ...info.attr2Lv, [type]: level + 1 };
    model.run.updateCurHp(curHp, maxHp);
    model.run.values.checkBaseAttrsChanged();
    model.updateModel(PetDungeonMsg.ATTR_UPGRADE);

    const buffLos = PetDungeonAttrScoreConfigLO.getAll().filter(
      ({ id, buffId }) => buffId && id > scoreBefore && id <= info.attrScore,
    );
    const [preStageLo, curStageLo] = [stageAt(scoreBefore), stageAt(info.attrScore)];
    if (!curStageLo || curStageLo === preStageLo) return buffLos.length > 0 ? { buffLos } : undefined;
    const preAttrs = calculateBaseAttrs(attrsBefore);
    const curAttrs = calculateBaseAttrs(getTotalAttrs(info));
    return { buffLos, upStageData: { preStageLo, curStageLo, preAttrs, curAttrs } };
  }

  // The pet

  /** The pet that goes along, if any. Without one the id is 0 or -1, which no pet has. */
  get pet(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getPetVoById(this.info.petId ?? 0);
  }

  /** The pets to choose from: the one that goes along, then the first of each other kind. */
  petList(): SuperPetVoData[] {
    const { pet } = this;
    const kinds = new Map<number, SuperPetVoData>();
    for (const each of [...(pet ? [pet] : []), ...SuperPetModule.ins.getAllPets()]) {
      if (!kinds.has(each.baseId)) kinds.set(each.baseId, each);
    }
    return [...kinds.values()];
  }

  updateSelectPet(petId: Id): void {
    this.info.petId = petId;
    this.model.updateModel(PetDungeonMsg.UPDATE_DEPLOY_PET);
  }

  /** How many rewards a run may bring home. */
  getPackSize(): number {
    return (
      PetDungeonValueConfigLO.SELECT_REWARD_AMOUNT + (PDPetTypeConfigLO.get(this.pet?.baseId ?? 0)?.addPackSize ?? 0)
    );
  }

  // Achievements

  canDrawAchieve(id: number): boolean {
    const row = PetDungeonAchieveConfigLO.get(id);
    return !!row && this.achievements.stateOf(row) === ClaimState.CLAIMABLE;
  }

  achieveRedPoint(): boolean {
    return this.achievements.due.length > 0;
  }

  updateDrawAchievementReward(id: number): void {
    this.info.drawAchieveIds = [...new Set(this.info.drawAchieveIds).add(id)];
    this.model.updateModel(PetDungeonMsg.ACHIEVE_DRAW);
  }
}

/** The stage that a score has reached. */
function stageAt(score: number): ScoreRow | undefined {
  return PetDungeonAttrScoreConfigLO.getAll()
    .filter(({ id, attrs }) => attrs && id <= score)
    .at(-1);
}
