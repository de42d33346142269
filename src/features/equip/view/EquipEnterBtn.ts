import { component } from '#engine/scene/ClassRegistry';
import { RegGlobalM } from '#framework/decorators';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, column, image, label, view } from '#ui/layout/pieces';
import { EquipAutoOperateMgr } from '../EquipAutoOperateMgr';
import { EquipModule } from '../EquipModule';
import { EquipMsg, WORN_EQUIP_EVENTS } from '../EquipMsg';
import { EquipBaseItem } from './cells/EquipBaseItem';
import { BETTER_ARROW, WORSE_ARROW } from './detailSheet';
import { showInQuality } from './showInQuality';

declare module '#model/openView' {
  interface Views {
    EquipEnterBtn: typeof EquipEnterBtn;
  }
}

const SECOND_MS = 1000;
const COUNTDOWN_SECONDS = 5;

const EquipEnterBtnH = bind(CBaseScene, {
  popupBox: backed(
    column(
      { x: 200, y: -200, w: 200, gap: 8, pad: 20 },
      {
        baseItem: view(() => EquipBaseItem),
        arrowImg: image('', { x: 60, y: 72, w: 32, h: 32 }),
        nameTF: label('', { w: 168 }),
        timeTF: label(),
      },
    ),
    LookPicture.card,
  ),
});

/** A small notice of the latest good drop. A tap, or the end of its countdown, brings the offer. */
@component('EquipEnterBtn')
@RegGlobalM('EquipEnterBtn')
export class EquipEnterBtn extends EquipEnterBtnH {
  override useSceneStack = false;
  override stopPropagation = false;
  override ignoreClose = true;
  private secondsLeft = 0;

  static override openUI(): void {
    WindowMgr.addPopUpNoLoadingUI(EquipEnterBtn, null, LayerType.UI_UP);
  }

  /** For windows over which the notice would lie. */
  static lock(): void {
    EquipEnterBtn.closeUI();
  }

  /** The same windows call this when they close. The notice does not come back: the next good drop brings another. */
  static check(): void {}

  override regView(): void {
    this.regViewFun(
      EquipModule.ins,
      [EquipMsg.EQUIP_CHANGE, EquipMsg.DECOMPOSE_EQUIP_CHANGE, ...WORN_EQUIP_EVENTS],
      this.onRefresh,
    );
  }

  override onShow(): void {
    this.addClick(this.popupBox, () => this.offer('穿戴'));
  }

  override onRefresh(): void {
    const piece = EquipModule.ins.newEquipsByFight.at(-1);
    if (!piece?.lo) {
      this.closeSelf();
      GuideTriggerMgr.ins.upDis();
      return;
    }
    const worn = EquipModule.ins.oldEquip(piece.type);
    this.baseItem.setData(piece);
    showInQuality(this.nameTF, piece.name, piece);
    this.arrowImg.skin = !worn || worn.score < piece.score ? BETTER_ARROW : WORSE_ARROW;
    this.secondsLeft = COUNTDOWN_SECONDS;
    this.tick();
  }

  override onHide(): void {
    this.timeTF.text = '';
  }

  private tick(): void {
    if (--this.secondsLeft === 0) {
      this.offer('替换');
      return;
    }
    this.timeTF.text = `替换(${this.secondsLeft}s)`;
    this.timer.once(SECOND_MS, this, this.tick);
  }

  private offer(text: string): void {
    this.timer.clear(this, this.tick);
    this.timeTF.text = text;
    void EquipAutoOperateMgr.ins.autoOperate();
  }
}
