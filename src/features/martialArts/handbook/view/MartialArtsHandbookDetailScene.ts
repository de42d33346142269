// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { MartialArtsSelectMgr } from '../../growth/MartialArtsSelectMgr';
import { MartialArtsMutualismWin } from '../../growth/view/MartialArtsMutualismWin';
import { starRows } from '../../model/cardAttrs';
import { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { MartialArtsHandbookDetailSceneH } from './MartialArtsHandbookDetailScene.h';

const TABS = [UiId.MARTIAL_ARTS_HANDBOOK_LEVEL, UiId.MARTIAL_ARTS_HANDBOOK_STAR];

function tabTitle(uiId: string): string {
  const [whole = '', own] = UiSettingLO.get(uiId)?.title.split('|') ?? [];
  return own || whole;
}

/** A card of the kind at the last level and stage, with its first star or its last. */
function previewOf({ id: baseId }: MartialArtsConfig, hasAllStars: boolean): MartialArtsVoData {
  const { id: stage = 1, levelLimit: level = 1 } = MartialArtsStageCostConfigLO.getLast() ?? {};
  const star = starRows(baseId).at(hasAllStars ? -1 : 0)?.star ?? 0;
  return MartialArtsVoData.creatVo({ id: 0, baseId, level, stage, star, tierLv: 0 });
}

/** One kind after another, as it would be when fully raised. */
@component('MartialArtsHandbookDetailScene')
export class MartialArtsHandbookDetailScene extends MartialArtsHandbookDetailSceneH {
  private kind: MartialArtsConfig | undefined;
  private pages: readonly MartialArtsConfig[] = [];

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
  }

  override onShow(): void {
    this.addClick(this.preBtn, () => this.turn(-1));
    this.addClick(this.nextBtn, () => this.turn(1));
    this.addClick(this.mutualismBox, this.openBond);
    // The two buttons only show these texts, whose words are given.
    this.addClick(this.yishiBtn, () => App.tips.toast('TODO 轶事'));
    this.addClick(this.dianpinBtn, () => App.tips.toast('TODO 点评'));
    this.addClick(this.closeBtn, this.closeSelf);
    this.starTabs.array = TABS.map(tabTitle);
    this.starTabs.selectHandler = () => this.draw();
  }

  /** A kind, alone or with the list through which the arrows page. */
  override onRefresh(param: MartialArtsConfig | [MartialArtsConfig, (readonly MartialArtsConfig[])?]): void {
    [this.kind, this.pages = []] = Array.isArray(param) ? param : [param];
    this.starTabs.selectIndex = 0;
    this.draw();
  }

  private draw(): void {
    if (!this.kind) return;
    const card = previewOf(this.kind, TABS[this.starTabs.selectIndex] === UiId.MARTIAL_ARTS_HANDBOOK_STAR);
    this.item.setData(card);
    this.levelView.onUpdate(card);
    this.mutualismBox.gray = !MartialArtsSelectMgr.ins.bondInfo(this.kind.id);
    this.preBtn.visible = !!this.neighbour(-1);
    this.nextBtn.visible = !!this.neighbour(1);
  }

  private neighbour(step: number): MartialArtsConfig | undefined {
    const index = this.pages.findIndex(({ id }) => id === this.kind?.id);
    return index < 0 ? undefined : this.pages[index + step];
  }

  private turn(step: number): void {
    this.kind = this.neighbour(step) ?? this.kind;
    this.draw();
  }

  private openBond(): void {
    const bond = this.kind && MartialArtsSelectMgr.ins.bondInfo(this.kind.id);
    if (bond) MartialArtsMutualismWin.openUI(bond);
  }
}
