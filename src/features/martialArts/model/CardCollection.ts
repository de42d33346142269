import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { SystemModule } from '#model/system/SystemModule';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsEquipSmeltConfigLO } from '#tables/martialArts/MartialArtsEquipSmeltConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import type { MartialArtsLoginInfo, SlotMap } from '../records';
import type { FilledSlot } from './battleSkills';
import { CardLevels } from './CardLevels';
import { completeLoginInfo } from './completeLoginInfo';
import { ALL, isAssistType, overviewKeyOf, SPECIAL } from './MartialArtsType';
import { MartialArtsUtil } from './MartialArtsUtil';
import type { MartialArtsVoData } from './MartialArtsVoData';
import { type OverviewEntry, overviewOf } from './overview';

function enter<Key>(index: Map<Key, number[]>, key: Key, id: number): void {
  const ids = index.get(key);
  if (ids) ids.push(id);
  else index.set(key, [id]);
}

function strike<Key>(index: Map<Key, number[]>, key: Key, id: number): void {
  const rest = index.get(key)?.filter((each) => each !== id) ?? [];
  if (rest.length > 0) index.set(key, rest);
  else index.delete(key);
}

/** The half of the model that only answers: which cards there are, where they stand, and what there has been. */
export abstract class CardCollection extends BaseModule {
  loginInfo = completeLoginInfo(undefined);
  private readonly cardById = new Map<number, MartialArtsVoData>();
  private readonly idsByBaseId = new Map<number, number[]>();
  /** The type "ALL" holds every card. */
  private readonly idsByType = new Map<string, number[]>();
  private readonly overviews = new Map<string, readonly OverviewEntry[]>();
  private deployed: readonly MartialArtsVoData[] | undefined;
  protected readonly levels = new CardLevels(() => this.cards);
  private _featureDistinguishCondition = false;
  private _highStarCondition = false;

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.MARTIAL_ARTS_ENTER);
  }

  onekeyUpgradIsOpen(): boolean {
    return ConditionMgr.checkCondition(MartialArtsValueConfigLO.ONE_KEY_UPGRAD_CONDITIONID);
  }

  /** Whether features have their newer values. This and the next are found out once, at the login. */
  featureDistinguishCondition(): boolean {
    return this._featureDistinguishCondition;
  }

  /** Whether the server is old enough to know all stars. */
  highStarCondition(): boolean {
    return this._highStarCondition;
  }

  martialArtsVoToOnlyId(onlyId: number | undefined): MartialArtsVoData | undefined {
    return onlyId === undefined ? undefined : this.cardById.get(onlyId);
  }

  /** All cards in the order in which they came. */
  get cards(): MartialArtsVoData[] {
    return [...this.cardById.values()];
  }

  /** The cards of these ids that are still owned. */
  cardsOf(onlyIds: readonly number[] | undefined): MartialArtsVoData[] {
    return onlyIds?.flatMap((id) => this.cardById.get(id) ?? []) ?? [];
  }

  martialArtsOnlyIds(): number[] {
    return [...this.cardById.keys()];
  }

  martialArtsBaseIds(): number[] {
    return [...this.idsByBaseId.keys()];
  }

  martialArtsOnlyIdsToType(type: string): readonly number[] | undefined {
    return this.idsByType.get(type);
  }

  martialArtsOnlyIdsToBaseId(baseId: number): readonly number[] | undefined {
    return this.idsByBaseId.get(baseId);
  }

  /** The other cards of a kind and star that may be spent as an extra cost. */
  getMartialArtsOnlyIds(baseId: number, star: number, exceptId?: number): number[] {
    return this.cardsOf(this.idsByBaseId.get(baseId))
      .filter((card) => card.onlyId !== exceptId && card.star === star && !card.isWear() && card.isNoActiveStyle())
      .map((card) => card.onlyId);
  }

  get mainSlot2Id(): Readonly<SlotMap> {
    return this.loginInfo.mainSlot2Id;
  }

  get assistSlot2Id(): Readonly<SlotMap> {
    return this.loginInfo.assistSlot2Id;
  }

  /** The filled slots by rising id. A slot that names no card is free. */
  filledSlots(slots: Readonly<SlotMap>): FilledSlot[] {
    return Object.entries(slots).flatMap(([slotId, onlyId]) => {
      const card = this.cardById.get(onlyId);
      return card ? { slotId: Number(slotId), card } : [];
    });
  }

  /** The main slots, then the assist slots. */
  deployedCards(): readonly MartialArtsVoData[] {
    this.deployed ??= this.cardsOf([...Object.values(this.mainSlot2Id), ...Object.values(this.assistSlot2Id)]);
    return this.deployed;
  }

  deployOnlyIds(): number[] {
    return this.deployedCards().map((card) => card.onlyId);
  }

  deployBaseIds(): number[] {
    return this.deployedCards().map((card) => card.baseId);
  }

  isDeploy(): boolean {
    return this.deployedCards().length > 0;
  }

  checkWear(onlyId: number): boolean {
    return this.deployedCards().some((card) => card.onlyId === onlyId);
  }

  /** The filters of the overview: the types, with one entry for all assist types. */
  specialTypes(): string[] {
    return [...new Set(MartialArtsTypeConfigLO.getAll().map(({ id }) => overviewKeyOf(id)))];
  }

  /** The overview of a type, of `SPECIAL` or of `ALL`. */
  overViewMartialArtsVos(key: string): readonly OverviewEntry[] {
    let entries = this.overviews.get(key);
    if (!entries) {
      const types =
        key === SPECIAL
          ? MartialArtsTypeConfigLO.getAll()
              .map(({ id }) => id)
              .filter(isAssistType)
          : [key];
      entries = overviewOf(types.flatMap((type) => this.cardsOf(this.idsByType.get(type))));
      this.overviews.set(key, entries);
    }
    return entries;
  }

  /** Cards of these types have changed; of all, without a list. */
  resetOverData(types?: readonly string[]): void {
    if (!types) this.overviews.clear();
    else for (const key of [ALL, ...types, ...types.map(overviewKeyOf)]) this.overviews.delete(key);
  }

  /** The kinds whose entry in the handbook is activated. */
  haveMartialArtsCount(): number {
    const { historyStars, handbooks } = this.loginInfo;
    return Object.keys(historyStars).filter((baseId) => baseId in handbooks).length;
  }

  handbookTotalNum(): number {
    return MartialArtsConfigLO.getMulti(['hideHandBook'], [0]).length;
  }

  /** The kinds that have had this star. */
  historyStarNum(star: number): number {
    return this.kindsThatReached(star).length;
  }

  historyJueXueNum(star: number): number {
    return this.kindsThatReached(star).filter((baseId) => MartialArtsConfigLO.get(baseId)?.isGreat).length;
  }

  campHistoryLv(baseId: number): number {
    return this.loginInfo.campHistoryLv[baseId] ?? 0;
  }

  cultivationHistoryLv(baseId: number): number {
    return this.loginInfo.cultivationHistoryLv[baseId] ?? 0;
  }

  martialArtsMaxLevel(): number {
    return this.levels.all[0] ?? 0;
  }

  rangelevel(): number {
    return MartialArtsValueConfigLO.MARTIAL_ARTS_LEVEL_RANGE;
  }

  getTogetherLevel(): number {
    return this.levels.together;
  }

  get AcivimentPlayersData() {
    return this.loginInfo.achievementInfos;
  }

  get drawAchievement() {
    return this.loginInfo.drawAchievement;
  }

  get equipSmeltLevel(): number {
    return this.loginInfo.equipSmeltLevel;
  }

  get equipSmeltExp(): number {
    return this.loginInfo.equipSmeltExp;
  }

  get curEquipSmeltLo() {
    return this.equipSmeltLo(this.equipSmeltLevel);
  }

  equipSmeltLo(level: number) {
    return MartialArtsEquipSmeltConfigLO.get(level);
  }

  /** What smelting gives, now and at the next level. */
  showEquipSmeltAttrs(): readonly AttrValue[] {
    const next = this.equipSmeltLo(this.equipSmeltLevel + 1);
    return MartialArtsUtil.attrAddValue(this.curEquipSmeltLo?.fixedValues, next?.fixedValues);
  }

  protected startOver(info: Partial<MartialArtsLoginInfo> | undefined): void {
    this.loginInfo = completeLoginInfo(info);
    for (const card of this.cardById.values()) card.recover();
    for (const index of [this.cardById, this.idsByBaseId, this.idsByType, this.overviews]) index.clear();
    this.forgetDeployed();
  }

  protected findOutConditions(): void {
    const { FEATURE_DISTINGUISH_CONDITION_ID, UPGRADE_STAR_SPLIT = '' } = MartialArtsValueConfigLO;
    this._featureDistinguishCondition = ConditionMgr.checkCondition(FEATURE_DISTINGUISH_CONDITION_ID);
    this._highStarCondition =
      new Date(UPGRADE_STAR_SPLIT.replaceAll('-', '/')).getTime() > (SystemModule.ins.systemOpen ?? 0);
  }

  protected addCard(card: MartialArtsVoData): void {
    const known = this.cardById.get(card.onlyId);
    if (known) this.removeCard(known);
    this.cardById.set(card.onlyId, card);
    enter(this.idsByBaseId, card.baseId, card.onlyId);
    for (const key of [ALL, card.type]) enter(this.idsByType, key, card.onlyId);
    this.forgetDeployed();
  }

  protected removeCard(card: MartialArtsVoData): void {
    this.cardById.delete(card.onlyId);
    strike(this.idsByBaseId, card.baseId, card.onlyId);
    for (const key of [ALL, card.type]) strike(this.idsByType, key, card.onlyId);
    card.recover();
    this.forgetDeployed();
  }

  protected forgetDeployed(): void {
    this.deployed = undefined;
  }

  private kindsThatReached(star: number): string[] {
    return Object.entries(this.loginInfo.historyStars).flatMap(([baseId, highest]) => (highest >= star ? baseId : []));
  }
}
