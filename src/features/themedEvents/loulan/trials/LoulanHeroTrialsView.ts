import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { openActivity } from '#features/lottery/common/openActivity';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { LouLanUIHeroConfigLO } from '#tables/loulan/LouLanUIHeroConfigLO';
import { applySkin } from '../../shared/applySkin';
import { type HeroStage, HeroTrialParser } from './HeroTrialParser';
import { LoulanHeroTrialsViewH } from './LoulanHeroTrialsView.h';

/** The tab of the hero trials: the chosen hero, what beating him earns, and all others below. */
@component('LoulanHeroTrialsView')
export class LoulanHeroTrialsView extends LoulanHeroTrialsViewH {
  private portrait: BossPortrait | undefined;
  private stageId: Id = 0;
  private shownMonster = 0;

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRoleBox);
  }

  override regView(): void {
    super.regView();
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshAttackBack, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.attackBtn, this.attack);
  }

  override onSelectShow(uiId: string): void {
    this.stageId = 0;
    this.shownMonster = 0;
    super.onSelectShow(uiId);
    const { parser, stage } = this;
    if (parser && stage) this.enemyList.scrollTo(parser.configLos().indexOf(stage));
  }

  protected override redraw(): void {
    const { parser, stage } = this;
    if (!parser || !stage) return;
    const skin = LouLanUIHeroConfigLO.get(this.uiId);
    const isPassed = parser.checkIsPass(stage.id);
    this.titleTF.text = this.title;
    this.timeTF.set(parser.endTime);
    this.enemyList.array = parser.configLos().map((each) => ({
      stage: each,
      isOpen: parser.isOpenAttack(each),
      isPassed: parser.checkIsPass(each.id),
      isChosen: each === stage,
      skin,
      onTap: () => this.choose(each),
    }));
    this.bossNameTF.text = stage.monsterName;
    this.preList.array = stage.rewards?.list;
    this.attackBtn.text = isPassed ? '已挑战' : '挑战';
    this.attackBtn.gray = !parser.isOpenAttack(stage);
    applySkin(skin, {
      bgImg: [this.skyImg, 'img_lldb_bg'],
      decorateImg: [this.decorateImg, 'img_lldb_juesemenbang'],
      nameDiImg: [this.nameDiImg, 'img_lldb_zjm_dk01'],
      preDiImg: [this.preDiImg, 'img_lldb_dikuang02'],
      bossListDiImg: [this.bossListDiImg, 'img_bpfb_yqbg02'],
      bossColor: [this.bossNameTF, 'FFFFFF', '704D1A'],
    });
    if (this.shownMonster !== stage.monsterId) {
      this.shownMonster = stage.monsterId;
      void this.portrait?.showMonster(stage.monsterId);
    }
  }

  private get parser(): HeroTrialParser | undefined {
    return openActivity(this.uiId, HeroTrialParser);
  }

  private get stage(): HeroStage | undefined {
    const { parser } = this;
    return parser?.configLos().find(({ id }) => hasId([this.stageId], id)) ?? parser?.defaultStage();
  }

  private choose({ id }: HeroStage): void {
    this.stageId = id;
    this.redraw();
  }

  private attack(): void {
    const { parser, stage } = this;
    if (!parser || !stage) return;
    if (!parser.isOpenAttack(stage)) App.tips.toast('挑战未开启');
    else if (parser.checkIsPass(stage.id)) App.tips.toast('已挑战完成');
    else if (BattleRoomMgr.ins.isRunning('HERO_TRIAL')) BattleRoomMgr.ins.show('HERO_TRIAL');
    else ActivityNetCmd.ins.fight(parser.activityId, stage.id, null, stage.id);
  }
}
