import { DrawState } from '#features/firstAchieve/FirstAchieveModel';
import { GemstoneMsg } from '#features/gemstone/GemstoneMsg';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMsg } from '#features/martialArtsEquip/MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId as Red } from '#framework/RedPointId';
import { RedPointMgr } from '#framework/RedPointMgr';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { MartialArtsAchievementConfigLO } from '#tables/martialArts/MartialArtsAchievementConfigLO';
import { MartialArtsCampMgr } from '../camp/MartialArtsCampMgr';
import { CultivationModule } from '../cultivation/CultivationModule';
import { CultivationMsg } from '../cultivation/CultivationMsg';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { MartialArtsOneKeyMgr } from '../growth/MartialArtsOneKeyMgr';
import { MartialArtsSelectMgr } from '../growth/MartialArtsSelectMgr';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { MartialArtsMsg as Msg } from '../MartialArtsMsg';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../moves/MartialArtsZhaoshiMsg';
import { MartialArtsSkinMgr } from '../skin/MartialArtsSkinMgr';
import { MartialArtsSkinMsg } from '../skin/MartialArtsSkinMsg';
import { MartialArtsModule } from './MartialArtsModule';
import { MartialArtsConfig } from './rows/MartialArtsConfig';

const light = (id: Red, isOn: boolean | undefined) => RedPointMgr.ins.updateRedPoint(id, !!isOn);
const isOpen = (uiId: UiId) => MartialArtsModule.ins.isOpen() && ConditionMgr.checkConditionByUiId(uiId);

/** Keeps the red points of the martial arts. Those of a closed function stay as they are. */
@SingletonM
export class MartialArtsRedPoints extends Listener {
  declare static readonly ins: MartialArtsRedPoints;

  /** At every login. */
  watch(): void {
    const model = MartialArtsModule.ins;
    ConditionMgr.regViewFunByUiSettingId(UiId.MARTIAL_ARTS_ENTER, this, this.updateRed);
    ConditionMgr.regViewFunByUiSettingId(UiId.MARTIAL_ARTS_CULTIVATE_UPSTAR, this, this.cardsRed);
    this.follow(
      model,
      [Msg.MARTIAL_ARTS_GET_OR_RECOVER, Msg.MARTIAL_ARTS_UPSTAGE_CHANGE, Msg.MARTIAL_ARTS_BACK_CHANGE],
      this.updateRed,
    );
    this.follow(model, [Msg.MARTIAL_ARTS_HANDBOOK_UPDATE], this.handBookRed);
    this.follow(MartialArtsSelectMgr.ins, [Msg.MARTIAL_ARTS_SELECT_CHANGE], this.updateSelectHeroRed);
    this.follow(MartialArtsDeployMgr.ins, [MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY], this.updateDeployRed);
    this.follow(MartialArtsZhaoshiMgr.ins, Object.values(MartialArtsZhaoshiMsg), this.zhaoshiRed);
    this.follow(BagModule.ins, [BagMsg.PACK_CHANGE], this.zhaoshiRed);
    this.follow(MartialArtsCampMgr.ins, [Msg.MARTIAL_ARTS_CAMP_BACK, Msg.MARTIAL_ARTS_CAMP_UPGRAD]);
    this.follow(MartialArtsSkinMgr.ins, Object.values(MartialArtsSkinMsg));
    this.follow(CultivationModule.ins, Object.values(CultivationMsg));
    this.follow(MartialArtsEquipMgr.ins, Object.values(MartialArtsEquipMsg));
    this.follow(GemstoneModule.ins, Object.values(GemstoneMsg));
    MartialArtsDeployMgr.ins.regUnlockView();
    this.updateRed();
    this.achRed();
  }

  updateRed(): void {
    this.handBookRed();
    this.deployRed();
    this.zhaoshiRed();
  }

  updateDeployRed(): void {
    this.deployRed();
    this.cardsRed();
  }

  overViewRed(): void {
    if (!isOpen(UiId.MARTIAL_ARTS_OVERVIEW)) return;
    const isEntryNew = MartialArtsOneKeyMgr.ins.newOneKeyUpEnterStarRed();
    light(Red.MARTIAL_ARTS_CULTIVATE_UPSTAR, isEntryNew);
    light(
      Red.MARTIAL_ARTS_OVERVIEW,
      isEntryNew || MartialArtsModule.ins.deployedCards().some((card) => card.redPoint()),
    );
  }

  /** The tabs of the selected card. Only its skins call for a card that is not deployed. */
  updateSelectHeroRed(): void {
    const selected = MartialArtsSelectMgr.ins.selectMartialArtsVo();
    const card = selected?.isWear() ? selected : undefined;
    light(Red.MARTIAL_ARTS_UPGRAD, card && (card.upgradVo.upgradRed() || card.zhaoshiRed()));
    light(Red.MARTIAL_ARTS_UPSTAR, card?.starVo.starRed());
    light(Red.MARTIAL_ARTS_EQUIP, card && MartialArtsEquipMgr.ins.equipRedPoint(card.onlyId));
    light(Red.MARTIAL_ARTS_GEMSTONE, card && GemstoneModule.ins.marGemstoneRed(card.onlyId));
    light(Red.MARTIAL_ARTS_CULTIVATE, card?.cultivationVo.materialRed());
    light(Red.MARTIAL_ARTS_CAMP, card?.campVo.redPoint());
    light(Red.MARTIAL_ARTS_SKIN, selected && MartialArtsSkinMgr.ins.hasRedPoint(selected.baseId));
  }

  handBookRed(): void {
    if (!isOpen(UiId.MARTIAL_ARTS_HANDBOOK)) return;
    const handbook = MartialArtsHandBookMgr.ins;
    light(Red.MARTIAL_ARTS_HANDBOOK, handbook.handbookTotalRed() || handbook.handbookOneKeyIsShow());
  }

  deployRed(): void {
    if (!MartialArtsModule.ins.isOpen()) return;
    light(Red.MARTIAL_ARTS_MAIN_DEPLOY, MartialArtsDeployMgr.ins.mainDeployRed());
    light(Red.MARTIAL_ARTS_ASSIST_DEPLOY, MartialArtsDeployMgr.ins.assistDeployRed());
  }

  zhaoshiHandBookRed(): void {
    if (!isOpen(UiId.MARTIAL_ARTS_ZHAOSHI_HANDBOOK)) return;
    const moves = MartialArtsZhaoshiMgr.ins;
    light(
      Red.MARTIAL_ARTS_ZHAOSHI_HANDBOOK,
      moves.zhaoshiBaseIds().some((baseId) => moves.zhaoshiVo(baseId)?.redPoint()),
    );
  }

  achRed(): void {
    const { achModel } = MartialArtsModule.ins;
    const isWaiting = MartialArtsAchievementConfigLO.getAll().some(
      ({ id, baseId }) =>
        MartialArtsConfig.get(baseId)?.isInRank === 1 && achModel?.getDrawState(baseId, id) === DrawState.CLAIMABLE,
    );
    light(Red.ULTIMATE_LEARNING_RANK, isWaiting);
  }

  private zhaoshiRed(): void {
    this.zhaoshiHandBookRed();
    this.cardsRed();
  }

  /** Once a frame, whatever has happened in it: these search the collection for materials. */
  private cardsRed(): void {
    App.timer.callLater(this, this.overViewRed);
    App.timer.callLater(this, this.updateSelectHeroRed);
  }

  private follow(source: Listener, events: readonly string[], check = this.cardsRed): void {
    this.regViewFun(source, events, check);
  }
}
