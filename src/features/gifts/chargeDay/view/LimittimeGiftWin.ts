import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { PetLookups } from '#features/pet/model/PetLookups';
import { PetRewardParser } from '#features/pet/PetRewardParser';
import { App } from '#framework/App';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { showArrows } from '../../view/pageArrows';
import { ChargeDayGiftMgr } from '../ChargeDayGiftMgr';
import type { DayPack } from '../FirstGiftParser';
import { LimittimeGiftWinH } from './LimittimeGiftWin.h';

interface Figure {
  name: string;
  plate: string;
  seal?: string;
  /** An immortal's name as a picture. */
  nameImg?: string;
  skillTags: readonly string[];
}

function figureOf({ content, showRew }: DayPack): Figure | undefined {
  const immortal = ImmortalBaseConfigLO.get(Number.parseInt(content, 10));
  if (immortal) {
    const { name, nameImg, quality, skillTag } = immortal;
    return { name, nameImg, plate: `img_biaoti_0${quality}`, skillTags: [skillTag] };
  }
  const thing = showRew?.parser;
  if (thing instanceof PetRewardParser) {
    const seal = PetLookups.getLimitTimeGiftNameBg(thing.quality);
    return { name: thing.getName(), plate: `img_biaoti_0${thing.quality}`, seal, skillTags: thing.lo?.petSkills ?? [] };
  }
  App.log.error(`不支持展示的奖励类型: ${showRew?.type}`);
  return undefined;
}

/** The sale of companions and immortals, one pack at a time. */
@component('LimittimeGiftWin')
export class LimittimeGiftWin extends LimittimeGiftWinH {
  private packs: readonly DayPack[] = [];
  private index = 0;

  override regView(): void {
    watchActivities(this, this.onUpdate);
  }

  override onRefresh(): void {
    this.addClick(this.leftBtn, this.showPrevious);
    this.addClick(this.rightBtn, this.showNext);
    const gifts = ChargeDayGiftMgr.ins;
    this.packs = gifts.showLimitTimeLos();
    const unfinished = this.packs.findIndex((pack) => !gifts.parserOf(pack)?.isDraw(pack.id));
    if (this.packs.length > 0) this.updateUI(Math.max(0, unfinished));
    else this.closeSelf();
  }

  private onUpdate(): void {
    if (ChargeDayGiftMgr.ins.parserOf(this.packs[this.index])?.isOpen()) this.updateUI(this.index);
    else {
      TouchInput.ins.dropTapsUntilSeen();
      this.onRefresh();
    }
  }

  private showPrevious(): void {
    this.updateUI(this.index - 1);
  }

  private showNext(): void {
    this.updateUI(this.index + 1);
  }

  private updateUI(index: number): void {
    const pack = this.packs[index];
    const parser = ChargeDayGiftMgr.ins.parserOf(pack);
    if (!pack || !parser?.isOpen()) {
      App.tips.toast('活动已结束');
      return;
    }
    this.index = index;
    this.daysView.show(parser, pack);
    this.discountTag.text = pack.price ? `${Number(pack.price.toFixed(2))}折` : '';
    this.timeTF.set(parser.endTime, () => this.closeSelf());
    showArrows(this, index, this.packs.length);
    this.updateBackground(pack);
  }

  private updateBackground(pack: DayPack): void {
    const figure = figureOf(pack);
    this.showcase.show({ color: 'blue', titleImg: pack.titleIcon, picture: pack.bgImg });
    this.showcase.showName(figure);
    this.immortalNameImg.skin = figure?.nameImg ?? '';
    const skills = figure?.skillTags.flatMap((tag) => moduleSkill(tag, 1) ?? []);
    this.skillContentBox.show(skills ?? [], (item, skill) => item.setData(skill));
  }
}
