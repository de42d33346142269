import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { ImmortalBattleConfigLO } from '#tables/immortal/ImmortalBattleConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, column, label, list, repeat, richText, scroll, title, view } from '#ui/layout/pieces';
import { withImmortalIn } from '../battleMaps';
import { ImmortalBonusView } from '../detail/ImmortalBonusView';
import { ImmortalModule } from '../ImmortalModule';
import { ImmortalMsg } from '../ImmortalMsg';
import { ImmortalNetCmd } from '../ImmortalNetCmd';
import type { ImmortalVoData } from '../ImmortalVoData';
import type { BattleMap } from '../records';
import { ImmortalDeployItem } from './ImmortalDeployItem';
import { ImmortalDeploySelectItem } from './ImmortalDeploySelectItem';

const ImmortalDeployWinH = bind(CBaseWin, {
  titleTF: title('仙缘上阵'),
  deployBox: repeat(() => ImmortalDeployItem, { flow: 'row', w: 560, h: 128, gap: 32 }),
  infoBox: backed(
    box(
      { w: 576, h: 304 },
      {
        emptyTF: label('从下方选一位仙人上阵', { x: 0, y: 0, color: Look.fadedInk }),
        contentBox: column(
          { x: 0, y: 0, w: 560, gap: 8 },
          {
            nameTF: label('', { size: 28, color: Look.cinnabar }),
            skillPanel: scroll({ h: 88, grow: false }, { skillHtml: richText('', { w: 528 }) }),
            bonusView: view(() => ImmortalBonusView),
          },
        ),
      },
    ),
    LookPicture.card,
  ),
  list: list(() => ImmortalDeploySelectItem, { grid: true, h: 272, gap: 16, empty: '邀约仙人后即可上阵' }),
  sureBtn: button('确定', { main: true }),
});

/** Puts immortals into the battle slots. Nothing is sent before the player confirms. */
@component('ImmortalDeployWin')
export class ImmortalDeployWin extends ImmortalDeployWinH {
  private _deployMap: Readonly<BattleMap> = {};
  /** The slots as the server had them when the player's changes began. */
  private saved: Readonly<BattleMap> = {};
  private slotId = 0;

  /** Opens once the first slot is open; before that the player is told what opens it. */
  static override openUI(): void {
    const [first] = ImmortalBattleConfigLO.getAll();
    if (first && ConditionMgr.checkCondition(first.conditionId, true)) super.openUI();
  }

  /** A new level may open a slot. */
  override regView(): void {
    this.regViewFun(ImmortalModule.ins, ImmortalMsg.IMMORTA_MODULE_INFO, this.followSaved);
    followLevel(this, this.updateView);
  }

  override onShow(): void {
    const slots = ImmortalBattleConfigLO.getAll();
    this._deployMap = this.saved = ImmortalModule.ins.battleMap;
    this.slotId = (slots.find(({ id }) => this._deployMap[id]) ?? slots[0])?.id ?? 0;
    this.addClick(this.sureBtn, this.confirm);
    this.list.renderHandler = (cell) => cell.show(this._deployMap[this.slotId]);
    this.list.selectHandler = (index) => this.choose(this.list.getItem(index));
    this.updateView();
    this.list.scrollTo(0);
  }

  /** The reply to the last change may come after the opening. Without it, the next change would undo the last. */
  private followSaved(): void {
    if (this._deployMap === this.saved) this._deployMap = this.saved = ImmortalModule.ins.battleMap;
    this.updateView();
  }

  private immortalIn(slotId: number): ImmortalVoData | undefined {
    return ImmortalModule.ins.getImmortalById(this._deployMap[slotId]);
  }

  private updateView(): void {
    this.deployBox.show(ImmortalBattleConfigLO.getAll(), (item, { id, conditionId }) => {
      item.setData(conditionId, this.immortalIn(id), id === this.slotId);
      item.setTap(() => this.selectSlot(id, conditionId));
    });
    this.list.array = ImmortalModule.ins.hasImmortalVos;
    const immortal = this.immortalIn(this.slotId);
    this.emptyTF.visible = !immortal;
    this.contentBox.visible = !!immortal;
    if (!immortal) return;
    const skill = immortal.skillLo;
    this.nameTF.text = `${immortal.name}（${immortal.level}级）`;
    this.skillHtml.text = skill ? `${skill.name}(Lv.${skill.level}):${skill.desc}${skill.buffDesc}` : '暂无技能';
    this.bonusView.setData(immortal);
    this.skillPanel.scrollToTop();
  }

  private selectSlot(slotId: number, conditionId: string): void {
    if (!ConditionMgr.checkCondition(conditionId, true)) return;
    this.slotId = slotId;
    this.updateView();
  }

  private choose({ lo }: ImmortalVoData): void {
    this._deployMap = withImmortalIn(this._deployMap, this.slotId, lo.id);
    this.updateView();
  }

  private confirm(): void {
    const saved = ImmortalModule.ins.battleMap;
    if (Object.entries(this._deployMap).every(([slot, id]) => saved[slot] === id)) {
      App.tips.toast('未变更');
      return;
    }
    ImmortalNetCmd.ins.battle(this._deployMap);
    this.closeSelf();
  }
}
