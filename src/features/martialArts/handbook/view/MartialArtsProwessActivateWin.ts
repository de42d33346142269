import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import type { MasteryRow } from '../Masteries';
import { DOT_PITCH, MartialArtsProwessActivateWinH } from './MartialArtsProwessActivateWin.h';

const TEXT_COLOR = '#495365';
const LACK_COLOR = '#D25C5C';

function describe({ type, needExp, skillTag2Lv, attrs }: MasteryRow): string {
  const handbook = MartialArtsHandBookMgr.ins;
  const exp = handbook.mastery2Exp(type);
  const effect = MartialArtsUtil.desc(skillTag2Lv, attrs, TEXT_COLOR, TEXT_COLOR);
  const owned = `<color=${exp >= needExp ? TEXT_COLOR : LACK_COLOR}>${exp}</color>`;
  return `${effect && `激活效果：${effect}\n`}激活条件：${handbook.masteryName(type)}值(${owned}/${needExp})`;
}

/** The mastery of one type: its levels in pages, and the button that activates the next. */
@component('MartialArtsProwessActivateWin')
export class MartialArtsProwessActivateWin extends MartialArtsProwessActivateWinH {
  private type = '';
  private selected: MasteryRow | undefined;
  private page: readonly MasteryRow[] = [];

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_HANDBOOK_UPDATE, this.updateMastery);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_MASTERY_UPDATA, this.updateMastery);
    followReconnection(this, this.updateMastery);
  }

  override onShow(): void {
    this.addClick(this.preBtn, () => this.turnTo((this.page[0]?.level ?? 0) - 1, '已经是第一层了'));
    this.addClick(this.nextBtn, () => this.turnTo((this.page.at(-1)?.level ?? 0) + 1, '已经是最该层了'));
    this.addClick(this.sureBtn, this.activate);
    this.addClick(this.helpBtn, this.showTip);
    this.addClick(this.clickBox, this.hideTip);
    this.typeList.renderHandler = (item, index) => item.setData(this.typeList.getItem(index), this.type);
    this.typeList.selectHandler = (index) => {
      if (this.typeList.getItem(index) !== this.type) this.selectType(this.typeList.getItem(index));
    };
  }

  override onRefresh(type: string): void {
    this.hideTip();
    this.selectType(type);
    this.typeList.scrollTo(Math.max(0, this.typeList.array.indexOf(type)));
  }

  private selectType(type: string): void {
    const handbook = MartialArtsHandBookMgr.ins;
    this.type = type;
    this.selected = handbook.masteryLo(type) ?? handbook.minMasteryLo(type);
    this.page = this.selected ? handbook.masteryLevelLos(type, this.selected.level) : [];
    this.updateMastery();
  }

  private updateMastery(): void {
    const { type } = this;
    const handbook = MartialArtsHandBookMgr.ins;
    const resonance = handbook.nextActivateResonanceLo(type);
    const action = handbook.checkUpgradMastery(type) ? '升级' : '获取造诣';
    this.typeList.array = handbook.masteryTypes();
    this.sureBtn.text = handbook.checkIsLimitMastery(type) ? '已满级' : action;
    this.levelTF.text = `${handbook.masteryName(type)}${handbook.mastery2Lv(type)}级`;
    this.nextTF.text = resonance ? `${resonance.masteryLv}级激活：${resonance.name}` : '暂无激活';
    this.helpBtn.visible = !!resonance;
    this.updateSelectLevel();
  }

  private updateSelectLevel(): void {
    const { page, selected, levelBar } = this;
    const middle = (page.length - 1) / 2;
    const passed = MartialArtsHandBookMgr.ins.mastery2Lv(this.type) - (page[0]?.level ?? 0);
    this.dotBox.show(page, (dot, _level, index) => {
      dot.pos((index - middle) * DOT_PITCH, 0);
      dot.show(index, selected?.level, (lo) => this.selectLevel(lo));
    });
    levelBar.visible = page.length > 1;
    if (page.length > 1) {
      levelBar.w = (page.length - 1) * DOT_PITCH;
      levelBar.progress = passed / (page.length - 1);
    }
    this.descHtml.text = selected ? describe(selected) : '';
  }

  private selectLevel(lo: MasteryRow): void {
    this.selected = lo;
    this.updateSelectLevel();
  }

  private turnTo(level: number, endText: string): void {
    const page = MartialArtsHandBookMgr.ins.masteryLevelLos(this.type, level);
    if (page.length === 0) {
      App.tips.toast(endText);
      return;
    }
    this.page = page;
    this.updateSelectLevel();
  }

  private activate(): void {
    const { type } = this;
    const handbook = MartialArtsHandBookMgr.ins;
    const next = handbook.masteryNextLo(type);
    if (!next) App.tips.toast('已满级');
    else if (handbook.checkUpgradMastery(type)) MartialArtsNetCmd.ins.activeMasteryGallery(type, next.level);
    else MartialArtsTypeConfigLO.get(type)?.cost?.parser?.notEnoughHandler();
  }

  private showTip(): void {
    const resonance = MartialArtsHandBookMgr.ins.nextActivateResonanceLo(this.type);
    this.clickBox.visible = !!resonance;
    if (resonance) this.tipItem.show(resonance);
  }

  private hideTip(): void {
    this.clickBox.visible = false;
  }
}
