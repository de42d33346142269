import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, list, repeat, title, view } from '#ui/layout/pieces';
import type { CorpsMatchFortressVo } from '../CorpsMatchFortressVo';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import type { CorpsMatchDefenderRecord } from '../records';
import { permissionsDesc } from '../warTexts';
import { CorpsMatchStrongholdSetDefendSelectWin } from './CorpsMatchStrongholdSetDefendSelectWin';
import { closeWithRound } from './closeWithRound';

const SLOT = { w: 104, h: 156 };

const CorpsMatchSetDefendSlotItemH = bind(
  CBaseView,
  {
    frameImg: image(LookPicture.card, { x: 0, y: 30, w: 96, h: 96, stretch: true }),
    plusImg: image('plus', { x: 0, y: 30, w: 48, h: 48 }),
    avatar: view(() => PlayerHead, { x: 0, y: 30, scale: 0.86 }),
    removeImg: image('ui_button_close', { x: 36, y: 66, w: 40, h: 40 }),
    nameTF: label('', { x: 0, y: -35, w: SLOT.w, size: TypeSize.small }),
    fightTF: label('', { x: 0, y: -62, w: SLOT.w, size: TypeSize.small, color: Look.cinnabar }),
  },
  SLOT,
);

/** A place in a fortress: a tap fills it, or takes its defender away. */
@component('CorpsMatchSetDefendSlotItem')
class CorpsMatchSetDefendSlotItem extends CorpsMatchSetDefendSlotItemH {
  override onInit(): void {
    this.avatar.useClick = false;
  }

  show(fortress: CorpsMatchFortressVo, defender: CorpsMatchDefenderRecord | undefined): void {
    const { playerInfo } = defender?.fighterMirror ?? {};
    this.avatar.visible = this.removeImg.visible = !!playerInfo;
    this.plusImg.visible = !playerInfo;
    if (playerInfo) this.avatar.setAvatar(playerInfo);
    this.nameTF.text = StringUtil.goBeyondToPoint(4, playerInfo?.name) || '待命';
    this.nameTF.fontColor = playerInfo ? Look.ink : Look.fadedInk;
    this.fightTF.text = playerInfo ? StringUtil.num2Wan(playerInfo.score ?? 0) : '';
    this.setTap(() => change(fortress, defender));
  }
}

function change(
  { fortressId, canDeployPlayerNum }: CorpsMatchFortressVo,
  defender: CorpsMatchDefenderRecord | undefined,
): void {
  if (CorpsMatchModule.ins.calendar.activityState !== 'command') App.tips.toast('该阶段已结束');
  else if (defender) CorpsMatchNetCmd.ins.selectOutFortress(defender.defPlayerId);
  else if (canDeployPlayerNum <= 0) App.tips.toast('已满员');
  else CorpsMatchStrongholdSetDefendSelectWin.openUI(fortressId);
}

const CorpsMatchSetDefendItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -260, y: 82, w: 300, align: 'left', size: TypeSize.large, color: Look.cinnabar }),
    countTF: label('', { x: 260, y: 82, w: 120, align: 'right' }),
    slotBox: repeat(() => CorpsMatchSetDefendSlotItem, { flow: 'row', x: 0, y: -16, w: 544, h: SLOT.h, gap: 4 }),
  },
  { frame: 'card', w: 560, h: 212 },
);

/** The places of one fortress. */
@component('CorpsMatchSetDefendItem')
class CorpsMatchSetDefendItem extends CorpsMatchSetDefendItemH {
  setData(fortress: CorpsMatchFortressVo): void {
    const { name, defPlayers, defPlayerTotalNum } = fortress;
    this.nameTF.text = name;
    this.countTF.text = `${defPlayers.length}/${defPlayerTotalNum}`;
    const slots = Array.from({ length: defPlayerTotalNum }, (_, index) => ({ defender: defPlayers[index] }));
    this.slotBox.show(slots, (item, { defender }) => item.show(fortress, defender));
  }
}

const CorpsMatchSetDefendWinH = bind(CBaseWin, {
  titleTF: title('布防'),
  descTF: label('', { w: 560, color: Look.fadedInk }),
  list: list(() => CorpsMatchSetDefendItem, { h: 880 }),
});

/** Where officers fill the places that the members have left. */
@component('CorpsMatchSetDefendWin')
export class CorpsMatchSetDefendWin extends CorpsMatchSetDefendWinH {
  override regView(): void {
    closeWithRound(this);
    this.regViewFun(CorpsMatchModule.ins, Object.values(CorpsMatchMsg), this.draw);
  }

  override onShow(): void {
    this.descTF.text = permissionsDesc();
    this.draw();
    this.list.scrollTo(0);
  }

  private draw(): void {
    this.list.array = CorpsMatchModule.ins.own.fortresses;
  }
}
