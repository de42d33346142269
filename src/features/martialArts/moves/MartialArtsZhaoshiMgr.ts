import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { offered } from '#model/lateModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { isAssistType } from '../model/MartialArtsType';
import type { SkillMap } from '../model/skillMaps';
import type { MoveLevels, MoveRecord, MoveStages } from '../records';
import { MartialArtsZhaoshiMsg as Msg } from './MartialArtsZhaoshiMsg';
import { MartialArtsZhaoshiVoData } from './MartialArtsZhaoshiVoData';
import { MoveState } from './MoveState';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsZhaoshiMgr: MartialArtsZhaoshiMgr;
  }
}

const GLOWS: Readonly<Record<number, string>> = { 2: 'lan', 3: 'zi', 4: 'cheng', 5: 'hong' };

/** The moves that the player owns, one of each kind, and which card wears which. */
@offered('MartialArtsZhaoshiMgr')
@SingletonM
export class MartialArtsZhaoshiMgr extends Listener {
  declare static readonly ins: MartialArtsZhaoshiMgr;

  private readonly moves = new Map<number, MartialArtsZhaoshiVoData>();
  /** The moves that each card wears, in the order in which they were put on, which is that of its slots. */
  private readonly worn = new Map<number, readonly number[]>();
  private attrs: AttrValue[] | undefined;
  private extraFight: number | undefined;

  /** The clip of the glow around a worn move. */
  static qualityEffectSpine(quality: number): string | undefined {
    return GLOWS[quality];
  }

  initData(records: Record<number, MoveRecord>): void {
    this.moves.clear();
    this.worn.clear();
    for (const record of Object.values(records)) this.newGetZhaoshiVo(record);
    this.attrs = this.extraFight = undefined;
    this.updateModel(Msg.MARTIAL_ARTS_ZAHOSHI);
  }

  zhaoshiBaseIds(): number[] {
    return [...this.moves.keys()];
  }

  zhaoshiVos(): MartialArtsZhaoshiVoData[] {
    return [...this.moves.values()];
  }

  zhaoshiVo(baseId: number | undefined): MartialArtsZhaoshiVoData | undefined {
    return baseId === undefined ? undefined : this.moves.get(baseId);
  }

  zhaoshiWearBaseIds(onlyId: number): readonly number[] {
    return this.worn.get(onlyId) ?? [];
  }

  zhaoshiWearOrNoBaseIds(isWorn: boolean): number[] {
    return this.zhaoshiVos().flatMap(({ baseId, maId }) => (!!maId === isWorn ? baseId : []));
  }

  zhaoshiSkillTag2Lv(onlyId: number): SkillMap[] {
    return this.wornBy(onlyId).map((move) => move.curSkillData());
  }

  isWearOpen(): boolean {
    return ConditionMgr.checkCondition(MartialArtsValueConfigLO.ZHAOSHI_WEAR_CONDITIONID);
  }

  checkIsShowZhaoshiFunc(): boolean {
    return ConditionMgr.checkCondition(MartialArtsValueConfigLO.XINFA_OPEN_CONDITION);
  }

  /** Whether cards of this battle type have slots for moves. */
  checkIsShowZhaoshi(battleType: string): boolean {
    return !isAssistType(battleType);
  }

  martialArtsZhaoshiUnlockNum(onlyId: number): number {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    return card ? MartialArtsZhaoShiSlotConfigLO.getAll().filter((slot) => slot.unlockStar <= card.star).length : 0;
  }

  /** The card has a free slot, and there is a move for it. */
  martialArtsZhaoshiRed(onlyId: number): boolean {
    return this.martialArtsZhaoshiUnlockNum(onlyId) > this.zhaoshiWearBaseIds(onlyId).length && this.hasFreeMove();
  }

  hasFreeMove(): boolean {
    return this.zhaoshiVos().some((move) => !move.maId);
  }

  zhaoshiOnekeyState(): MoveState {
    const states = this.zhaoshiVos().map((move) => move.zhaoshiState());
    return [MoveState.UP_STAGE, MoveState.UP_LEVEL].find((state) => states.includes(state)) ?? MoveState.NONE;
  }

  zhaoshiIdsToUpStage(): number[] {
    return this.zhaoshiVos().flatMap((move) => (move.canUpStage() ? move.baseId : []));
  }

  // Attributes and fight power

  /** The attributes of every owned move, worn or not. */
  getAttr(): readonly AttrValue[] {
    this.attrs ??= this.zhaoshiVos().flatMap((move) => move.totalAttrs());
    return this.attrs;
  }

  showTotalAttrs(): AttrValue[] {
    return AttributeMgr.ins.mergeFixedValues(this.getAttr());
  }

  /** What the stages of the moves on deployed cards add beside their attributes. */
  zhaoshiFight(): number {
    const deployed = MartialArtsModule.ins.deployOnlyIds();
    if (deployed.length === 0) return 0;
    this.extraFight ??= deployed
      .flatMap((onlyId) => this.wornBy(onlyId))
      .reduce((sum, move) => sum + (move.curStageLo?.fight ?? 0), 0);
    return this.extraFight;
  }

  clearZhaoshiFight(): void {
    this.extraFight = undefined;
  }

  // Changes that the server has accepted

  writeReward({ contents }: RewardRecord): void {
    if (contents) this.newGetZhaoshiVo(contents);
    this.announce(Msg.MARTIAL_ARTS_ZAHOSHI);
  }

  writeCost({ contents }: RewardRecord): void {
    const move = this.zhaoshiVo(contents?.zhaoShiId);
    if (!move) return;
    this.handOver(move, undefined);
    this.moves.delete(move.baseId);
    this.announce(Msg.MARTIAL_ARTS_ZAHOSHI);
  }

  updateZhaoShiUpLv({ zhaoShi2Lv }: MoveLevels): void {
    for (const [move, lv] of this.ownedOf(zhaoShi2Lv)) move.updateVo({ lv });
    this.announce(Msg.MARTIAL_ARTS_ZAHOSHI_UPGRAD);
  }

  updateZhaoShiUpStage({ zhaoShi2Stage }: MoveStages): void {
    for (const [move, stage] of this.ownedOf(zhaoShi2Stage)) move.updateVo({ stage });
    this.announce(Msg.MARTIAL_ARTS_ZAHOSHI_UPSTAHE);
  }

  updateZhaoShiUse(zhaoShiId2MaId: Record<number, number>): void {
    for (const [move, onlyId] of this.ownedOf(zhaoShiId2MaId)) this.handOver(move, onlyId);
    this.announce(Msg.MARTIAL_ARTS_ZAHOSHI_WEAR_TASKOFF);
  }

  updateZhaoShiTakeOff(baseIds: readonly number[]): void {
    if (baseIds.length === 0) return;
    for (const move of this.movesOf(baseIds)) this.handOver(move, undefined);
    this.announce(Msg.MARTIAL_ARTS_ZAHOSHI_WEAR_TASKOFF);
  }

  /** Called when these cards have left the collection; the server has freed their moves already. */
  martialArtsRecover(onlyIds: readonly number[]): void {
    this.updateZhaoShiTakeOff(onlyIds.flatMap((onlyId) => this.zhaoshiWearBaseIds(onlyId)));
  }

  /** A move that is owned already stays where it is worn; one of an unknown kind is passed over. */
  private newGetZhaoshiVo({ zhaoShiId, lv = 0, stage = 0, maId }: MoveRecord): void {
    const kind = MartialArtsZhaoShiConfigLO.get(zhaoShiId);
    const owned = this.moves.get(zhaoShiId);
    owned?.updateVo({ lv, stage });
    if (owned || !kind) return;
    const move = new MartialArtsZhaoshiVoData(kind, { zhaoShiId, lv, stage });
    this.moves.set(zhaoShiId, move);
    if (maId) this.handOver(move, maId);
  }

  private handOver(move: MartialArtsZhaoshiVoData, onlyId: number | undefined): void {
    const { baseId, maId } = move;
    if (maId)
      this.worn.set(
        maId,
        this.zhaoshiWearBaseIds(maId).filter((id) => id !== baseId),
      );
    if (onlyId) this.worn.set(onlyId, [...this.zhaoshiWearBaseIds(onlyId), baseId]);
    move.updateVo({ maId: onlyId ?? null });
  }

  /** Every card's own fight power counts all moves, so all of them follow any change. */
  private announce(event: Msg): void {
    this.attrs = this.extraFight = undefined;
    MartialArtsModule.ins.resetSkill();
    MartialArtsModule.ins.resetMartialArtsFight();
    AttributeMgr.ins.check(AttrSourceType.ZHAOSHI, true);
    this.updateModel(event);
  }

  private wornBy(onlyId: number): MartialArtsZhaoshiVoData[] {
    return this.movesOf(this.zhaoshiWearBaseIds(onlyId));
  }

  private movesOf(baseIds: readonly number[]): MartialArtsZhaoshiVoData[] {
    return baseIds.flatMap((baseId) => this.moves.get(baseId) ?? []);
  }

  private ownedOf(values: Record<number, number> | undefined): [MartialArtsZhaoshiVoData, number][] {
    return Object.entries(values ?? {}).flatMap(([baseId, value]) => {
      const move = this.moves.get(Number(baseId));
      return move ? [[move, value]] : [];
    });
  }
}
