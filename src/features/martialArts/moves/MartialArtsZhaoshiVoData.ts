import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { MartialArtsZhaoShiLvConfigLO } from '#tables/martialArts/MartialArtsZhaoShiLvConfigLO';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { mergeSkillMaps, type SkillMap } from '../model/skillMaps';
import type { MoveRecord } from '../records';
import { MoveState } from './MoveState';
import {
  type MoveLevelRow,
  type MoveQualityRow,
  type MoveRow,
  type MoveStageRow,
  moveLevelRows,
  moveQualityRow,
  moveStageRows,
} from './moveRows';

/** One move. Login data replace it: keep its `baseId`. */
export class MartialArtsZhaoshiVoData {
  constructor(
    readonly baseLo: MoveRow,
    private record: MoveRecord,
  ) {}

  /** The most that a move can become, to be looked at. */
  static atBest(row: MoveRow): MartialArtsZhaoshiVoData {
    const lv = moveLevelRows(row).at(-1)?.level ?? 0;
    return new MartialArtsZhaoshiVoData(row, { zhaoShiId: row.id, lv, stage: moveStageRows(row).at(-1)?.stage ?? 0 });
  }

  get baseId(): number {
    return this.baseLo.id;
  }

  get quality(): number {
    return this.baseLo.quality;
  }

  get level(): number {
    return this.record.lv;
  }

  get stage(): number {
    return this.record.stage;
  }

  /** The card that wears it. */
  get maId(): number | undefined {
    return this.record.maId || undefined;
  }

  get qualityLo(): MoveQualityRow | undefined {
    return moveQualityRow(this.baseLo);
  }

  get curLevelLo(): MoveLevelRow | undefined {
    return MartialArtsZhaoShiLvConfigLO.getMultiOne(['quality', 'level'], [this.quality, this.level]);
  }

  get curStageLo(): MoveStageRow | undefined {
    return this.stageLo(this.stage);
  }

  get maxLevelLo(): MoveLevelRow | undefined {
    return moveLevelRows(this.baseLo).at(-1);
  }

  get maxStageLo(): MoveStageRow | undefined {
    return moveStageRows(this.baseLo).at(-1);
  }

  get isShowStage(): boolean {
    return moveStageRows(this.baseLo).length > 1;
  }

  stageLo(stage: number): MoveStageRow | undefined {
    return MartialArtsZhaoShiStageConfigLO.getMultiOne(['baseId', 'stage'], [this.baseId, stage]);
  }

  martialArtsVo(): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.maId);
  }

  /** What it lends the card that wears it. */
  curSkillData(): SkillMap {
    return mergeSkillMaps([this.baseLo.skillTag2Lv, this.curStageLo?.skillTag2Lv]);
  }

  /** Its attributes as its window lists them: those of the stage stand apart. */
  curAttrs(): AttrValue[] {
    return AttributeMgr.ins.mergeFixedValues([this.baseLo, this.curLevelLo].flatMap((each) => each?.attrs ?? []));
  }

  totalAttrs(): AttrValue[] {
    return [this.baseLo, this.curLevelLo, this.curStageLo].flatMap((each) => each?.attrs ?? []);
  }

  isLevelLimit(): boolean {
    return this.level >= (this.maxLevelLo?.level ?? 0);
  }

  isStageLimit(): boolean {
    return this.stage >= (this.maxStageLo?.stage ?? 0);
  }

  /** With `showTip`, here and in `canUpStage`, a lack opens the ways to get more. */
  canUpLevel(showTip = false): boolean {
    return !this.isLevelLimit() && canPay(this.curLevelLo, showTip);
  }

  canUpStage(showTip = false): boolean {
    return !this.isStageLimit() && canPay(this.curStageLo, showTip);
  }

  zhaoshiState(): MoveState {
    if (this.canUpStage()) return MoveState.UP_STAGE;
    return this.canUpLevel() ? MoveState.UP_LEVEL : MoveState.NONE;
  }

  redPoint(): boolean {
    return this.zhaoshiState() !== MoveState.NONE;
  }

  /** Only for the manager. The cards that wore the move and that wear it work their fight power out anew. */
  updateVo(fields: Partial<MoveRecord>): void {
    this.martialArtsVo()?.updateFight();
    this.record = { ...this.record, ...fields };
    this.martialArtsVo()?.updateFight();
  }
}

function canPay(step: MoveLevelRow | MoveStageRow | undefined, showTip: boolean): boolean {
  return !!step && (step.costItems?.isEnough(showTip) ?? true);
}
