import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import { showArrows } from '#features/gifts/view/pageArrows';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { TeamDungeonConfigLO } from '#tables/bounty/TeamDungeonConfigLO';
import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import { VirtualListAlign } from '#ui/list/VirtualListLayoutType';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { type Difficulty, difficultiesOf, lockOf, lockOfOrder, type Order, orderOf } from '../bountyRules';
import { TeamDungeonModule } from '../TeamDungeonModule';
import { TeamDungeonMsg } from '../TeamDungeonMsg';
import { JiangHuOrderMainViewH } from './JiangHuOrderMainView.h';
import { JiangHuTeamScene } from './JiangHuTeamScene';

/** How many locked bounties are listed, for the player to look forward to. */
const LOCKED_SHOWN = 5;
const SCROLL_SECONDS = 0.3;

/** The wanted men. A player who has a team goes on to it at once. */
@component('JiangHuOrderMainView')
export class JiangHuOrderMainView extends JiangHuOrderMainViewH {
  private portrait: BossPortrait | undefined;

  static override openUI(): void {
    if (TeamDungeonModule.ins.team) JiangHuTeamScene.openUI();
    else super.openUI();
  }

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.portrait = new BossPortrait(this.bossBox);
    this.orderList.selectHandler = (index) => this.chooseAt(index);
  }

  override regView(): void {
    this.regViewFun(TeamDungeonModule.ins, TeamDungeonMsg.CHANGE, this.draw);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, () => {
      TeamDungeonModule.ins.forgetChoice();
      this.closeSelf();
    });
    this.addClick(this.mallBtn, () => MainUIMgr.ins.openFun(UiId.MALL_ENTER, TeamDungeonValueConfigLO.MALL_ID));
    this.addClick(this.goBtn, this.go);
    this.addClick(this.leftBtn, () => this.chooseAt(this.place - 1));
    this.addClick(this.rightBtn, () => this.chooseAt(this.place + 1));
    this.draw();
    this.orderList.scrollTo(this.place);
  }

  getGoBtn() {
    return this.goBtn;
  }

  /** Where the chosen bounty stands in the list. */
  private get place(): number {
    return shownOrders().findIndex(({ id }) => id === TeamDungeonModule.ins.difficulty?.dungeonId);
  }

  /** Chooses a bounty of the list, which brings it to its middle. */
  private chooseAt(place: number): void {
    this.choose(shownOrders()[place]);
    this.orderList.scrollToIndex(place, VirtualListAlign.Center, SCROLL_SECONDS);
  }

  private draw(): void {
    const { difficulty } = TeamDungeonModule.ins;
    const order = difficulty && orderOf(difficulty);
    const orders = shownOrders();
    this.orderList.array = orders;
    showArrows(this, this.place, orders.length);
    if (!difficulty || !order) return;
    this.nameTF.text = order.name;
    this.arrestLvTF.text = `缉拿等级：${order.unlockLevel}级`;
    this.infoView.show(difficulty);
    this.tabContentBox.show(difficultiesOf(order), (tab, each) => tab.setData(each));
    void this.showBoss(difficulty);
  }

  private async showBoss({ monsterIds }: Difficulty): Promise<void> {
    const boss = await this.portrait?.showMonster(monsterIds?.[0] ?? 0);
    if (boss) this.bossFightTF.text = `战力 ${StringUtil.num2Wan(boss.lineup.fighterModelInfo.fight)}`;
  }

  private choose(order: Order | undefined): void {
    const [first] = order ? difficultiesOf(order) : [];
    if (first && TeamDungeonModule.ins.difficulty?.dungeonId !== order?.id) TeamDungeonModule.ins.choose(first);
  }

  private go(): void {
    const { difficulty, hunter } = TeamDungeonModule.ins;
    const order = difficulty && orderOf(difficulty);
    if (!difficulty || !order) return;
    const lock = lockOf(difficulty, hunter) ?? lockOfOrder(order, hunter);
    if (lock) App.tips.toast(lock);
    else JiangHuTeamScene.openUI();
  }
}

function shownOrders(): readonly Order[] {
  const orders = TeamDungeonConfigLO.getAll();
  const locked = orders.filter((order) => lockOfOrder(order, TeamDungeonModule.ins.hunter));
  const last = locked[LOCKED_SHOWN - 1];
  return last ? orders.slice(0, orders.indexOf(last) + 1) : orders;
}
