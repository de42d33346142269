import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { DarkSingleDropMgr } from '../DarkSingleDropMgr';
import { DarkSingleModule } from '../DarkSingleModule';
import { DarkSingleMsg } from '../DarkSingleMsg';
import { DarkSingleNetCmd } from '../DarkSingleNetCmd';
import type { DarkSingleStageVo } from '../DarkSingleStageVo';
import type { DarkSingleCardItem } from '../ladder/DarkSingleCardItem';
import { HideSwordSceneH } from './HideSwordScene.h';
import { HideSwordSelectWin } from './HideSwordSelectWin';

/** The entrance of the dark dungeon: the ladder of its stages, and what an attempt is played for. */
@component('HideSwordScene')
export class HideSwordScene extends HideSwordSceneH {
  private currentSword: DarkSingleStageVo | undefined;

  override onInit(): void {
    const drops = DarkSingleDropMgr.ins;
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.listView.onSelect = (stage) => this.select(stage);
    this.listView.onShowInfo = (stage, card) => this.showInfo(stage, card);
    this.addClick(this.subBtn, () => this.step(() => drops.subMultiple()));
    this.addClick(this.addBtn, () => this.step(() => drops.addMultiple()));
    this.addClick(this.rankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(RankType.DARK_SINGLE)));
    this.addClick(this.attackBtn, this.attack);
    this.addClick(this.closeBtn, this.closeSelf);
    this.addClick(this.closeDetailBox, this.hideInfo);
  }

  override regView(): void {
    this.regViewFun(DarkSingleDropMgr.ins, DarkSingleMsg.REFRESH_ITEMS, this.showStakes);
    this.regViewFun(DarkSingleModule.ins, [DarkSingleMsg.CHALLENGE_END, DarkSingleMsg.INFO_UPDATE], this.showLadder);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.showStakes);
    this.regViewFun(AdvertisementModule.ins, AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE, this.showVideo);
  }

  override onShow(): void {
    BattleRoomMgr.ins.show(BattleType.DARK_SINGLE.name);
    this.titleView.setData(UiId.DARK_SINGLE);
    this.hideInfo();
    this.showLadder();
    this.showVideo();
  }

  getAttackBtn(): Button {
    return this.attackBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private showLadder(): void {
    const model = DarkSingleModule.ins;
    model.checkReceiveDailyReward();
    this.listView.init(model.getAllSword());
    this.currentSword = model.frontier;
    if (this.currentSword) this.listView.selected(this.currentSword.id, true);
    this.showStakes();
  }

  private showStakes(): void {
    const { selectMultiple } = DarkSingleDropMgr.ins;
    const cost = DarkSingleConfigValueLO.DARK_SINGLE_COST;
    this.timesTF.text = `${selectMultiple}倍掉落`;
    if (cost) this.attackCost.setTimes(cost, selectMultiple);
    this.charmContainerBox.show(DarkSingleModule.ins.getSlotList(), (item, slot) =>
      item.setData(slot.isUnlock, slot.data, openCharms),
    );
  }

  private showVideo(): void {
    const type = AdvertisementType.DARK_SINGLE;
    this.advBtn.setData({
      type: AdvertisementModule.ins.residueAdTimes(type) > 0 ? type : undefined,
      mayWatch: () => !DarkSingleNetCmd.ins.videoLock.isLocked,
      onWatched: () => DarkSingleNetCmd.ins.drawAdvertisement(),
    });
  }

  private step(change: () => void): void {
    change();
    this.showStakes();
  }

  private select(stage: DarkSingleStageVo): void {
    if (stage.id < DarkSingleModule.ins.lowestStageId) return;
    this.currentSword = stage;
    this.listView.selected(stage.id);
  }

  private showInfo(stage: DarkSingleStageVo, card: DarkSingleCardItem): void {
    const { x, y } = this.node.worldToLocal(card.node.localToWorld({ x: 0, y: card.h / 2 }));
    this.closeDetailBox.visible = this.tipsBox.visible = true;
    this.tipsBox.setData(stage);
    this.tipsBox.pos(x, y + this.tipsBox.h / 2);
  }

  private hideInfo(): void {
    this.closeDetailBox.visible = this.tipsBox.visible = false;
  }

  private attack(): void {
    const drops = DarkSingleDropMgr.ins;
    const stage = this.currentSword;
    if (!stage || DarkSingleConfigValueLO.DARK_SINGLE_COST?.isEnough(true, drops.selectMultiple) === false) return;
    if (stage.isUnlock) drops.enter(stage);
    else this.returnToFrontier();
  }

  /** Leads a player who has looked ahead back to the open stage. The second tap of two isn't meant for that one. */
  private returnToFrontier(): void {
    App.tips.toast('未解锁');
    const { frontier } = DarkSingleModule.ins;
    if (frontier) this.select(frontier);
    TouchInput.ins.dropSecondTap();
  }
}

function openCharms(): void {
  HideSwordSelectWin.openUI();
}
