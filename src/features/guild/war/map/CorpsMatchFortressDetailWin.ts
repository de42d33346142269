import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, list, progress, richText, title } from '#ui/layout/pieces';
import { isMember } from '../CorpsMatchFortressVo';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import { reqChallenge, toggleMark } from '../orders';
import type { CorpsMatchDefenderRecord } from '../records';
import { bonusMarkup } from '../warTexts';
import { closeWithRound } from './closeWithRound';

const model = () => CorpsMatchModule.ins;

const CorpsMatchFortressPlayerItemH = bind(PlayerRow, {
  attackBtn: button('挑战', { x: 200, y: 0, w: 128, h: 72, size: TypeSize.normal }),
});

/** A defender of a fortress: a member, or a hired guard. */
@component('CorpsMatchFortressPlayerItem')
class CorpsMatchFortressPlayerItem extends CorpsMatchFortressPlayerItemH {
  declare dataSource: CorpsMatchDefenderRecord;

  override onShow(): void {
    this.addClick(this.attackBtn, () => reqChallenge(this.dataSource));
  }

  setData(defender: CorpsMatchDefenderRecord, isEnemy = false): void {
    const { playerInfo } = defender.fighterMirror;
    const { robotName } = CorpsMatchFortressConfigLO.get(defender.fortressId) ?? {};
    this.showPlayer(isMember(defender) ? playerInfo : { ...playerInfo, name: robotName ?? playerInfo.name });
    this.attackBtn.visible = isEnemy && model().calendar.activityState === 'attack';
  }
}

const CorpsMatchFortressDetailWinH = bind(
  CBaseWin,
  {
    titleTF: title(''),
    headBox: box(
      { w: 560, h: 168 },
      {
        iconImg: image('', { x: -180, y: -80, anchorY: 0, scale: 0.42 }),
        countTF: label('', { x: -72, y: 56, w: 328, align: 'left' }),
        countBar: progress({ x: 92, y: 20, w: 328, h: 22 }),
        fightTF: label('', { x: -72, y: -20, w: 328, align: 'left', color: Look.cinnabar }),
        restTF: label('', { x: -72, y: -56, w: 328, align: 'left' }),
      },
    ),
    buffBox: box({ w: 560, h: 72 }, { buffTF: richText('', { x: 0, y: 0, w: 544, color: Look.fadedInk }) }),
    list: list(() => CorpsMatchFortressPlayerItem, { h: 616, empty: '此处已无人把守' }),
    tabBtn: button('集火'),
  },
  { gap: 12 },
);

/** The defenders of a fortress. Those of the enemy are attacked here, and officers mark the fortress for all. */
@component('CorpsMatchFortressDetailWin')
export class CorpsMatchFortressDetailWin extends CorpsMatchFortressDetailWinH {
  private fortressId = 0;
  private isOwn = true;

  override onInit(): void {
    this.list.renderHandler = (item) => item.setData(item.dataSource, !this.isOwn);
  }

  override regView(): void {
    closeWithRound(this);
    this.regViewFun(model(), Object.values(CorpsMatchMsg), this.draw);
  }

  override onShow(fortressId: number, isOwn: boolean): void {
    this.fortressId = fortressId;
    this.isOwn = isOwn;
    this.addClick(this.tabBtn, this.mark);
    this.draw();
    fitView(this.node);
    this.list.scrollTo(0);
  }

  private draw(): void {
    const { isOwn, fortressId } = this;
    const fortress = model().sideOf(isOwn).find(fortressId);
    if (!fortress) return;
    const { fortressLo, name, defPlayers, defPlayerTotalNum, playerVos, players, bonuses } = fortress;
    const { activityState } = model().calendar;
    const isManned = isOwn && activityState !== 'attack';
    const [count, most] = isManned ? [defPlayers.length, defPlayerTotalNum] : [playerVos.length, players.length];
    this.titleTF.text = name;
    this.iconImg.skin = (isOwn ? fortressLo?.owerIcon : fortressLo?.enemyIcon) ?? '';
    this.countTF.text = `${isManned ? '可驻守人数' : '剩余人数'}：${count}/${most}`;
    this.countBar.progress = most > 0 ? count / most : 0;
    this.fightTF.text = `我的战力：${StringUtil.num2Wan(PlayerModule.ins.fight)}`;
    this.restTF.text = `剩余进攻次数：${model().restChallengeTimes}`;
    const condition = isOwn ? '该据点有成员或守卫存活可获加成：' : '攻破据点可获得全员加成：';
    this.buffBox.visible = bonuses.length > 0;
    this.buffTF.text = bonuses.length > 0 ? `${condition}<br/>${bonusMarkup(bonuses, true)}` : '';
    this.showDefenders(playerVos);
    this.tabBtn.visible = !isOwn && activityState === 'attack' && model().checkHasPermissions();
    this.tabBtn.text = model().own.tabFortressList.includes(fortressId) ? '停火' : '集火';
  }

  /** When another member has beaten one, those below move up, and a finger that is on its way meant none of them. */
  private showDefenders(standing: CorpsMatchDefenderRecord[]): void {
    if (standing.length < this.list.array.length) CorpsMatchNetCmd.ins.battleLock.holdUntilSeen();
    this.list.array = standing;
  }

  private mark(): void {
    if (!toggleMark(this.fortressId)) this.closeSelf();
  }
}
