import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { CardRecord } from '#features/martialArts/records';
import { MartialArtsCreatStarComponent } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { LayerType } from '#ui/layers/LayerType';
import { GreatArtsQueue } from './GreatArtsQueue';
import { artOf, GREAT_ART } from './HeroLotteryEffectItem';
import { MartialArtsGetJueXueSceneH } from './MartialArtsGetJueXueScene.h';

/** Celebrates the great arts that were won, one for each tap. What comes while it shows waits its turn. */
@component('MartialArtsGetJueXueScene')
export class MartialArtsGetJueXueScene extends MartialArtsGetJueXueSceneH {
  override useSceneStack = false;
  override ignoreClose = true;

  static override openUI(art: CardRecord, onDone?: () => void): void {
    MartialArtsGetJueXueScene.openUIQueue(art);
    MartialArtsGetJueXueScene.openUI1(onDone);
  }

  /** Notes an art for the next `openUI1`. */
  static openUIQueue(art: CardRecord): void {
    GreatArtsQueue.ins.add(art);
  }

  static openUI1(onDone?: () => void): void {
    const queue = GreatArtsQueue.ins;
    if (onDone) queue.whenDone(onDone);
    if (queue.isShowing) return;
    queue.isShowing = !queue.isEmpty;
    if (queue.isShowing) MartialArtsGetJueXueScene.openOn(LayerType.UI_UP);
    else queue.settle();
  }

  /** Celebrates the great arts among these rewards. The spelling is given. */
  static chackPopScene(rewards: readonly RewardRecord[]): void {
    for (const reward of rewards) {
      if (reward.contents && artOf(reward)?.baseLo?.type === GREAT_ART) GreatArtsQueue.ins.add(reward.contents);
    }
    MartialArtsGetJueXueScene.openUI1();
  }

  /** The same for rewards that have their parsers already. */
  static chackPopScene1(parsers: readonly BaseRewardParser[]): void {
    MartialArtsGetJueXueScene.chackPopScene(parsers.flatMap(({ reward }) => reward ?? []));
  }

  override onRefresh(): void {
    this.addClick(this.clickBox, this.showNext);
    this.showNext();
  }

  /** Closed from outside, it leaves nobody waiting for what it had still to show. */
  override onClose(): void {
    GreatArtsQueue.ins.close();
  }

  private showNext(): void {
    const art = GreatArtsQueue.ins.next();
    if (art) this.showArt(art);
    else this.closeSelf();
  }

  private showArt(art: CardRecord): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(art.id) ?? MartialArtsVoData.creatVo({ ...art });
    const { name, job, tag } = card.baseLo;
    this.item.setData(card);
    this.nameTF.text = name;
    MartialArtsCreatStarComponent.creatStar(this.starBox, card.star, 1.2);
    this.jobTF.setData(job);
    this.tagTF.setData(tag);
    this.descHtml.text = card.showSkillDesc();
    this.uiSpine.playAni('animation2');
    this.item.getComponent(Animation)?.play();
  }
}
