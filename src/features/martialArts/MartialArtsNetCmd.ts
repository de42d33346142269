import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { RewardModel } from '#model/reward/RewardModel';
import type { CostAndReward } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsCampMgr } from './camp/MartialArtsCampMgr';
import { MartialArtsDeployMgr } from './deploy/MartialArtsDeployMgr';
import { MartialArtsOneKeyMgr } from './growth/MartialArtsOneKeyMgr';
import { MartialArtsFacade } from './MartialArtsFacade';
import { MartialArtsModule } from './model/MartialArtsModule';
import { MartialArtsZhaoshiMgr } from './moves/MartialArtsZhaoshiMgr';
import type {
  AchievementArrival,
  DeployLineup,
  EquipWearParam,
  FirstAchiever,
  HandbookResult,
  OneKeyStarUpParam,
  StarUpParam,
  StarUpResult,
  UpStarCostParam,
  WashResult,
} from './records';
import { MartialArtsSkinMgr } from './skin/MartialArtsSkinMgr';

type Done = () => void;

/** The second of two quick taps may come this long after the answer to the first. */
const SECOND_TAP_MS = 400;

/** Called with the kinds whose entry has changed, before the model knows of it. */
type OnHandbookChange = (baseIds: number[], isActivation: boolean) => void;

/** What the player does with martial arts and with all that they wear. */
@SingletonM
export class MartialArtsNetCmd extends MartialArtsFacade {
  declare static readonly ins: MartialArtsNetCmd;

  /** Something was taken off, and the request for what takes its place follows. */
  private isMakingRoom = false;

  /** True while a change takes several requests: the player's new fight power is shown once, after the last. */
  get isRearming(): boolean {
    return this.isMakingRoom || this.isChanging;
  }

  /** Adds `level` levels. */
  levelUp(maId: number, level: number): void {
    this.netLevelUp(maId, level, ({ vo }) => MartialArtsModule.ins.updateLevelUp(vo));
  }

  /** The server adds as many levels as can be paid. */
  upTop(maId: number): void {
    this.netUpTop(maId, ({ level, stage }) => MartialArtsModule.ins.updateUpTop(maId, level, stage));
  }

  stageUp(maId: number, costIds: UpStarCostParam[]): void {
    this.netStageUp(maId, costIds, () => MartialArtsModule.ins.updateStageUp(maId, costIds));
  }

  starUp(params: StarUpParam[], showResult: boolean, onDone?: (content: StarUpResult) => void): void {
    const lastStar = MartialArtsOneKeyMgr.ins.maxBackStar();
    const isFinal = params.some(({ id }) => MartialArtsModule.ins.martialArtsVoToOnlyId(id)?.star === lastStar);
    askIfFinal(isFinal, () =>
      this.netStarUp(params, (result) => {
        MartialArtsModule.ins.updateStarUp(result, showResult);
        onDone?.(result);
      }),
    );
  }

  starUpOneKey(param: OneKeyStarUpParam, onDone?: (content: StarUpResult) => void): void {
    const { maId, upStar, num, costBaseIds, typeCostIds, allCostIds } = param;
    const model = MartialArtsModule.ins;
    const lastStar = MartialArtsOneKeyMgr.ins.maxBackStar();
    const card = model.martialArtsVoToOnlyId(maId);
    askIfFinal(!!card && card.star <= lastStar && upStar > lastStar, () =>
      this.netStarUpOneKey(maId, upStar, num, costBaseIds, typeCostIds, allCostIds, (result) => {
        trace('原拥有的武学', model.martialArtsOnlyIds());
        trace('升星扣除的武学', result);
        model.updateStarUp(result, false);
        onDone?.(result);
        trace('现拥有的武学', model.martialArtsOnlyIds());
      }),
    );
  }

  reset(maIds: number[]): void {
    this.netReset(maIds, (refund) => {
      RewardModel.ins.writeIn(refund, RewardWriteMode.TIPS);
      MartialArtsModule.ins.updateReset(maIds);
    });
  }

  maDecompose(maIds: number[]): void {
    this.netMaDecompose(maIds, (rewards) => {
      MartialArtsModule.ins.updateMaDecompose(maIds);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  maRollback(maIds: number[]): void {
    this.netMaRollback(maIds, (refund) => {
      MartialArtsModule.ins.updateMaRollback(maIds);
      showRefund(refund);
    });
  }

  /** Ends with the lineup that was sent, or null when it was refused or kept back. The caller stores it. */
  async deploy(lineup: DeployLineup): Promise<DeployLineup | null> {
    const known = MartialArtsDeployMgr.ins.assistDeploySloatIds();
    for (const slotId of Object.keys(lineup.assistSlot2Id).map(Number)) {
      if (!known.includes(slotId)) delete lineup.assistSlot2Id[slotId];
    }
    return (await this.netDeploy.ask(lineup)) ? lineup : null;
  }

  /** Without kinds: every entry that can be activated. */
  handbookActive(baseIds: number[] | null, onChange?: OnHandbookChange): void {
    this.netHandbookActive(baseIds, (result) => takeHandbook(result, true, onChange));
  }

  handbookUp(baseIds: number[] | null, onChange?: OnHandbookChange): void {
    this.netHandbookUp(baseIds, (result) => takeHandbook(result, false, onChange));
  }

  drawGalleryReward(galleryId: number): void {
    this.netDrawGalleryReward(galleryId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      MartialArtsModule.ins.updateDrawGalleryReward(galleryId);
    });
  }

  activeMasteryGallery(type: string, level: number): void {
    this.netActiveMasteryGallery(type, level, () => MartialArtsModule.ins.updateActiveMasteryGallery(type, level));
  }

  drawAchievementReward(achievementId: number): void {
    this.netDrawAchievementReward(achievementId, (rewards) => {
      RewardListScene.openTipsNow(rewards);
      MartialArtsModule.ins.drawAchReward(achievementId);
    });
  }

  /** An empty list when it was refused. */
  async getAchievementInfo(baseId: number): Promise<FirstAchiever[]> {
    return (await this.netGetAchievementInfo.ask(baseId))?.content ?? [];
  }

  zhaoShiUpLv(zhaoShiIds: number[], oneKey: boolean, onDone?: Done): void {
    this.netZhaoShiUpLv(zhaoShiIds, oneKey, (result) => {
      MartialArtsZhaoshiMgr.ins.updateZhaoShiUpLv(result);
      onDone?.();
    });
  }

  zhaoShiUpStage(zhaoShiIds: number[], oneKey: boolean, onDone?: Done): void {
    this.netZhaoShiUpStage(zhaoShiIds, oneKey, (result) => {
      // After the last stage its window closes, and below it lies the button that raises the levels of all moves.
      this.moveGrowthLock.hold(SECOND_TAP_MS);
      MartialArtsZhaoshiMgr.ins.updateZhaoShiUpStage(result);
      onDone?.();
    });
  }

  zhaoShiUse(zhaoShiId2MaId: Record<number, number>, onDone?: Done, showToast = false): void {
    this.netZhaoShiUse(zhaoShiId2MaId, () => {
      MartialArtsZhaoshiMgr.ins.updateZhaoShiUse(zhaoShiId2MaId);
      if (showToast) App.tips.toast('穿戴成功');
      onDone?.();
    });
  }

  zhaoShiTakeOff(zhaoShiIds: number[], onDone?: Done, showToast = false): void {
    this.netZhaoShiTakeOff(zhaoShiIds, () => {
      this.takeOff(() => MartialArtsZhaoshiMgr.ins.updateZhaoShiTakeOff(zhaoShiIds), onDone);
      if (showToast) App.tips.toast('卸下成功');
    });
  }

  equipWear(param: EquipWearParam[]): void {
    this.netEquipWear(param, () => MartialArtsEquipMgr.ins.updateEquipWear(param));
  }

  equipTakeOff(equipIds: number[], onDone?: Done): void {
    this.netEquipTakeOff(equipIds, () => {
      this.takeOff(() => MartialArtsEquipMgr.ins.updateEquipTakeOff(equipIds), onDone);
    });
  }

  equipRefine(equipId: number, useItems: Record<number, number>, onDone?: Done): void {
    this.netEquipRefine(equipId, useItems, ({ equip }) => {
      MartialArtsEquipMgr.ins.updateEquipRefine(equip);
      onDone?.();
    });
  }

  equipRefineOneKey(mId: number, onDone?: Done): void {
    this.netEquipRefineOneKey(mId, (result) => {
      MartialArtsEquipMgr.ins.updateEquipRefineOneKey(mId, result);
      onDone?.();
    });
  }

  equipDecompose(equipIds: number[]): void {
    this.netEquipDecompose(equipIds, ({ equipSmeltLevel, equipSmeltExp, rewardResult }) => {
      MartialArtsModule.ins.updateEquipSmelt(equipSmeltLevel, equipSmeltExp);
      MartialArtsEquipMgr.ins.updateEquipDecompose(equipIds);
      RewardModel.ins.writeIn(rewardResult, RewardWriteMode.TIPS);
    });
  }

  equipStageUp(equipId: number, itemId: number | null, onDone?: (hit: boolean) => void): void {
    this.netEquipStageUp(equipId, itemId, ({ hit, martialArtsEquipVo }) => {
      App.tips.toast(hit ? '升阶成功' : '升阶失败');
      // The next stage costs more, and is less sure.
      if (hit) this.equipLock.holdUntilSeen();
      MartialArtsEquipMgr.ins.updateEquipStageUp(martialArtsEquipVo);
      onDone?.(hit);
    });
  }

  equipQualityUp(equipId: number, costEquipIds: number[], onDone?: Done): void {
    this.netEquipQualityUp(equipId, costEquipIds, ({ martialArtsEquipVo }) => {
      MartialArtsEquipMgr.ins.updateEquipQualityUp(costEquipIds, martialArtsEquipVo);
      onDone?.();
    });
  }

  washEquip(equipId: number, onDone?: Done): void {
    this.netWashEquip(equipId, onDone);
  }

  /** Null when it was refused or kept back. */
  async washEquipPromise(equipId: number): Promise<WashResult | null> {
    return (await this.netWashEquip.ask(equipId))?.content ?? null;
  }

  changeEquipAttrs(equipId: number, onDone?: Done): void {
    this.netChangeEquipAttrs(equipId, onDone);
  }

  campAttrActive(maId: number, campAttrId: number, costIds: UpStarCostParam[][], onDone?: Done): void {
    this.netCampAttrActive(maId, campAttrId, costIds, () => {
      MartialArtsCampMgr.ins.updateCampAttrActive(maId, campAttrId, costIds);
      onDone?.();
    });
  }

  campChoose(maId: number, baseId: number, onDone?: Done): void {
    this.netCampChoose(maId, baseId, () => {
      MartialArtsCampMgr.ins.updateCampChoose(maId, baseId);
      onDone?.();
    });
  }

  campLevelUp(maId: number): void {
    this.netCampLevelUp(maId, () => MartialArtsCampMgr.ins.updateCampLevelUp(maId));
  }

  campReset(maId: number): void {
    this.netCampReset(maId, (refund) => {
      MartialArtsCampMgr.ins.updateCampReset(maId);
      showRefund(refund);
    });
  }

  activeSkin(skinIds: number[], onDone?: Done): void {
    this.netActiveSkin(skinIds, () => {
      MartialArtsSkinMgr.ins.updateActiveSkin(skinIds);
      onDone?.();
    });
  }

  wearSkin(maId: number, skinId: number): void {
    this.netWearSkin(maId, skinId, () => MartialArtsSkinMgr.ins.updateWearSkin(maId, skinId));
  }

  /** The server activates the skins whose conditions hold. */
  conditionActiveSkin(): void {
    this.netConditionActiveSkin((skinIds) => MartialArtsSkinMgr.ins.updateActiveSkin(skinIds ?? []));
  }

  @PushNetCmd(Idx.PUSH_MA_ACHIEVEMENT_ARRIVED)
  pushPushMaAchievementArrived(arrival: AchievementArrival): void {
    MartialArtsModule.ins.updateTaskState(arrival);
  }

  private takeOff(update: Done, replace?: Done): void {
    this.isMakingRoom = !!replace;
    try {
      update();
    } finally {
      this.isMakingRoom = false;
    }
    replace?.();
  }
}

/** A star that can't be rolled back needs the player's word. */
function askIfFinal(isFinal: boolean, send: Done): void {
  if (isFinal) ConfirmWin.openTips(`功法超过${MartialArtsOneKeyMgr.ins.maxBackStar()}星将不可回退，是否继续？`, send);
  else send();
}

/** Great arts that only come back are not celebrated. */
function showRefund(refund: CostAndReward): void {
  MartialArtsModule.ins.updateFilterBackMarOnlyIds(refund.rewards);
  RewardModel.ins.writeIn(refund, RewardWriteMode.TIPS);
}

function takeHandbook(content: HandbookResult, isActivation: boolean, onChange?: OnHandbookChange): void {
  const before = MartialArtsModule.ins.loginInfo.handbooks;
  const baseIds = Object.keys(content.handbooks).map(Number);
  onChange?.(
    baseIds.filter((baseId) => content.handbooks[baseId] !== before[baseId]),
    isActivation,
  );
  MartialArtsModule.ins.updateHandbookUp(content);
  RewardModel.ins.writeIn(content.rewardResults, isActivation ? RewardWriteMode.POP : RewardWriteMode.TIPS);
}

function trace(what: string, value: unknown): void {
  if (PlatformInfo.isDebug) App.log.nx(what, value);
}
