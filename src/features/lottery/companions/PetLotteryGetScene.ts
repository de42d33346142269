import { component } from '#engine/scene/ClassRegistry';
import type { PetVo } from '#features/pet/model/PetVo';
import { PetBuffBox } from '#features/pet/view/PetBuffBox';
import { PetNameBox } from '#features/pet/view/PetNameBox';
import { PetOverlayScene } from '#features/pet/view/PetOverlayScene';
import { baseAttrRow, groundShadow, showBaseAttrs, showFigure } from '#features/pet/view/pieces';
import { onReset } from '#framework/modules/singletons';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { anywhere, label, repeat, spine, view } from '#ui/layout/pieces';
import { LotteryNetCmd } from '../recruit/LotteryNetCmd';
import { headline, nightSky, ON_NIGHT } from '../recruit/view/pieces';

const waiting: PetVo[] = [];

onReset(() => {
  waiting.length = 0;
});

const PetLotteryGetSceneH = bind(PetOverlayScene, {
  skyImg: nightSky(),
  lightSpine: spine('wuxue_bg', { x: 0, y: 128, scale: 2.3 }),
  // The ribbon of a new fight power stands above it.
  ...headline('侠客来投', 440),
  shadowImg: groundShadow({ x: 0, y: -96, scale: 2 }),
  uiRole: spine('', { x: 0, y: -96, scale: 2.4 }),
  nameBox: view(() => PetNameBox, { x: 0, y: -216, scale: 1.4 }),
  attrBox: baseAttrRow({ x: 0, y: -292 }, ON_NIGHT),
  hintTF: label('点击任意处继续', { x: 0, y: -552, ...ON_NIGHT }),
  clickBox: anywhere(),
  buffBox: repeat(() => PetBuffBox, { flow: 'row', x: 0, y: -412 }),
});

/** Presents the companions who have joined for the first time, one for each tap. */
@component('PetLotteryGetScene')
export class PetLotteryGetScene extends PetLotteryGetSceneH {
  /** Queues a companion, who is presented by `greet` or when a draw's result stands. */
  static openUIQueue(pet: PetVo): void {
    if (!waiting.includes(pet)) waiting.push(pet);
  }

  static delayShowPetGetScene(): void {
    if (waiting.length > 0 && !PetLotteryGetScene.showing()) PetLotteryGetScene.openUI();
  }

  /** Puts the scene among the pop-ups, for companions who came without a draw. A draw's result opens it itself. */
  static greet(): void {
    const isComing = PetLotteryGetScene.showing() || !!RewardShowModule.GetData(PetLotteryGetScene);
    if (waiting.length > 0 && !isComing && !LotteryNetCmd.ins.isLottery)
      RewardShowModule.Open(PetLotteryGetScene, false, null, LayerType.UI_UP);
  }

  override onShow(): void {
    this.addClick(this.clickBox, this.showNext);
    this.showNext();
  }

  private showNext(): void {
    const pet = waiting.shift();
    if (!pet) {
      this.closeSelf();
      return;
    }
    showFigure(this.uiRole, pet.modelURL);
    showBaseAttrs(this, pet.totalAttrs);
    this.nameBox.setData(PetBaseConfigLO.get(pet.baseId));
    this.buffBox.show(pet.buffList, (cell, buff) => cell.setData(buff));
    this.lightSpine.playAni('animation2');
  }
}
