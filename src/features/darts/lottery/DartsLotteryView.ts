import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { CONTROLS, STAGE, sky } from '#features/lottery/recruit/view/pieces';
import { Suspense } from '#features/lottery/recruit/view/Suspense';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { DartsLotteryConfigLO } from '#tables/darts/DartsLotteryConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE } from '#ui/layout/look';
import { backed, box, column, label, row, spine, title, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { DartsModule } from '../DartsModule';
import { DartsMsg } from '../DartsMsg';
import { DartsExpBar } from '../view/DartsExpBar';
import { DartsGetRewardScene } from './DartsGetRewardScene';
import { type DartsLotteryBtn, lotteryButtons } from './DartsLotteryBtn';
import { DartsLotteryRateWin } from './DartsLotteryRateWin';

const DartsLotteryViewH = bind(
  CBaseView,
  {
    ...sky('darts', { picture: 'scenery_smithy', top: 440 }),
    roleSpine: spine('anqi_cuilian', { x: 0, y: 40, scale: 1.5, play: 'loop', loop: true }),
    containerBox: column(CONTROLS, {
      titleTF: title('千锤百炼', { size: 64, color: Look.gold, stroke: Look.ink }),
      mottoTF: label('淬炼等级越高，越易得绝世暗器', ON_PICTURE),
      spaceBox: box({ grow: true }),
      clickBox: backed(
        row(
          { w: 576, h: 80, gap: 16 },
          {
            levelTF: title('', { w: 96, color: Look.gold }),
            expBar: view(() => DartsExpBar, { w: 320 }),
            rateTF: label('概率', ON_PICTURE),
          },
        ),
        LookPicture.plate,
      ),
      btnBox: lotteryButtons(),
    }),
  },
  STAGE,
);

/** The hub's tab of hidden weapons: the forge, its level and the two draws. */
@component('DartsLotteryView')
export class DartsLotteryView extends DartsLotteryViewH {
  private readonly suspense = new Suspense();

  override onInit(): void {
    this.leftBtn.callBack = this.rightBtn.callBack = (rewards) => this.playDraw(rewards);
  }

  override regView(): void {
    this.regViewFun(DartsModule.ins, DartsMsg.DARTS_LOTTERY_CHANGE, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.clickBox, () => DartsLotteryRateWin.openUI());
    this.loop();
  }

  onUpdate(): void {
    const { level = 1, exp = 0 } = DartsModule.ins.lottery ?? {};
    const needed = DartsLotteryConfigLO.get(level + 1) && DartsLotteryConfigLO.get(level)?.exp;
    this.levelTF.text = `Lv.${level}`;
    this.expBar.show(needed ? { text: `${exp}/${needed}`, share: exp / needed } : { text: 'MAX', share: 1 });
    this.leftBtn.updateView();
    this.rightBtn.updateView();
  }

  onHideView(): void {
    this.suspense.end();
  }

  override onHide(): void {
    this.suspense.end();
  }

  getBtnGuide(): DartsLotteryBtn {
    return this.rightBtn;
  }

  getTipGuide(): Node {
    return this.clickBox;
  }

  /** The result is shown whatever becomes of the animation, or of the tab. */
  private playDraw(rewards: RewardRecord[]): void {
    if (!this.isValid || !UIUtil.findVisibleInHierarchy(this.node)) {
      DartsGetRewardScene.openUI(rewards);
      return;
    }
    this.suspense.play([{ skeleton: this.roleSpine, clip: 'enter' }], 0, () => {
      DartsGetRewardScene.openUI(rewards);
      if (this.isValid) this.loop();
      DartsModule.ins.hideDraw(false);
    });
    DartsModule.ins.hideDraw(true);
    // A press that began before the answer would draw again.
    TouchInput.ins.cover();
  }

  private loop(): void {
    this.roleSpine.playAni('loop', true);
  }
}
