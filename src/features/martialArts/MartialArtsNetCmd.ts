import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/PlatformInfo';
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
/** Gets the kinds whose entry has changed, before the model knows of it. */
type OnHandbookChange = (baseIds: number[], isActivation: boolean) => void;

/** What the player does with martial arts and with all that they wear. */
@SingletonM
export class MartialArtsNetCmd extends MartialArtsFacade {
  declare static readonly ins: MartialArtsNetCmd;

  /** Adds so many levels. */
  levelUp(maId: number, level: number): void {
    this.netLevelUp(maId, level, ({ code, content }) => {
      if (code === 0) MartialArtsModule.ins.updateLevelUp(content.vo);
    });
  }

  /** The server adds as many levels as can be paid. */
  upTop(maId: number): void {
    this.netUpTop(maId, ({ code, content }) => {
      if (code === 0) MartialArtsModule.ins.updateUpTop(maId, content.level, content.stage);
    });
  }

  stageUp(maId: number, costIds: UpStarCostParam[]): void {
    this.netStageUp(maId, costIds, ({ code }) => {
      if (code === 0) MartialArtsModule.ins.updateStageUp(maId, costIds);
    });
  }

  starUp(params: StarUpParam[], showResult: boolean, onDone?: (content: StarUpResult) => void): void {
    const lastStar = MartialArtsOneKeyMgr.ins.maxBackStar();
    const isFinal = params.some(({ id }) => MartialArtsModule.ins.martialArtsVoToOnlyId(id)?.star === lastStar);
    askIfFinal(isFinal, () =>
      this.netStarUp(params, ({ code, content }) => {
        if (code !== 0) return;
        MartialArtsModule.ins.updateStarUp(content, showResult);
        onDone?.(content);
      }),
    );
  }

  starUpOneKey(param: OneKeyStarUpParam, onDone?: (content: StarUpResult) => void): void {
    const { maId, upStar, num, costBaseIds, typeCostIds, allCostIds } = param;
    const model = MartialArtsModule.ins;
    const lastStar = MartialArtsOneKeyMgr.ins.maxBackStar();
    const card = model.martialArtsVoToOnlyId(maId);
    askIfFinal(!!card && card.star <= lastStar && upStar > lastStar, () =>
      this.netStarUpOneKey(maId, upStar, num, costBaseIds, typeCostIds, allCostIds, ({ code, content }) => {
        if (code !== 0) return;
        trace('原拥有的武学', model.martialArtsOnlyIds());
        trace('升星扣除的武学', content);
        model.updateStarUp(content, false);
        onDone?.(content);
        trace('现拥有的武学', model.martialArtsOnlyIds());
      }),
    );
  }

  reset(maIds: number[]): void {
    this.netReset(maIds, ({ code, content }) => {
      if (code !== 0) return;
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      MartialArtsModule.ins.updateReset(maIds);
    });
  }

  maDecompose(maIds: number[]): void {
    this.netMaDecompose(maIds, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsModule.ins.updateMaDecompose(maIds);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }

  maRollback(maIds: number[]): void {
    this.netMaRollback(maIds, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsModule.ins.updateMaRollback(maIds);
      showRefund(content);
    });
  }

  /** Ends with the lineup that was sent, or null when it was refused. The caller stores it. */
  deploy(lineup: DeployLineup): Promise<DeployLineup | null> {
    const known = MartialArtsDeployMgr.ins.assistDeploySloatIds();
    for (const slotId of Object.keys(lineup.assistSlot2Id).map(Number)) {
      if (!known.includes(slotId)) delete lineup.assistSlot2Id[slotId];
    }
    return new Promise((resolve) => this.netDeploy(lineup, (code) => resolve(code === 0 ? lineup : null)));
  }

  /** Without kinds: every entry that can be activated. */
  handbookActive(baseIds: number[] | null, onChange?: OnHandbookChange): void {
    this.netHandbookActive(baseIds, ({ code, content }) => {
      if (code === 0) takeHandbook(content, true, onChange);
    });
  }

  handbookUp(baseIds: number[] | null, onChange?: OnHandbookChange): void {
    this.netHandbookUp(baseIds, ({ code, content }) => {
      if (code === 0) takeHandbook(content, false, onChange);
    });
  }

  drawGalleryReward(galleryId: number): void {
    this.netDrawGalleryReward(galleryId, ({ code, content }) => {
      if (code !== 0) return;
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      MartialArtsModule.ins.updateDrawGalleryReward(galleryId);
    });
  }

  activeMasteryGallery(type: string, level: number): void {
    this.netActiveMasteryGallery(type, level, (code) => {
      if (code >= 0) MartialArtsModule.ins.updateActiveMasteryGallery(type, level);
    });
  }

  drawAchievementReward(achievementId: number): void {
    this.netDrawAchievementReward(achievementId, ({ code, content }) => {
      if (code !== 0) return;
      RewardListScene.openTipsNow(content);
      MartialArtsModule.ins.drawAchReward(achievementId);
    });
  }

  /** An empty list when it was refused. */
  getAchievementInfo(baseId: number): Promise<FirstAchiever[]> {
    return new Promise((resolve) =>
      this.netGetAchievementInfo(baseId, ({ code, content }) => resolve((code === 0 && content) || [])),
    );
  }

  zhaoShiUpLv(zhaoShiIds: number[], oneKey: boolean, onDone?: Done): void {
    this.netZhaoShiUpLv(zhaoShiIds, oneKey, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsZhaoshiMgr.ins.updateZhaoShiUpLv(content);
      onDone?.();
    });
  }

  zhaoShiUpStage(zhaoShiIds: number[], oneKey: boolean, onDone?: Done): void {
    this.netZhaoShiUpStage(zhaoShiIds, oneKey, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsZhaoshiMgr.ins.updateZhaoShiUpStage(content);
      onDone?.();
    });
  }

  zhaoShiUse(zhaoShiId2MaId: Record<number, number>, onDone?: Done, showToast = false): void {
    this.netZhaoShiUse(zhaoShiId2MaId, ({ code }) => {
      if (code !== 0) return;
      MartialArtsZhaoshiMgr.ins.updateZhaoShiUse(zhaoShiId2MaId);
      if (showToast) App.tips.toast('穿戴成功');
      onDone?.();
    });
  }

  zhaoShiTakeOff(zhaoShiIds: number[], onDone?: Done, showToast = false): void {
    this.netZhaoShiTakeOff(zhaoShiIds, (code) => {
      if (code !== 0) return;
      MartialArtsZhaoshiMgr.ins.updateZhaoShiTakeOff(zhaoShiIds);
      if (showToast) App.tips.toast('卸下成功');
      onDone?.();
    });
  }

  equipWear(param: EquipWearParam[]): void {
    this.netEquipWear(param, (code) => {
      if (code === 0) MartialArtsEquipMgr.ins.updateEquipWear(param);
    });
  }

  equipTakeOff(equipIds: number[], onDone?: Done): void {
    this.netEquipTakeOff(equipIds, (code) => {
      if (code !== 0) return;
      MartialArtsEquipMgr.ins.updateEquipTakeOff(equipIds);
      onDone?.();
    });
  }

  equipRefine(equipId: number, useItems: Record<number, number>, onDone?: Done): void {
    this.netEquipRefine(equipId, useItems, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsEquipMgr.ins.updateEquipRefine(content.equip);
      onDone?.();
    });
  }

  equipRefineOneKey(mId: number, onDone?: Done): void {
    this.netEquipRefineOneKey(mId, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsEquipMgr.ins.updateEquipRefineOneKey(mId, content);
      onDone?.();
    });
  }

  equipDecompose(equipIds: number[]): void {
    this.netEquipDecompose(equipIds, ({ code, content }) => {
      if (code !== 0) return;
      const { equipSmeltLevel, equipSmeltExp, rewardResult } = content;
      MartialArtsModule.ins.updateEquipSmelt(equipSmeltLevel, equipSmeltExp);
      MartialArtsEquipMgr.ins.updateEquipDecompose(equipIds);
      RewardModel.ins.writeIn(rewardResult, RewardWriteMode.TIPS);
    });
  }

  equipStageUp(equipId: number, itemId: number | null, onDone?: (hit: boolean) => void): void {
    this.netEquipStageUp(equipId, itemId, ({ code, content }) => {
      if (code !== 0) return;
      const { hit, martialArtsEquipVo } = content;
      App.tips.toast(hit ? '升阶成功' : '升阶失败');
      MartialArtsEquipMgr.ins.updateEquipStageUp(martialArtsEquipVo);
      onDone?.(hit);
    });
  }

  equipQualityUp(equipId: number, costEquipIds: number[], onDone?: Done): void {
    this.netEquipQualityUp(equipId, costEquipIds, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsEquipMgr.ins.updateEquipQualityUp(costEquipIds, content.martialArtsEquipVo);
      onDone?.();
    });
  }

  washEquip(equipId: number, onDone?: Done): void {
    this.netWashEquip(equipId, ({ code }) => {
      if (code === 0) onDone?.();
    });
  }

  /** Null when it was refused or kept back. */
  washEquipPromise(equipId: number) {
    return new Promise<WashResult | null>((resolve) => {
      if (!this.netWashEquip(equipId, ({ code, content }) => resolve(code === 0 ? content : null))) resolve(null);
    });
  }

  changeEquipAttrs(equipId: number, onDone?: Done): void {
    this.netChangeEquipAttrs(equipId, (code) => {
      if (code === 0) onDone?.();
    });
  }

  campAttrActive(maId: number, campAttrId: number, costIds: UpStarCostParam[][], onDone?: Done): void {
    this.netCampAttrActive(maId, campAttrId, costIds, ({ code }) => {
      if (code !== 0) return;
      MartialArtsCampMgr.ins.updateCampAttrActive(maId, campAttrId, costIds);
      onDone?.();
    });
  }

  campChoose(maId: number, baseId: number, onDone?: Done): void {
    this.netCampChoose(maId, baseId, ({ code }) => {
      if (code !== 0) return;
      MartialArtsCampMgr.ins.updateCampChoose(maId, baseId);
      onDone?.();
    });
  }

  campLevelUp(maId: number): void {
    this.netCampLevelUp(maId, ({ code }) => {
      if (code === 0) MartialArtsCampMgr.ins.updateCampLevelUp(maId);
    });
  }

  campReset(maId: number): void {
    this.netCampReset(maId, ({ code, content }) => {
      if (code !== 0) return;
      MartialArtsCampMgr.ins.updateCampReset(maId);
      showRefund(content);
    });
  }

  activeSkin(skinIds: number[], onDone?: Done): void {
    this.netActiveSkin(skinIds, ({ code }) => {
      if (code !== 0) return;
      MartialArtsSkinMgr.ins.updateActiveSkin(skinIds);
      onDone?.();
    });
  }

  wearSkin(maId: number, skinId: number): void {
    this.netWearSkin(maId, skinId, (code) => {
      if (code === 0) MartialArtsSkinMgr.ins.updateWearSkin(maId, skinId);
    });
  }

  /** The server activates the skins whose conditions hold. */
  conditionActiveSkin(): void {
    this.netConditionActiveSkin(({ code, content }) => {
      if (code === 0) MartialArtsSkinMgr.ins.updateActiveSkin(content ?? []);
    });
  }

  @PushNetCmd(Idx.PUSH_MA_ACHIEVEMENT_ARRIVED)
  pushPushMaAchievementArrived(arrival: AchievementArrival): void {
    MartialArtsModule.ins.updateTaskState(arrival);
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
