import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { offered } from '#model/lateModel';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsSkinConfigLO } from '#tables/martialArts/MartialArtsSkinConfigLO';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsSkinMsg } from './MartialArtsSkinMsg';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsSkinMgr: MartialArtsSkinMgr;
  }
}

export type SkinRow = TableRow<typeof MartialArtsSkinConfigLO>;

/** Conditions that come true together share one request. */
const GATHER_MS = 100;

/** A skin that the server activates when it is asked to, once the condition holds. */
const isConditionSkin = ({ conditionId, free, activeCosts }: SkinRow) => !!conditionId && !free && !activeCosts;

export const skinsOf = (baseId: number): readonly SkinRow[] => MartialArtsSkinConfigLO.getMulti(['baseId'], [baseId]);

/** The skins that the player has, and which card wears which. */
@offered('MartialArtsSkinMgr')
@SingletonM
export class MartialArtsSkinMgr extends Listener {
  declare static readonly ins: MartialArtsSkinMgr;

  private attrs: AttrValue[] | undefined;
  /** The kinds for which a skin has come by itself and is yet to be seen. */
  private readonly unseen = new Set<number>();

  /** Called when new login data have come. */
  initData(): void {
    this.attrs = undefined;
    this.unseen.clear();
  }

  /** Called at every login, once conditions can be asked. */
  watch(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.MARTIAL_ARTS_SKIN, this, this.watchConditions);
  }

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.MARTIAL_ARTS_SKIN);
  }

  skins(): readonly number[] {
    return MartialArtsModule.ins.loginInfo.skins;
  }

  isActive(skinId: number): boolean {
    return this.skins().includes(skinId);
  }

  wearSkinId(onlyId: number): number | undefined {
    return MartialArtsModule.ins.loginInfo.wearSkinMap[onlyId];
  }

  /** The attributes of active skins, which count whether or not a skin is worn. */
  activeAttrValues(): readonly AttrValue[] {
    this.attrs ??= this.skins().flatMap((id) => MartialArtsSkinConfigLO.get(id)?.activeValues ?? []);
    return this.attrs;
  }

  hasRedPoint(baseId: number): boolean {
    return this.isOpen() && (this.unseen.has(baseId) || skinsOf(baseId).some((skin) => this.canBuy(skin)));
  }

  canBuy({ id, free, activeCosts }: SkinRow): boolean {
    return !free && !this.isActive(id) && !!activeCosts?.isEnough();
  }

  /** The player has seen the kind's skins. */
  clearOneRed(baseId: number): void {
    if (this.unseen.delete(baseId)) this.updateModel(MartialArtsSkinMsg.MARTIAL_ARTS_SKIN_UPDARE_RED);
  }

  updateActiveSkin(skinIds: readonly number[]): void {
    for (const id of skinIds) {
      if (this.isActive(id)) continue;
      MartialArtsModule.ins.loginInfo.skins.push(id);
      const skin = MartialArtsSkinConfigLO.get(id);
      if (skin && isConditionSkin(skin)) this.unseen.add(skin.baseId);
    }
    this.attrs = undefined;
    AttributeMgr.ins.check(AttrSourceType.MARTIAL_ARTS_ACTIVE_SKIN, true);
    this.updateModel(MartialArtsSkinMsg.MARTIAL_ARTS_ACTIVE_SKIN);
  }

  updateWearSkin(onlyId: number, skinId: number): void {
    const model = MartialArtsModule.ins;
    model.loginInfo.wearSkinMap[onlyId] = skinId;
    model.updateCard(onlyId);
    this.updateModel(MartialArtsSkinMsg.MARTIAL_ARTS_WEAR_SKIN);
  }

  private awaitedSkins(): SkinRow[] {
    return MartialArtsSkinConfigLO.getAll().filter((skin) => isConditionSkin(skin) && !this.isActive(skin.id));
  }

  private watchConditions(): void {
    for (const { conditionId } of this.awaitedSkins()) ConditionMgr.regViewFunByConId(conditionId, this, this.askSoon);
  }

  private askSoon(): void {
    App.timer.once(GATHER_MS, this, this.ask);
  }

  private ask(): void {
    if (this.awaitedSkins().some(({ conditionId }) => ConditionMgr.checkCondition(conditionId))) {
      MartialArtsNetCmd.ins.conditionActiveSkin();
    }
  }
}
