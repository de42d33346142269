import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, image, list, title } from '#ui/layout/pieces';
import { CorpsMemberRow } from '../../members/CorpsMemberRow';
import type { CorpsMember } from '../../records';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import { closeWithRound } from './closeWithRound';

const CorpsMatchSetDefendSelectItemH = bind(CorpsMemberRow, {
  tickImg: image('ui_tick', { x: 208, y: -24, w: 56, h: 56 }),
});

/** A member who has no place yet. */
@component('CorpsMatchSetDefendSelectItem')
class CorpsMatchSetDefendSelectItem extends CorpsMatchSetDefendSelectItemH {
  setData(member: CorpsMember, isChosen = false, onTap?: () => void): void {
    this.showMember(member);
    this.tickImg.visible = isChosen;
    this.setTap(onTap);
  }
}

const CorpsMatchStrongholdSetDefendSelectWinH = bind(CBaseWin, {
  titleTF: title('选择驻守成员'),
  list: list(() => CorpsMatchSetDefendSelectItem, { h: 760, empty: '帮众皆已各就各位' }),
  sureBtn: button('确定', { main: true }),
});

/** Picks members for the free places of a fortress. */
@component('CorpsMatchStrongholdSetDefendSelectWin')
export class CorpsMatchStrongholdSetDefendSelectWin extends CorpsMatchStrongholdSetDefendSelectWinH {
  private fortressId = 0;
  private chosen: Id[] = [];

  override onInit(): void {
    this.list.renderHandler = (item) => {
      const member = item.dataSource as CorpsMember;
      item.setData(member, hasId(this.chosen, member.id), () => this.toggle(member.id));
    };
  }

  override regView(): void {
    closeWithRound(this);
    this.regViewFun(CorpsMatchModule.ins, CorpsMatchMsg.CORPS_MATCH_MATH_OPPONENT_INFO, this.draw);
  }

  override onShow(fortressId: number): void {
    this.fortressId = fortressId;
    this.chosen = [];
    this.addClick(this.sureBtn, this.confirm);
    this.draw();
    this.list.scrollTo(0);
  }

  private draw(): void {
    const { waitDeployPlayerVos } = CorpsMatchModule.ins;
    this.chosen = this.chosen.filter((id) => waitDeployPlayerVos.some((member) => hasId([id], member.id)));
    this.list.array = waitDeployPlayerVos;
  }

  private toggle(id: Id): void {
    const free = CorpsMatchModule.ins.own.find(this.fortressId)?.canDeployPlayerNum ?? 0;
    if (hasId(this.chosen, id)) this.chosen = this.chosen.filter((each) => !hasId([each], id));
    else if (this.chosen.length >= free) App.tips.toast('驻守人员已满');
    else this.chosen = withIds(this.chosen, id);
    this.draw();
  }

  private confirm(): void {
    const { fortressId, chosen } = this;
    if (chosen.length === 0) {
      App.tips.toast('请选择驻守成员');
      return;
    }
    const isInTime = CorpsMatchModule.ins.calendar.activityState === 'command';
    if (!isInTime) App.tips.toast('该阶段已结束');
    if (!isInTime || CorpsMatchNetCmd.ins.selectInFortress(fortressId, chosen)) this.closeSelf();
  }
}
