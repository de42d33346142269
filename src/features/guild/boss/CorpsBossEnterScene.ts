import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { AbattoirRewardView } from '#features/ranking/reward/view/AbattoirRewardView';
import { CorpsRankView } from '#features/ranking/view/CorpsRankView';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { MINUTE_MS } from '#framework/core/durations';
import { StringUtil } from '#framework/StringUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ClaimState } from '#model/claim/ClaimState';
import { costMarkup } from '#model/reward/costMarkup';
import { CorpsBossAchieveConfigLO } from '#tables/guildBoss/CorpsBossAchieveConfigLO';
import { CorpsBossValueConfigLO as Values } from '#tables/guildBoss/CorpsBossValueConfigLO';
import { TabData } from '#ui/frames/TabData';
import { Look } from '#ui/layout/look';
import { Shake } from '#ui/widgets/Shake';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { closeWithGuild } from '../closeWithGuild';
import { percentOf } from '../percentOf';
import { CorpsBossEnterSceneH } from './CorpsBossEnterScene.h';
import { CorpsBossListWin } from './CorpsBossListWin';
import { CorpsBossModule } from './CorpsBossModule';
import { CorpsBossMsg } from './CorpsBossMsg';
import { CorpsBossNetCmd } from './CorpsBossNetCmd';

const model = () => CorpsBossModule.ins;

/** The guild's boss with all that the members do to it. It closes when the boss goes. */
@component('CorpsBossEnterScene')
export class CorpsBossEnterScene extends CorpsBossEnterSceneH {
  private portrait: BossPortrait | undefined;
  /** The place of the reward that was scrolled to; -1 for none. */
  private due = -1;

  /** Links lead here at any hour, also while the boss is away. */
  static override openUI(): void {
    if (model().checkIsOpen(true)) super.openUI();
  }

  override onInit(): void {
    this.portrait = new BossPortrait(this.roleBox);
    this.addClick(this.attackBtn, this.challenge);
    this.addClick(this.personRankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(RankType.CORPS_BOSS)));
    this.addClick(this.corpsRankBtn, viewGuilds);
    this.addClick(this.rewBtn, () =>
      model().rewardRed ? CorpsBossNetCmd.ins.drawBoxReward() : CorpsBossListWin.openUI(),
    );
    this.addClick(this.buffBtn, () => inspire());
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(model(), CorpsBossMsg.INFO_UPDATE, this.showBoss);
    this.regViewFun(model(), CorpsBossMsg.STATE_UPDATE, this.showState);
    this.regViewFun(model(), CorpsBossMsg.CHALLENGE_END, this.askRanks);
    followPlaces(this, this.askRanks);
  }

  override onShow(): void {
    this.titleView.setData(UiId.CORPS_BOSS);
    this.personRankTF.text = this.corpsRankTF.text = '';
    this.due = -1;
    this.showBoss();
    this.askRanks();
    CorpsBossNetCmd.ins.getRecords();
  }

  getAttackBtn(): Button {
    return this.attackBtn;
  }

  private showBoss(): void {
    if (!model().checkIsOpen()) {
      this.closeSelf();
      return;
    }
    const { row } = model();
    this.timeTF.set(model().endTime);
    this.levelTF.text = row ? `${row.title}·第${row.id}位` : '';
    this.list.array = row?.rewards?.list;
    if (row) void this.portrait?.showMonster(row.enemyFighter);
    this.showState();
  }

  private showState(): void {
    const { info, challengesLeft, rewardRed, boxCount, inspiration } = model();
    const { curHp = 0, totalHp = 0 } = info ?? {};
    this.rateTF.text = `伤害 ${StringUtil.num2WanPair(totalHp - curHp, totalHp).join('/')}`;
    this.proBar.progress = totalHp > 0 ? (totalHp - curHp) / totalHp : 0;
    this.attackNumTF.text = `剩余挑战次数：${challengesLeft}`;
    this.attackNumTF.fontColor = challengesLeft > 0 ? Look.ink : Look.cinnabar;
    this.attackBtn.gray = challengesLeft <= 0;
    this.attackRedImg.visible = challengesLeft > 0;
    this.rewRedImg.visible = rewardRed;
    Shake.set(this.rewBtn, rewardRed);
    this.boxTF.text = boxCount > 0 ? `${boxCount}只待领` : '';
    this.buffTF.text =
      inspiration > 0 ? `${Values.BUFF_DESC}+${Math.floor(percentOf(percentOf(inspiration))) / 100}%` : '';
    this.buffTimeTF.set(info?.assistFightEndTime, () => this.showState());
    this.showAchievements();
  }

  private showAchievements(): void {
    const { achievements, info, myRecordRank } = model();
    const damage = info?.damage ?? 0;
    const milestones = CorpsBossAchieveConfigLO.getAll().map((each) => ({
      threshold: each.id,
      text: StringUtil.num2Wan(each.id),
      prize: { reward: each.rewards?.item1st ?? '', state: achievements.stateOf(each), onClaim: claimAchievements },
    }));
    this.damagePlate.show(StringUtil.num2Wan(damage), myRecordRank > 0 ? `总伤第${myRecordRank}名` : '单次最高');
    this.achieveBar.show(damage, milestones);
    const due = milestones.findIndex(({ prize }) => prize.state === ClaimState.CLAIMABLE);
    // Drawn again with each fight of another member, the rewards stay where a finger has moved them.
    if (due >= 0 && due !== this.due) this.panel.scrollToOffset({ x: due * this.achieveBar.pitch, y: 0 });
    this.due = due;
  }

  private askRanks(): void {
    for (const [type, place] of [
      [RankType.CORPS_BOSS, this.personRankTF],
      [RankType.CORPS_BOSS_CORPS, this.corpsRankTF],
    ] as const) {
      RankingModule.ins.getRanking(type, 1, () => {
        const rank = RankingModule.ins.getAskerInfo(type)?.rank;
        if (this.isValid) place.text = rank ? `第${rank}名` : UNRANKED;
      });
    }
  }

  private challenge(): void {
    if (model().challengesLeft > 0) CorpsBossNetCmd.ins.challenge();
    else App.tips.toast('挑战次数已达上限');
  }
}

function claimAchievements(): void {
  CorpsBossNetCmd.ins.drawAchieveReward();
}

function viewGuilds(): void {
  RankingWin.openUI([
    new TabData(UiId.CORPS_TRIAL_RANKING, CorpsRankView, [RankingMgr.ins.getRankData(RankType.CORPS_BOSS_CORPS)]),
    new TabData(UiId.CORPS_TRIAL_RANK_REWARD, AbattoirRewardView, [
      RankingMgr.ins.getData(RankType.CORPS_BOSS_CORPS),
      UiId.CORPS_BOSS_RANK_REWARD,
    ]),
  ]);
}

/**
 * The player pays, and the damage of the whole guild grows. The boss may leave while the question is open, so all is
 * checked again after the answer. `agreed` is the price that the player has accepted.
 */
function inspire(agreed?: string): void {
  const { info, inspirationPrice: price, nextInspiration } = model();
  const asked = costMarkup(price, (thing) => `${thing.amount}${thing.getName()}`);
  if (!model().checkIsOpen(true)) return;
  if ((info?.buffTimes ?? 0) >= Values.MAX_ASSIST_FIGHT_TIMES) {
    App.tips.toast('buff已达上限');
    return;
  }
  if (asked === agreed) {
    if (!price || price.isEnough(true)) CorpsBossNetCmd.ins.assistFight(nextInspiration);
    return;
  }
  const { ADDITION, BUFF_DESC, ASSIST_FIGHT_VALUE_TIME, MAX_ASSIST_FIGHT_TIMES } = Values;
  const outlastsBoss = model().endTime - TimerMgr.time < ASSIST_FIGHT_VALUE_TIME * MINUTE_MS;
  const duration = outlastsBoss ? '到首领离去' : `${ASSIST_FIGHT_VALUE_TIME / 60}小时`;
  const effect = `每次增加${percentOf(ADDITION)}%${BUFF_DESC}，持续${duration}`;
  const most = percentOf(ADDITION * MAX_ASSIST_FIGHT_TIMES);
  const question = `是否消耗${asked}进行一次鼓舞？${effect}，鼓舞状态全公会共享（上限${most}%）`;
  ConfirmWin.openTips(question, () => inspire(asked));
}
