import { component } from '#engine/scene/ClassRegistry';
import { buyStamina } from '#features/mall/view/AttemptsLine';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { RankingModule } from '#features/ranking/RankingModule';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { serverName } from '#model/player/serverName';
import { strangersRole } from '#model/player/strangersRole';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { AbattoirValueConfigLO as Value } from '#tables/slaughterhouse/AbattoirValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, button, column, image, label, view } from '#ui/layout/pieces';
import { AbattoirModule } from '../AbattoirModule';
import { AbattoirNetCmd } from '../AbattoirNetCmd';
import type { AbattoirOpponentData } from '../places';

const MOST_SWEEPS = 5;
const [WIDTH, HEIGHT] = [560, 128];
const TEXT = { x: -96, w: 200, align: 'left' } as const;

const AbaittoirPlayerItemH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { x: 0, y: 0, w: WIDTH, h: HEIGHT, stretch: true }),
    ownImg: image(LookPicture.selected, { x: 0, y: 0, w: WIDTH, h: HEIGHT, stretch: true }),
    rankTF: label('', { x: -236, y: 0, w: 72, size: TypeSize.title }),
    rankImg: image('', { x: -236, y: 0, w: 56, h: 56 }),
    uiRole: view(() => RoleSpineAni, { x: -156, y: -56, scale: 0.58 }),
    nameTF: label('', { ...TEXT, y: 36, size: TypeSize.large }),
    fightTF: label('', { ...TEXT, y: 4, color: Look.cinnabar }),
    boundaryImg: image('', { x: -96, y: -36, anchorX: 0, scale: 0.56 }),
    serverTF: label('', { x: 36, y: -36, w: 92, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
    // Beside the buttons, whose taps would reach the whole card too.
    previewBox: box({ x: -88, y: 0, w: 384, h: HEIGHT }, {}),
    attackBtn: button('挑战', { x: 200, y: 0, w: 136 }),
    sweepBox: column(
      { x: 200, y: 0, gap: 4 },
      {
        sweepBtn: button('速战', { w: 136, h: 56 }),
        sweepsBtn: button('速战5次', { w: 136, h: 56, size: TypeSize.small }),
      },
    ),
  },
  { w: WIDTH, h: HEIGHT },
);

/** A player on the ladder: those above can be challenged, those below swept. A tap shows more of them. */
@component('AbaittoirPlayerItem')
export class AbaittoirPlayerItem extends AbaittoirPlayerItemH {
  declare dataSource: AbattoirOpponentData;

  override regView(): void {
    this.regViewFun(VitalityModule.ins, VitalityModule.VITALITY_CHANGE, this.showSweeps);
  }

  override onShow(): void {
    this.addClick(this.attackBtn, () => attack(this.dataSource.rank));
    this.addClick(this.sweepBtn, () => sweep(1));
    this.addClick(this.sweepsBtn, () => sweep(sweepsAtOnce()));
    this.addClick(this.previewBox, () => preview(this.dataSource), true);
  }

  setData({ rank, id, playerInfo, side }: AbattoirOpponentData): void {
    const isBest = rank <= 3;
    this.ownImg.visible = side === 'own';
    this.rankTF.text = isBest ? '' : `${rank}`;
    this.rankImg.skin = isBest ? `img_phb_no${rank}` : '';
    this.uiRole.showRole(playerInfo?.roleId || strangersRole());
    this.nameTF.text = playerInfo?.name || RankingModule.ROBOT_NAME;
    this.fightTF.text = `战力 ${StringUtil.num2Wan8(playerInfo?.score ?? 0)}`;
    this.boundaryImg.skin = BoundaryHelper.getTitlePath(playerInfo?.title, playerInfo?.boundary ?? 1);
    this.serverTF.text = serverName(id, '$1');
    this.attackBtn.visible = side === 'above';
    this.sweepBox.visible = side === 'below';
    this.showSweeps();
  }

  private showSweeps(): void {
    this.sweepsBtn.text = `速战${sweepsAtOnce()}次`;
  }
}

const sweepsAtOnce = () => Math.min(AbattoirModule.ins.attemptsLeft, MOST_SWEEPS) || MOST_SWEEPS;

function attack(rank: number): void {
  if (Value.CHALLENGE_COST?.isEnough()) AbattoirNetCmd.ins.challengeOpponent(rank);
  else buyStamina(AbattoirModule.ins.staminaCode, Value.CHALLENGE_COST?.amount);
}

function sweep(times: number): void {
  const needed = times * (Value.CHALLENGE_COST?.amount ?? 0);
  if (AbattoirModule.ins.attemptsLeft >= needed) AbattoirNetCmd.ins.sweep(times);
  else buyStamina(AbattoirModule.ins.staminaCode, needed);
}

function preview({ id, side }: AbattoirOpponentData): void {
  if (side === 'own') return;
  if (Number(id) > 0) PlayerInfoWin.openUI(id);
  else App.tips.toast('神秘玩家无法查看');
}
