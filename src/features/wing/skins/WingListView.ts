import { component } from '#engine/scene/ClassRegistry';
import { showFigure } from '#features/pet/view/pieces';
import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { followOwned } from '#model/followOwned';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { showStars } from '#ui/widgets/star/starRow';
import { stageOf } from '../stageOf';
import { starLevelOf, starLevelsOf, type WingSkin } from '../starLevels';
import { WingModule } from '../WingModule';
import { WingMsg } from '../WingMsg';
import { WingNetCmd } from '../WingNetCmd';
import { WingListViewH } from './WingListView.h';
import { WingSkinPreviewWin } from './WingSkinPreviewWin';

const MAX_STARS = 5;

/** All skins: here they are unlocked, given stars and chosen to follow. */
@component('WingListView')
export class WingListView extends WingListViewH {
  /** Owned ones first, then by quality. */
  private skins: WingSkin[] = [];
  private index = 0;

  override regView(): void {
    const wing = WingModule.ins;
    this.regViewFun(wing, [WingMsg.UNLOCK_SKIN, WingMsg.LEVEL_SKIN, WingMsg.WING_RECONNECT], this.sortAgain);
    this.regViewFun(wing, WingMsg.LEVEL_SKIN, (_event, [id] = []) => id !== undefined && WingSkinPreviewWin.openUI(id));
    this.regViewFun(wing, WingMsg.CHANGE_SKIN, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, () => this.withSkin(unlock));
    this.addClick(this.upgradeBtn, () => this.withSkin(raiseStar));
    this.addClick(this.wearBtn, () => this.withSkin(follow));
    this.list.renderHandler = (cell, index) => cell.show(index === this.index);
    this.list.selectHandler = (index) => {
      this.index = index;
      this.updateView();
    };
    this.showSkins(WingModule.ins.skinId);
  }

  private withSkin(act: (skin: WingSkin) => void): void {
    const skin = this.skins[this.index];
    if (skin) act(skin);
  }

  /** By the time of a reply the player may have gone on to another skin. */
  private sortAgain(): void {
    this.showSkins(this.skins[this.index]?.id);
  }

  private showSkins(selectedId: number | undefined): void {
    const owned = ({ id }: WingSkin) => Number(WingModule.ins.checkIsActiveSkin(id));
    this.skins = [...WingSkinConfigLO.getAll()].sort((a, b) => owned(b) - owned(a) || b.quality - a.quality);
    this.index = Math.max(
      0,
      this.skins.findIndex(({ id }) => id === selectedId),
    );
    this.updateView();
    this.list.scrollTo(Math.max(0, this.index - 2));
  }

  private updateView(): void {
    this.list.array = this.skins;
    this.withSkin((skin) => {
      this.showDetail(skin);
      this.showActions(skin);
    });
  }

  private showDetail(skin: WingSkin): void {
    const wing = WingModule.ins;
    const stars = skin.costs ? (wing.getCurSkinLevel(skin.id) ?? 0) : 0;
    const held = skin.fixedValues?.[0];
    const [name, value] = AttributeMgr.getAlterTrans(held);
    this.stageImg.skin = stageOf(skin);
    showFigure(this.UISpine, wing.getWingSkinURL(skin.id) ?? '');
    showStars(this.starBox, stars, 32);
    this.nameTF.text = skin.name;
    this.attrTF.text = skin.desc;
    this.wingGainTF.text = skin.gainDesc;
    this.wingHeadImg.skin = skin.skillIcon;
    this.skillBox.visible = !!skin.skill;
    this.noSkillTF.visible = !skin.skill;
    this.wingSkillDescHtml.text = skillLine(skin.id, stars);
    this.attrHtml.visible = !!held;
    this.attrHtml.text = `<outline color=#000000 width=1>持有效果:${name}+<color=#95E95D>${value}</color></outline>`;
  }

  private showActions({ id, costs }: WingSkin): void {
    const wing = WingModule.ins;
    const isUsable = wing.checkIsActiveSkin(id) && wing.checkIsCanUnlock(id);
    const starCost = isUsable && costs ? starLevelOf(id, wing.getCurSkinLevel(id))?.costs : undefined;
    this.sureBtn.visible = !isUsable;
    this.sureBtn.gray = !wing.checkIsCanUnlock(id);
    this.costBox.setData(isUsable ? undefined : costs);
    this.upgradeBox.visible = !!starCost;
    this.upgradeCost.setData(starCost);
    this.wearBtn.visible = isUsable;
    this.wearBtn.text = wing.checkIsUseSkin(id) ? '跟随中' : '跟随';
    this.wearBtn.x = starCost ? -this.upgradeBox.x : this.sureBtn.x;
  }
}

function skillLine(skinId: number, stars: number): string {
  const [first] = starLevelsOf(skinId);
  return first ? `${first.skillName}：${(starLevelOf(skinId, stars) ?? first).skillDesc}` : '无技能描述';
}

function unlock({ id, costs }: WingSkin): void {
  if (!WingModule.ins.checkIsCanUnlock(id)) App.tips.toast('未达到解锁条件');
  else if (WingModule.ins.checkIsActiveSkin(id)) return;
  else if (costs?.isEnough(true) ?? true) WingNetCmd.ins.unlockSkin(id);
  else App.tips.toast('道具不足');
}

function raiseStar({ id }: WingSkin): void {
  const stars = WingModule.ins.getCurSkinLevel(id);
  if (stars === undefined) return;
  if (stars >= MAX_STARS || !starLevelOf(id, stars + 1)) App.tips.toast('暂时不能升星或者已经满星了');
  else if (starLevelOf(id, stars)?.costs?.isEnough(true) ?? true) WingNetCmd.ins.levelUpSkin(id);
}

function follow({ id }: WingSkin): void {
  if (!WingModule.ins.checkIsUseSkin(id)) WingNetCmd.ins.wearSkin(id);
}
