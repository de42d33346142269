import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';
import { loopClip } from '#ui/spine/loopClip';
import { playOnce } from '#ui/spine/playOnce';
import { MartialArtsSelectMgr } from '../../growth/MartialArtsSelectMgr';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsCampMgr } from '../MartialArtsCampMgr';
import { MartialArtsGoodOrEvilResetWin } from './MartialArtsGoodOrEvilResetWin';
import { MartialArtsGoodOrEvilViewH } from './MartialArtsGoodOrEvilView.h';

/** Where the attributes stand around the camp's emblem. */
const PLACES = [
  [-256, 40],
  [-148, -32],
  [148, -32],
  [256, 40],
] as const;
/** More than four stand in two lines. */
const CLOSE_PLACES = [64, -64].flatMap((y) => [-256, -148, 148, 256].map((x) => [x, y] as const));

/** After the step that completes a level, its effect plays before the camp's panel returns. */
const RETURN_MS = 2333;

/** The tab on which the selected card takes a side and rises in it. */
@component('MartialArtsGoodOrEvilView')
export class MartialArtsGoodOrEvilView extends MartialArtsGoodOrEvilViewH {
  /** None while the panel of the camp itself shows. */
  private attributeId: number | undefined;
  private isActivating = false;

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    this.regViewFun(MartialArtsCampMgr.ins, MartialArtsMsg.MARTIAL_ARTS_CAMP_BACK, this.updateView);
    this.regViewFun(MartialArtsCampMgr.ins, MartialArtsMsg.MARTIAL_ARTS_CAMP_UPGRAD, this.updateView);
    this.regViewFun(MartialArtsSelectMgr.ins, MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE, this.onUpdate);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.iconBtn, this.showCampPanel);
    this.addClick(this.attrPanel.backBtn, this.showCampPanel);
    this.addClick(this.resetBtn, this.openReset);
    this.upgradView.onChosen = (onlyId) => this.playActivation(onlyId);
    this.attrPanel.onRaised = (onlyId, attributeId) => this.playStep(onlyId, attributeId);
  }

  onUpdate(): void {
    this.isActivating = false;
    for (const entry of this.enterBox.items) entry.hideSpine();
    this.showCampPanel();
  }

  private get card(): MartialArtsVoData | undefined {
    const card = MartialArtsSelectMgr.ins.cardOn(this);
    return card?.campVo.isShowCamp() ? card : undefined;
  }

  private showCampPanel(): void {
    this.select(undefined);
  }

  private select(attributeId: number | undefined): void {
    this.timer.clear(this, this.showCampPanel);
    if (attributeId !== this.attributeId) this.attrPanel.resetData();
    this.attributeId = attributeId;
    this.updateView();
  }

  private updateView(): void {
    const { card, attributeId } = this;
    const camp = card?.campVo.baseLo;
    if (!card || !camp) return;
    const { campVo } = card;
    const isChosen = !!campVo.campLvLo();
    this.bannerItem.setData(card);
    this.bgImg.skin = camp.bgIcon;
    this.iconImg.skin = camp.icon;
    this.iconImg.gray = !isChosen;
    this.maskImg.skin = isChosen ? '' : camp.iconMaskIcon;
    this.selectImg.visible = attributeId === undefined;
    loopClip(this.bgSpine, camp.bgSpine, 'loop');
    if (!this.isActivating) loopClip(this.upSpine, isChosen ? camp.upSpine : undefined, 'loop');
    this.resetBtn.visible = campVo.isCanBack();
    this.dotBox.show(campVo.levelLos, (dot, { level }) => {
      dot.isLit = level <= campVo.level;
    });

    const ids = campVo.campAttrIds.filter((id) => MartialArtsCampAttrBaseConfigLO.has(id));
    const places = ids.length > PLACES.length ? CLOSE_PLACES : PLACES;
    this.enterBox.show(ids.slice(0, places.length), (entry, id, index) => {
      const [x, y] = places[index] ?? [0, 0];
      entry.pos(x, y);
      entry.setData(campVo, id === attributeId, () => this.select(id));
    });

    this.upgradView.visible = attributeId === undefined;
    this.attrPanel.visible = attributeId !== undefined;
    if (attributeId === undefined) this.upgradView.setData(card, camp);
    else this.attrPanel.setData(card, camp, attributeId);
  }

  private playActivation(onlyId: number): void {
    const { card } = this;
    const camp = card?.campVo.baseLo;
    if (card?.onlyId !== onlyId || !camp) return;
    this.isActivating = true;
    void playOnce(this.upSpine, camp.upSpine, 'enter', () => {
      this.isActivating = false;
      this.updateView();
    });
  }

  private playStep(onlyId: number, attributeId: number): void {
    const { card } = this;
    const camp = card?.campVo.baseLo;
    if (card?.onlyId !== onlyId || !camp) return;
    this.enterBox.items.find((entry) => entry.dataSource === attributeId)?.playAni(camp);
    if (card.campVo.isCanUpgrad()) this.timer.once(RETURN_MS, this, this.showCampPanel);
  }

  private openReset(): void {
    if (this.card?.campVo.isCanBack()) MartialArtsGoodOrEvilResetWin.openUI(this.card.onlyId);
    else App.tips.toast('暂不可回退');
  }
}
