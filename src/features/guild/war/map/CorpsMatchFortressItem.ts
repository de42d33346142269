import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, progress, title } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import type { CorpsMatchFortressVo } from '../CorpsMatchFortressVo';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { canGarrison, garrison } from '../orders';
import { bonusMarkup } from '../warTexts';
import { CorpsMatchFortressDetailWin } from './CorpsMatchFortressDetailWin';

const SIZE = { w: 208, h: 232 };

const CorpsMatchFortressItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: -44, anchorY: 0, scale: 0.56 }),
    nameBox: backed(
      box({ x: 0, y: -64, w: 168, h: 44 }, { nameTF: title('', { x: 0, y: 0, w: 144, size: TypeSize.large }) }),
      'main_tablet',
    ),
    countBar: progress({ x: 0, y: -98, w: 136, h: 22 }),
    countTF: label('', { x: 0, y: -98, size: TypeSize.small, ...ON_PICTURE }),
    buffBox: backed(
      box({ x: 76, y: -20, w: 48, h: 48 }, { buffImg: image('', { x: 0, y: 0, w: 36, h: 36 }) }),
      LookPicture.plate,
    ),
    lockImg: image('lock', { x: 0, y: 16, w: 56, h: 56 }),
    defeatImg: image('seal_攻破', { x: 0, y: 24, w: 104, h: 104 }),
    fightImg: image('ui_emblem_crossed-swords', { x: 0, y: 40, w: 96, h: 96 }),
    focusImg: image('seal_集火', { x: -72, y: 64, w: 72, h: 72 }),
    postBtn: button('驻守', { x: 0, y: 48, w: 120, h: 72, size: TypeSize.normal }),
  },
  SIZE,
);

/** A fortress on the map of the war. */
@component('CorpsMatchFortressItem')
export class CorpsMatchFortressItem extends CorpsMatchFortressItemH {
  private fortress: CorpsMatchFortressVo | undefined;
  private isOwn = true;
  private readonly deadline = new Deadline();

  override onShow(): void {
    this.addClick(this.postBtn, this.askToGarrison);
    for (const part of [this.iconImg, this.nameBox]) this.addClick(part, this.open);
  }

  override onHide(): void {
    this.deadline.clear();
  }

  show(fortress: CorpsMatchFortressVo, isOwn: boolean): void {
    this.fortress = fortress;
    this.isOwn = isOwn;
    const { fortressLo, isBroken, bonuses } = fortress;
    this.iconImg.skin = (isOwn ? fortressLo?.owerIcon : fortressLo?.enemyIcon) ?? '';
    this.iconImg.gray = isBroken;
    this.nameTF.text = fortress.name;
    this.defeatImg.visible = isBroken;
    this.buffBox.visible = bonuses.length > 0;
    this.buffImg.skin = bonuses[0] ? (AttributeMgr.getProImg(bonuses[0].type) ?? '') : '';
    this.showMarks(fortress);
    this.showGarrison(fortress);
    this.showFight();
  }

  /** What our officers have marked among the enemy's, and what can't be attacked yet. */
  private showMarks({ fortressId, isBroken }: CorpsMatchFortressVo): void {
    const { own, enemy } = CorpsMatchModule.ins;
    const isTarget = !this.isOwn && !isBroken;
    this.lockImg.visible = isTarget && enemy.isKnown && CorpsMatchModule.ins.getUnlockDesc(fortressId) !== '';
    this.focusImg.visible = isTarget && own.tabFortressList.includes(fortressId);
  }

  /** The defenders who were posted there, and from the attack on those who still stand. */
  private showGarrison({
    isBroken,
    defPlayers,
    defPlayerTotalNum,
    playerVos,
    players,
    isOwnPost,
    canDeployPlayerNum,
  }: CorpsMatchFortressVo): void {
    const { calendar, selfFortressId } = CorpsMatchModule.ins;
    const isGarrison = this.isOwn && calendar.activityState === 'garrison';
    const isManned = isGarrison || (this.isOwn && calendar.activityState === 'command');
    const [count, most] = isManned ? [defPlayers.length, defPlayerTotalNum] : [playerVos.length, players.length];
    this.countBar.visible = this.countTF.visible = !isBroken;
    this.countBar.progress = most > 0 ? count / most : 0;
    this.countTF.text = `${count}/${most}`;
    this.postBtn.visible = isGarrison && (isOwnPost || (canDeployPlayerNum > 0 && selfFortressId === undefined));
    this.postBtn.text = isOwnPost ? '驻守中' : '驻守';
  }

  private showFight(): void {
    const until = this.fortress?.attackedUntil ?? 0;
    this.fightImg.visible = until > TimerMgr.time;
    if (this.fightImg.visible) this.deadline.set(until, () => this.showFight());
    else this.deadline.clear();
  }

  private askToGarrison(): void {
    const { fortress } = this;
    if (!fortress || !CorpsMatchModule.ins.checkQualification(true) || !canGarrison(fortress)) return;
    const { fortressId, name, isOwnPost, bonuses } = fortress;
    const deed = isOwnPost ? '退出' : '驻守';
    const gain = bonuses.length > 0 ? `<br/>本据点${bonusMarkup(bonuses)}` : '';
    const onSure = () => garrison(fortressId, isOwnPost);
    ConfirmWin.ask({ text: `是否${deed}${name}据点？${gain}`, sureLabel: deed, onSure });
  }

  private open(): void {
    const { fortress, isOwn } = this;
    if (!fortress || !CorpsMatchModule.ins.checkStart(true)) return;
    const isAttacked = !isOwn && CorpsMatchModule.ins.calendar.activityState === 'attack';
    const lock = isAttacked ? CorpsMatchModule.ins.getUnlockDesc(fortress.fortressId) : '';
    if (fortress.isBroken) App.tips.toast('已被击破');
    else if (lock) App.tips.toast(lock);
    else CorpsMatchFortressDetailWin.openUI(fortress.fortressId, isOwn);
  }
}
