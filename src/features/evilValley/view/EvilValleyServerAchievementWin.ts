import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimState } from '#model/claim/ClaimState';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { PlayerHead } from '#model/player/view/PlayerHead';
import type { TableRow } from '#tables/core/TableRow';
import { EvilValleyGlobalConfigLO } from '#tables/evilValley/EvilValleyGlobalConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, list, row, stack, title, view } from '#ui/layout/pieces';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyMsg } from '../EvilValleyMsg';
import { EvilValleyNetCmd } from '../EvilValleyNetCmd';
import type { FirstPlayer } from '../records';

interface Achievement {
  lo: TableRow<typeof EvilValleyGlobalConfigLO>;
  playerVo: FirstPlayer | undefined;
}

const BUTTON = { w: 144, h: 72, size: TypeSize.normal };

const EvilValleyServerAchievementItemH = bind(
  CBaseView,
  {
    textBox: column(
      { w: 384, gap: 4, align: 'start' },
      {
        taskNameTF: label('', { w: 384, align: 'left' }),
        firstBox: stack(
          { w: 384, h: 56 },
          {
            playerBox: row(
              { w: 384, h: 56, gap: 12, justify: 'start' },
              {
                playerAavatarImg: view(() => PlayerHead, { scale: 0.5 }),
                playerNameTF: label('', { w: 296, align: 'left', color: Look.jade }),
              },
            ),
            emptyTF: label('虚位以待', { w: 384, align: 'left', color: Look.fadedInk }),
          },
        ),
        rewsBox: view(() => RewardStrip, { w: 384 }),
      },
    ),
    deedBox: stack(
      { w: 144, h: 120 },
      {
        goBtn: button('前往', BUTTON),
        drawBtn: button('领取', { ...BUTTON, main: true }),
        drawImg: image('seal_已领', { w: 64, h: 96, angle: 12 }),
      },
    ),
  },
  { flow: 'row', frame: 'card', gap: 8, pad: [8, 8, 8, 16], w: 560, h: 216 },
);

/** Stars that one player of the server has to win first, and what everybody gets then. */
@component('EvilValleyServerAchievementItem')
class EvilValleyServerAchievementItem extends EvilValleyServerAchievementItemH {
  override onShow(): void {
    this.playerAavatarImg.useClick = false;
    this.addClick(this.goBtn, () => EvilValleyServerAchievementWin.closeUI());
  }

  setData({ lo, playerVo }: Achievement): void {
    const state = EvilValleyModule.ins.serverAchievements.stateOf(lo);
    this.taskNameTF.text = `首位玩家成功达到${lo.id}星`;
    this.rewsBox.array = lo.rewards?.list;
    this.playerBox.visible = !!playerVo;
    this.emptyTF.visible = !playerVo;
    this.playerNameTF.text = playerVo?.name ?? '';
    this.playerAavatarImg.setImage(PlayerRoleConfig.get(playerVo?.roleId ?? 0)?.roleLo?.circleIcon);
    this.drawBtn.visible = !!playerVo && state === ClaimState.CLAIMABLE;
    this.goBtn.visible = !!playerVo && state === ClaimState.UNREACHED;
    this.drawImg.visible = !!playerVo && state === ClaimState.CLAIMED;
    this.setTap(() => EvilValleyNetCmd.ins.drawServerAchievement([lo.id]), this.drawBtn);
  }
}

const EvilValleyServerAchievementWinH = bind(CBaseWin, {
  titleTF: title('全服成就'),
  achievementList: list(() => EvilValleyServerAchievementItem, { h: 840, empty: '谷中的消息还没有传来' }),
});

/** The achievements of the whole server; what is drawn comes last. */
@component('EvilValleyServerAchievementWin')
export class EvilValleyServerAchievementWin extends EvilValleyServerAchievementWinH {
  private firsts: Record<string, FirstPlayer> = {};

  override regView(): void {
    this.regViewFun(EvilValleyModule.ins, EvilValleyMsg.GET_ACHIEVE, this.showAll);
    this.regViewFun(EvilValleyModule.ins, EvilValleyMsg.MAX_STAR, this.fetch);
    followReconnection(this, this.fetch);
  }

  override onShow(): void {
    this.achievementList.scrollTo(0);
    void this.fetch();
  }

  private async fetch(): Promise<void> {
    const firsts = await EvilValleyNetCmd.ins.getGlobalInfo();
    if (!firsts || !this.isValid) return;
    this.firsts = firsts;
    this.showAll();
  }

  private showAll(): void {
    const { serverAchievements } = EvilValleyModule.ins;
    const all = EvilValleyGlobalConfigLO.getAll().map((lo): Achievement => ({ lo, playerVo: this.firsts[lo.id] }));
    const isDrawn = ({ lo }: Achievement) => serverAchievements.stateOf(lo) === ClaimState.CLAIMED;
    this.achievementList.array = [...all.filter((each) => !isDrawn(each)), ...all.filter(isDrawn)];
  }
}
