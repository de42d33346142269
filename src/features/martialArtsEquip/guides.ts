import { CardGuide } from '#features/martialArts/guides/CardGuide';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { MartialArtsOverView } from '#features/martialArts/view/MartialArtsOverView';
import { MartialArtsUpgradStarScene } from '#features/martialArts/view/MartialArtsUpgradStarScene';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuidePanel, GuideTarget } from '#main/guides/GuideStepVo';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { EquipItems } from './model/EquipItems';
import { MartialArtsEquipMgr } from './model/MartialArtsEquipMgr';
import { MartialArtsEquipRefineView } from './raise/MartialArtsEquipRefineView';
import { MartialArtsEquipScene } from './raise/MartialArtsEquipScene';
import { MartialArtsEquipStageExtraTips } from './raise/MartialArtsEquipStageExtraTips';
import { MartialArtsEquipUpQualityEquipCostWin } from './raise/MartialArtsEquipUpQualityEquipCostWin';
import { MartialArtsEquipUpQualityView } from './raise/MartialArtsEquipUpQualityView';
import { MartialArtsEquipUpStageView } from './raise/MartialArtsEquipUpStageView';
import { MartialArtsEquipDetailWin } from './wear/MartialArtsEquipDetailWin';
import { MartialArtsEquipReplaceWin } from './wear/MartialArtsEquipReplaceWin';
import { MartialArtsEquipView } from './wear/MartialArtsEquipView';

/** Which card a guide is after, and which of its slots. */
interface Way {
  card(overview: MartialArtsOverView): GuideTarget;
  qualifies(card: MartialArtsVoData): boolean;
  slot(tab: MartialArtsEquipView): GuideTarget;
}

/** Leads to a piece of a card's equipment. */
class EquipGuide extends CardGuide {
  /** Adds six steps, through a card's equipment tab to one of its slots. */
  protected toSlot(way: Way, opens: GuidePanel, ...further: GuidePanel[]): void {
    this.toCardTab(
      UiId.MARTIAL_ARTS_EQUIP,
      way.card,
      (card) => MartialArtsEquipMgr.ins.checkIsShowEquip(card.battleType) && way.qualifies(card),
      ...further,
    );
    this.press(
      MartialArtsUpgradStarScene,
      (scene) => {
        const tab = scene.selectedView(MartialArtsEquipView);
        return tab && way.slot(tab);
      },
      [opens, ...further],
    );
  }

  /** Adds eight steps: those to a slot, and two on to a tab of the piece's own scene. */
  protected toPieceTab(way: Way, uiId: string): void {
    this.toSlot(way, MartialArtsEquipDetailWin, MartialArtsEquipScene);
    this.press(MartialArtsEquipDetailWin, (win) => win.getEquipRefineBtn(), MartialArtsEquipScene);
    this.tab(MartialArtsEquipScene, uiId);
  }

  protected inTab<View>(
    cls: new () => View,
    target: (view: View) => GuideTarget,
    isDone?: (view: View) => boolean,
  ): void {
    const ask =
      <T>(question: (view: View) => T) =>
      (scene: MartialArtsEquipScene) => {
        const view = scene.selectedView(cls);
        return view && question(view);
      };
    this.press(MartialArtsEquipScene, ask(target), isDone && this.holds(MartialArtsEquipScene, ask(isDone)));
  }
}

/** Raises a piece that is ready for it. */
class RiseGuide extends EquipGuide {
  /** Whether a card or a piece is ready to be raised. */
  protected isReady(_thing: Pick<MartialArtsVoData, 'isCanUpStageZhiyin' | 'isCanUpQualityZhiyin'>): boolean {
    return false;
  }

  /** Nine steps: a player who has stepped to a piece that isn't ready is sent back. */
  protected toReadyPiece(way: Omit<Way, 'qualifies'>, uiId: string): void {
    this.toPieceTab({ ...way, qualifies: (card) => this.isReady(card) }, uiId);
    this.close(MartialArtsEquipScene, () => {
      const piece = MartialArtsEquipMgr.ins.selectEquipVo;
      return !!piece && this.isReady(piece);
    });
  }
}

/** Leads back to the task bar, out of a piece's scene too. */
export class MartialArtsEquipBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(MartialArtsEquipScene, MartialArtsUpgradStarScene);
  }
}

/** Wears a piece. */
export class MartialArtsEquipWearGuide extends EquipGuide {
  override addStepRun(): void {
    const way: Way = {
      card: (overview) => overview.getFirstCanWearEquipItem(),
      qualifies: (card) => MartialArtsEquipMgr.ins.checkIscanWearEquip(card.onlyId),
      slot: (tab) => tab.getCanEquipWearBtn(),
    };
    this.toSlot(way, MartialArtsEquipReplaceWin);
    this.press(MartialArtsEquipReplaceWin, (win) => win.getEquipBtn());
  }
}

/** Levels a piece. */
export class MartialArtsEquipRefineGuide extends EquipGuide {
  protected override canBeDone(): unknown {
    return super.canBeDone() && EquipItems.ins.ownedExp() > 0;
  }

  override addStepRun(): void {
    const way: Way = {
      card: (overview) => overview.getFirstCanEquipRefineItem(),
      qualifies: (card) => MartialArtsEquipMgr.ins.checkIscanEquipRefine(card.onlyId),
      slot: (tab) => tab.getEquipWearBtn(),
    };
    this.toPieceTab(way, UiId.MARTIAL_ARTS_EQUIP_REFINE);
    this.inTab(
      MartialArtsEquipRefineView,
      (view) => view.getMinQualityCostItem(),
      (view) => view.getCanIsRefine(),
    );
    this.inTab(MartialArtsEquipRefineView, (view) => view.getRefineBtn());
  }
}

function rateTips(): MartialArtsEquipStageExtraTips | undefined {
  const tips: unknown = TipsMgr.ins.tips;
  return tips instanceof MartialArtsEquipStageExtraTips ? tips : undefined;
}

/** Raises a piece by a stage. */
export class MartialArtsEquipUpStageGuide extends RiseGuide {
  override addStepRun(): void {
    this.toReadyPiece(
      {
        card: (overview) => overview.getFirstCanEquipUpStageOrQualityItem(true),
        slot: (tab) => tab.getCanUpStageZhiyinBtn(),
      },
      UiId.MARTIAL_ARTS_EQUIP_UPSTAGE,
    );
    this.inTab(
      MartialArtsEquipUpStageView,
      (view) => view.getExtraCostItem(),
      (view) => view.getCanIsUpStage() || !!rateTips(),
    );
    this.press(
      MartialArtsEquipScene,
      () => rateTips()?.getEquipExtraCostItem(),
      () => !rateTips(),
    );
    this.inTab(MartialArtsEquipUpStageView, (view) => view.getUpStageBtn());
  }

  protected override isReady(thing: Pick<MartialArtsVoData, 'isCanUpStageZhiyin'>): boolean {
    return thing.isCanUpStageZhiyin();
  }
}

/** Raises a piece to the next quality. */
export class MartialArtsEquipUpQualityGuide extends RiseGuide {
  override addStepRun(): void {
    const isChoosing = () => this.checkOpen(MartialArtsEquipUpQualityEquipCostWin);
    this.toReadyPiece(
      {
        card: (overview) => overview.getFirstCanEquipUpStageOrQualityItem(false),
        slot: (tab) => tab.getCanUpQualityZhiyinBtn(),
      },
      UiId.MARTIAL_ARTS_EQUIP_UPQAULITY,
    );
    this.inTab(
      MartialArtsEquipUpQualityView,
      (view) => view.getExtraCostItem(),
      (view) => view.getCanUpQuality() || isChoosing(),
    );
    this.press(
      MartialArtsEquipUpQualityEquipCostWin,
      (win) => win.getExtraCostItem(),
      () => !isChoosing(),
    );
    this.inTab(MartialArtsEquipUpQualityView, (view) => view.getUpQualityBtn());
  }

  protected override isReady(thing: Pick<MartialArtsVoData, 'isCanUpQualityZhiyin'>): boolean {
    return thing.isCanUpQualityZhiyin();
  }
}
