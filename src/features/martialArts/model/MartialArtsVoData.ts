import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import type { MartialArtsEquipVoData } from '#features/martialArtsEquip/model/MartialArtsEquipVoData';
import { App } from '#framework/App';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { MartialArtsLevelCostConfigLO } from '#tables/martialArts/MartialArtsLevelCostConfigLO';
import { MartialArtsSkinConfigLO } from '#tables/martialArts/MartialArtsSkinConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { MartialArtsCampVoData } from '../camp/MartialArtsCampVoData';
import { MartialArtsCultivationOutsideVoData } from '../cultivation/MartialArtsCultivationOutsideVoData';
import { MartialArtsUpgradVoData } from '../growth/level/MartialArtsUpgradVoData';
import { MartialArtsStarVoData } from '../growth/star/MartialArtsStarVoData';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import type { CampInfo, CardRecord } from '../records';
import { MartialArtsSkinMgr } from '../skin/MartialArtsSkinMgr';
import { fightOf, filterBaseAttrs, ratedAttrs, type ShownAttrs, shownAttrsOf, starRows, sumsOf } from './cardAttrs';
import { MartialArtsCard } from './MartialArtsCard';
import { MartialArtsModule } from './MartialArtsModule';
import { isAssistType } from './MartialArtsType';
import { type RefineMasterRow, refineMasterCount, refineMasterOf } from './refineMaster';
import { MartialArtsConfig } from './rows/MartialArtsConfig';
import type { CampLevelRow, StyleTypeRow } from './rows/rowTypes';
import { mergeSkillMaps, type SkillMap } from './skillMaps';

/**
 * One card: the server's record and all that follows from it. A card that is only shown, such as another player's,
 * is not in the model and has none of the player's skins, moves, gemstones or camps, whatever its id.
 */
export class MartialArtsVoData extends MartialArtsCard {
  readonly upgradVo = new MartialArtsUpgradVoData(this);
  readonly starVo = new MartialArtsStarVoData(this);
  readonly cultivationVo = new MartialArtsCultivationOutsideVoData(this);
  readonly campVo = new MartialArtsCampVoData(this);
  /** The fight power before the last change. */
  oldFight = 0;
  private shownAttrs: ShownAttrs | undefined;
  private isGone = false;

  private constructor(private _vo: CardRecord) {
    super();
  }

  /** A star or stage that the tables don't know becomes their last. */
  static creatVo(record: CardRecord): MartialArtsVoData {
    const stars = starRows(record.baseId);
    if (!stars.some(({ star }) => star === (record.star ?? 0))) record.star = stars.at(-1)?.star ?? record.star;
    if (!MartialArtsStageCostConfigLO.has(record.stage ?? 0)) {
      record.stage = MartialArtsStageCostConfigLO.getLast()?.id ?? record.stage;
    }
    return new MartialArtsVoData(record);
  }

  get onlyId(): number {
    return this._vo.id;
  }

  get baseId(): number {
    return this._vo.baseId;
  }

  get level(): number {
    return this._vo.level;
  }

  get stage(): number {
    return this._vo.stage ?? 0;
  }

  get star(): number {
    return this._vo.star ?? 0;
  }

  get tierLv(): number {
    return this._vo.tierLv ?? 0;
  }

  get equipIds(): Readonly<Record<number, number>> {
    return this._vo.equipIds ?? {};
  }

  /** Cultivation materials by their slot. */
  get materialMap(): Readonly<Record<number, number>> {
    return this._vo.materialIds ?? {};
  }

  get material2Num(): Readonly<Record<number, number>> {
    return this._vo.material2Num ?? {};
  }

  get campInfo(): CampInfo | undefined {
    return this.isOwned ? MartialArtsModule.ins.loginInfo.campInfoMap[this.onlyId] : this._vo.campInfo;
  }

  get starQuality(): number {
    return MartialArtsConfig.starQuality(this.star);
  }

  /** Whether the card is the player's own, and still in the collection. */
  get isOwned(): boolean {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.onlyId) === this;
  }

  /** Whether the card has left the collection, or new login data have replaced it. */
  isRecover(): boolean {
    return this.isGone;
  }

  recover(): void {
    this.isGone = true;
  }

  isWear(): boolean {
    return this.isOwned && MartialArtsModule.ins.checkWear(this.onlyId);
  }

  /** Another card of its kind is deployed. */
  isWearSameBaseId(): boolean {
    return !this.isWear() && MartialArtsModule.ins.deployBaseIds().includes(this.baseId);
  }

  isAssist(): boolean {
    return isAssistType(this.battleType);
  }

  isInitStar(): boolean {
    return this.star === this.baseLo.defaultQualityLo?.id;
  }

  isHaveFeature(): boolean {
    return this.featureLos().length > 0;
  }

  isNeverCultivate(): boolean {
    return this.cultivationVo.isNeverCultivate();
  }

  isNeverCamp(): boolean {
    return this.campVo.isNeverCamp();
  }

  /** Cultivated, given a gemstone style or raised in a camp: too dear to be offered as material. */
  isTrained(): boolean {
    return !this.isNeverCultivate() || !this.isNoActiveStyle() || !this.isNeverCamp();
  }

  /** A card below the level that the best five share grows as if it had that level. */
  get canTogetherLevel(): boolean {
    return (
      this.isOwned &&
      !this.isAssist() &&
      ConditionMgr.checkCondition(MartialArtsValueConfigLO.TOGETHER_OPEN_CONDITION) &&
      MartialArtsModule.ins.getTogetherLevel() > this.level
    );
  }

  get togetherLevel(): number {
    return this.canTogetherLevel ? MartialArtsModule.ins.getTogetherLevel() : 1;
  }

  override get effectiveLevel(): number {
    return this.canTogetherLevel ? this.togetherLevel : this.level;
  }

  redPoint(): boolean {
    return (
      this.isWear() &&
      (this.upgradVo.upgradRed() ||
        this.zhaoshiRed() ||
        this.starVo.starRed() ||
        MartialArtsEquipMgr.ins.equipRedPoint(this.onlyId) ||
        GemstoneModule.ins.marGemstoneRed(this) ||
        this.cultivationVo.materialRed() ||
        this.campVo.redPoint() ||
        MartialArtsSkinMgr.ins.hasRedPoint(this.baseId))
    );
  }

  // Changes that the server has accepted

  /** Takes over a whole record: what it leaves out is empty. */
  updateVo(record: CardRecord): void {
    this.oldFight = this.fight;
    this._vo = record;
    this.shownAttrs = undefined;
  }

  updateStage(): void {
    this.change({ stage: this.stage + 1 });
  }

  updateOnekeyLevel(level: number, stage: number): void {
    this.change({ level, stage });
  }

  updateReset(): void {
    this.change(firstLevel());
  }

  /** Takes the card back to how it was drawn. Its camp is refunded with the rest. */
  updateBack(): void {
    delete MartialArtsModule.ins.loginInfo.campInfoMap[this.onlyId];
    this.change({ ...firstLevel(), ...this.uncultivated(), star: starRows(this.baseId)[0]?.star ?? this.star });
  }

  updateCultivateBack(): void {
    this.change(this.uncultivated());
  }

  updateMaterialIds(bySlot: Readonly<Record<number, number>>): void {
    const material2Num = { ...this.material2Num };
    for (const id of Object.values(bySlot)) material2Num[id] = (material2Num[id] ?? 0) + 1;
    this.change({ materialIds: { ...this.materialMap, ...bySlot }, material2Num });
  }

  updateTier(): void {
    this.change({ tierLv: this.tierLv + 1, materialIds: {} });
  }

  updateEquipIds(equipIds: Record<number, number>): void {
    this.change({ equipIds });
  }

  /** Called when something else has changed: what the card wears or belongs to, or what all cards share. */
  updateFight(): void {
    this.oldFight = this.shownAttrs?.fight ?? this.oldFight;
    this.shownAttrs = undefined;
  }

  // Attributes and fight power

  get fight(): number {
    return this.roleShowAttrs().fight;
  }

  roleShowAttrs(): ShownAttrs {
    this.shownAttrs ??= shownAttrsOf(this.showTotalAttrs(), this.calcAddFight());
    return this.shownAttrs;
  }

  /** The card's attributes with those of all owned moves, whichever card wears them. */
  showTotalAttrs(personal = this.getPersonAttr()): AttrValue[] {
    return [...this.getTotalAttrs(personal), ...(this.isOwned ? MartialArtsZhaoshiMgr.ins.getAttr() : [])];
  }

  /** What it gives the player while it is deployed. */
  getTotalAttrs(personal = this.getPersonAttr()): AttrValue[] {
    return [
      ...personal,
      ...this.equipAttrs(),
      ...this.gemstoneTotalAttrs(),
      ...this.addRateAttrs(personal),
      ...this.cultivationAttrs(personal),
      ...this.campVo.totalAttrs(),
      ...(MartialArtsSkinConfigLO.get(this.skinId() ?? 0)?.wearValues ?? []),
    ];
  }

  /** What the rates of suit, refining and camp add. */
  addRateAttrs(personal: readonly AttrValue[]): AttrValue[] {
    const rates = [
      ...(this.wornPieces()[0]?.suitRateAttrs() ?? []),
      ...(this.refineMasterLo()?.fixedValuesRate ?? []),
      ...this.campVo.totalRateAttrs(),
    ];
    return ratedAttrs(personal, sumsOf(rates));
  }

  /** What the handbook grants for its kind. */
  getTuJianAttrs(): AttrValue[] {
    const star = MartialArtsHandBookMgr.ins.handbookStar(this.baseId);
    return filterBaseAttrs(
      sumsOf(starRows(this.baseId).flatMap((row) => (row.star <= star && row.handbookValues) || [])),
    );
  }

  /** Gemstones and their style add a share of its own fight power. */
  calcAddFight(): number {
    if (!this.isOwned) return 0;
    const rows = [
      GemstoneModule.ins.marStyleLO(this.onlyId),
      ...GemstoneModule.ins.stock.wornBy(this.onlyId).map((gem) => gem.levelLo),
    ];
    const share = rows.reduce((sum, row) => sum + (row?.addPerFight ?? 0), 0);
    return share && Math.floor(share * fightOf(this.getPersonAttr()));
  }

  // Moves

  /** Its own skills and those that its moves lend it. */
  getLineupSkillMap(): SkillMap {
    const lent = this.isOwned ? MartialArtsZhaoshiMgr.ins.zhaoshiSkillTag2Lv(this.onlyId) : [];
    return mergeSkillMaps([this.ownSkillMap(), ...lent]);
  }

  wearZhaoshiId(): readonly number[] {
    return this.isOwned ? MartialArtsZhaoshiMgr.ins.zhaoshiWearBaseIds(this.onlyId) : [];
  }

  isWearZhaoshi(): boolean {
    return this.wearZhaoshiId().length > 0;
  }

  zhaoshiRed(): boolean {
    const moves = MartialArtsZhaoshiMgr.ins;
    return (
      moves.checkIsShowZhaoshi(this.battleType) &&
      moves.checkIsShowZhaoshiFunc() &&
      moves.martialArtsZhaoshiRed(this.onlyId)
    );
  }

  // Equipment

  wornPieces(): MartialArtsEquipVoData[] {
    if (!this.isOwned) return [];
    return Object.values(this.equipIds).flatMap((id) => MartialArtsEquipMgr.ins.equipVoToOnlyId(id) ?? []);
  }

  isWearEquip(): boolean {
    return Object.values(this.equipIds).some(Boolean);
  }

  isWearEquipFull(): boolean {
    return MartialArtsEquipTypeConfigLO.getAll().every(({ id }) => this.equipIds[id]);
  }

  refineMasterLo(): RefineMasterRow | undefined {
    return refineMasterOf(this.wornPieces());
  }

  refineMasterNum(): number {
    return refineMasterCount(this.wornPieces());
  }

  isCanOnekeyRefine(showTip = false): boolean {
    const unfinished = this.wornPieces().filter((piece) => !piece.isLevelLimit());
    if (unfinished.some((piece) => piece.refineRedPoint())) return true;
    if (showTip && unfinished.length > 0) App.tips.toast('材料不足，无法一键强化');
    return false;
  }

  isCanUpStageZhiyin(): boolean {
    return this.wornPieces().some((piece) => piece.isCanUpStageZhiyin());
  }

  isCanUpQualityZhiyin(): boolean {
    return this.wornPieces().some((piece) => piece.isCanUpQualityZhiyin());
  }

  // Gemstones

  gemstoneAttrs(): readonly AttrValue[] {
    return this.ownGemstones?.marWearGemstoneAttrs(this.onlyId) ?? [];
  }

  gemstoneTotalAttrs(): AttrValue[] {
    return [...this.gemstoneAttrs(), ...(this.ownGemstones?.marStyleAttrs(this.onlyId) ?? [])];
  }

  isNoActiveStyle(): boolean {
    return !this.ownGemstones?.gemstoneStyleInfo(this.onlyId);
  }

  /** The style that it has chosen, active or not. */
  selectStyleLo(): StyleTypeRow | undefined {
    const style = this.ownGemstones?.gemstoneStyleInfo(this.onlyId);
    return style && GemstoneStyleTypeConfigLO.get(style.baseId);
  }

  styleLo(): StyleTypeRow | undefined {
    const style = this.ownGemstones?.gemstoneStyleInfo(this.onlyId);
    return style?.active ? styleTypeOf(style.baseId, style.curLevel) : undefined;
  }

  // Pictures: with a skin's id they are a preview of that skin

  skinId(): number | undefined {
    return this.isOwned ? MartialArtsSkinMgr.ins.wearSkinId(this.onlyId) : undefined;
  }

  kapaiIcon(skinId?: number): string {
    return this.baseLo.hkapaiIcon(...this.look(skinId));
  }

  kapaiSpine(skinId?: number): string {
    return this.baseLo.hkapaiSpine(...this.look(skinId));
  }

  minKapaiIcon(skinId?: number): string {
    return this.baseLo.vMinKapaiIcon(...this.look(skinId));
  }

  squareKapaiIcon(skinId?: number): string {
    return this.baseLo.squareKapaiIcon(...this.look(skinId));
  }

  kapaiNameIcon(skinId?: number, checkCondition = true): string {
    return this.baseLo.hNameIcon(...this.look(skinId), checkCondition);
  }

  nameLiuGuangSpine(skinId?: number, checkCondition = true): string {
    return this.baseLo.nameLiuGuangSpine(...this.look(skinId), checkCondition);
  }

  get minKapaiNameIcon(): string {
    return this.baseLo.minKapaiNameIcon;
  }

  /** Either a skin or the camp decides how it looks. */
  private look(previewId?: number): [camp: CampLevelRow | undefined, skinId: number | undefined] {
    const skin = MartialArtsSkinConfigLO.get(previewId || this.skinId() || 0);
    if (skin && (previewId || !skin.isInit)) return [undefined, skin.id];
    return [this.campVo.isShowCamp() ? this.campVo.campLvLo() : undefined, undefined];
  }

  private get ownGemstones() {
    return this.isOwned ? GemstoneModule.ins : undefined;
  }

  /** The suit counts once, however many of its pieces are worn. */
  private equipAttrs(): AttrValue[] {
    const pieces = this.wornPieces();
    return [
      ...(pieces[0]?.suitAttrs() ?? []),
      ...pieces.flatMap((piece) => piece.totalAttrs()),
      ...(refineMasterOf(pieces)?.fixedValues ?? []),
    ];
  }

  private cultivationAttrs(personal: readonly AttrValue[]): AttrValue[] {
    if (!this.cultivationVo.isOpen()) return [];
    const materials = this.cultivationVo.material2Attrs();
    return [...materials, ...ratedAttrs([...personal, ...materials], this.cultivationVo.material2RateAttrs())];
  }

  private uncultivated(): Partial<CardRecord> {
    return { tierLv: this.cultivationVo.minCultivateLo?.level ?? 0, materialIds: {}, material2Num: {} };
  }

  private change(fields: Partial<CardRecord>): void {
    this.updateVo({ ...this._vo, ...fields });
  }
}

/** Nothing for a style that has no such level. */
export function styleTypeOf(baseId: number, level = 0): StyleTypeRow | undefined {
  return (
    GemstoneStyleConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]) && GemstoneStyleTypeConfigLO.get(baseId)
  );
}

function firstLevel(): Pick<CardRecord, 'level' | 'stage'> {
  return {
    level: MartialArtsLevelCostConfigLO.getAll()[0]?.id ?? 1,
    stage: MartialArtsStageCostConfigLO.getAll()[0]?.id ?? 1,
  };
}
