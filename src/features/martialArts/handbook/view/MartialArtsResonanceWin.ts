import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, emptyState, label, list, redDot, repeat, row, scroll, title } from '#ui/layout/pieces';
import { MartialArtsDeployMgr } from '../../deploy/MartialArtsDeployMgr';
import { MartialArtsSectDetailWin } from '../../deploy/view/MartialArtsSectDetailWin';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import { MartialArtsProwessActivateWin } from './MartialArtsProwessActivateWin';
import { MartialArtsResonanceItem } from './MartialArtsResonanceItem';
import { MartialArtsResonanceTabItem } from './MartialArtsResonanceTabItem';

const MartialArtsResonanceWinH = bind(CBaseWin, {
  titleTF: title('功法共鸣'),
  tabList: list(() => MartialArtsResonanceTabItem, { horizontal: true, h: 72, grow: false }),
  levelTF: label('', { size: 28 }),
  panel: scroll({ h: 480 }, { itemBox: repeat(() => MartialArtsResonanceItem, { gap: 8 }) }),
  emptyView: emptyState('提升造诣可解锁共鸣'),
  bottomBox: row(
    { gap: 24 },
    {
      detailBtn: button('推荐阵容'),
      masteryBtn: button('提升造诣', { main: true }, { redImg: redDot({ x: 94, y: 32 }) }),
    },
  ),
});

/** What several deployed cards of one type bring. */
@component('MartialArtsResonanceWin')
export class MartialArtsResonanceWin extends MartialArtsResonanceWinH {
  private type = '';

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_MASTERY_UPDATA, this.updateView);
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.updateView);
    followReconnection(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.masteryBtn, () => MartialArtsProwessActivateWin.openUI(this.type));
    this.addClick(this.detailBtn, () => MartialArtsSectDetailWin.openUI());
    this.tabList.renderHandler = (tab, index) => tab.show(this.tabList.getItem(index), this.type);
    this.tabList.selectHandler = (index) => this.selectType(this.tabList.getItem(index));
  }

  /** Without a type: that of the best active resonance. */
  override onRefresh(type?: string): void {
    const handbook = MartialArtsHandBookMgr.ins;
    this.selectType(type ?? handbook.showResonanceLo()?.type ?? handbook.resonanceTypes()[0] ?? '');
    this.tabList.scrollTo(Math.max(0, this.tabList.array.indexOf(this.type)));
  }

  private selectType(type: string): void {
    this.type = type;
    this.updateView();
    this.panel.scrollToTop();
  }

  private updateView(): void {
    const handbook = MartialArtsHandBookMgr.ins;
    const resonances = handbook.showResonanceLos(this.type);
    this.tabList.array = handbook.resonanceTypes();
    this.levelTF.text = `造诣等级：${handbook.mastery2Lv(this.type)}`;
    this.redImg.visible = handbook.checkUpgradMastery(this.type);
    this.emptyView.visible = resonances.length === 0;
    this.itemBox.show(resonances, (item) => item.show());
  }
}
