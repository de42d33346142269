import type { StepDirection } from '#features/martialArts/growth/MartialArtsSelectMgr';
import { SHEET_SIZE, stepButtons } from '#features/martialArts/view/cell/cardSheet';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followOwned } from '#model/followOwned';
import { qualityStage, stagePicture } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { MartialArtsEquipMsg } from '../MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';

const RaiseTabH = bind(CBaseView, { stageBox: qualityStage(SHEET_SIZE, stepButtons()) }, { w: 640, h: 976, gap: 8 });

/** Base of the tabs that raise the selected piece: a stage, whose arrows step through the pieces of the lineup. */
export class RaiseTab extends RaiseTabH {
  /** Decides through which pieces the arrows step, and in which order. */
  protected readonly uiId: string = '';

  override regView(): void {
    this.regViewFun(MartialArtsEquipMgr.ins, MartialArtsEquipMsg.MARTIAL_ARTS_EQUIP, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.preBtn, () => this.step('pre'));
    this.addClick(this.nextBtn, () => this.step('next'));
  }

  onUpdate(): void {
    this.startOver();
    this.updateView();
  }

  protected get piece(): MartialArtsEquipVoData | undefined {
    return MartialArtsEquipMgr.ins.selectEquipVo;
  }

  /** Asked when a reply comes: is the tab still there, with the same piece? */
  protected isShowing(onlyId: number): boolean {
    return this.isValid && this.piece?.onlyId === onlyId;
  }

  /** Drops what the player has chosen: the tab was selected, or shows another piece. */
  protected startOver(): void {}

  protected draw(_piece: MartialArtsEquipVoData): void {}

  protected updateView(): void {
    this.preBtn.visible = MartialArtsEquipMgr.ins.checkSelectFirsOrEnd('pre', this.uiId);
    this.nextBtn.visible = MartialArtsEquipMgr.ins.checkSelectFirsOrEnd('next', this.uiId);
    if (!this.piece) return;
    this.stageImg.skin = stagePicture(this.piece.quality);
    this.draw(this.piece);
  }

  @ClickInterval(200)
  private step(direction: StepDirection): void {
    MartialArtsEquipMgr.ins.changeSelectPartnerVo(direction, this.uiId);
    this.onUpdate();
    WindowMgr.ins.eventSelectViewEnd();
  }
}
