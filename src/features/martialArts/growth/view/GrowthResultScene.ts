import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import type { AttrChange } from '#model/attribute/attrChanges';
import { fitView } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { Look } from '#ui/layout/look';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { GrowthResultSceneH } from './GrowthResultScene.h';

export const NO_FEATURE = '暂无特性解锁';

export interface GrowthResult {
  title: string;
  sound: string;
  /** Limits and attributes, before and after. */
  changes: readonly AttrChange[];
  /** Rich text: what the step has unlocked. */
  text: string;
  /** The stars before, when they are what has grown. */
  oldStar?: number;
  /** The clip of the light behind the card, played once; without one it shines on. */
  clip?: string;
}

/** Base of the panels that celebrate a step of a card, over the screen where it was taken. Fill it in `onRefresh`. */
export class GrowthResultScene extends GrowthResultSceneH {
  override useSceneStack = false;

  override onInit(): void {
    darken(this.closeBox);
  }

  override onShow(): void {
    this.addClick(this.closeBox, this.closeSelf);
  }

  protected showResult(card: MartialArtsVoData, { title, sound, changes, text, oldStar, clip }: GrowthResult): void {
    App.audio.playEffect(sound);
    void this.bgSpine.initByUrl('wuxue_bg');
    this.bgSpine.playAni(clip ?? 'loop', !clip);
    this.titleTF.text = title;
    this.baseItem.setData(card);
    this.qualityImg.skin = card.baseLo.leftQuality(card.starQuality);
    this.fightTF.text = StringUtil.num2Wan(card.fight);
    this.jobTF.setData(card.baseLo.job);
    this.tagTF.setData(card.baseLo.tag);
    this.starStep.visible = oldStar !== undefined;
    if (oldStar !== undefined) this.starStep.setData(oldStar, card.star);
    this.attrBox.array = changes;
    this.featureHtml.text = text === NO_FEATURE ? `<color=${Look.fadedInk}>${text}</color>` : text;
    fitView(this.node);
  }
}
