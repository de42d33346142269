import { component } from '#engine/scene/ClassRegistry';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { followReconnection } from '#login/account/followReconnection';
import { CostItemComp } from '#model/cell/CostItemComp';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, countdown, image, label, medalButton, title, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';
import { PetDungeonEventUIManager } from '../run/PetDungeonEventUIManager';
import { PetDungeonAchieveWin } from './PetDungeonAchieveWin';
import { PetDungeonMainPetDetailView } from './PetDungeonMainPetDetailView';
import { PetDungeonPetSelectWin } from './PetDungeonPetSelectWin';
import { PetDungeonScene } from './PetDungeonScene';

const medal = { w: 88, h: 88, wright: -24 } as const;

const PetDungeonMainViewH = bind(
  CBaseView,
  {
    headBox: backed(
      column(
        { wtop: -16, wcenterX: 0, w: 440, gap: 4, pad: 16 },
        {
          nameTF: title('', { w: 400, color: Look.gold }),
          timeTF: countdown('赛季剩余 $1', { color: Look.paper }),
        },
      ),
      'ui_plate',
    ),
    rankRewBtn: medalButton('赛季榜', { emblem: 'podium-winner', ...medal, wtop: 160 }),
    experienceBtn: medalButton(
      '历练',
      { emblem: 'scroll-brush', ...medal, wtop: 304 },
      { redPoint: redPoint(RedPointId.PET_DUNGEON_ACHIEVE_RED) },
    ),
    /** Where the pet of the landscape stands. */
    petRole: box({ wcenterX: -112, wcenterY: -96, w: 200, h: 200 }),
    vacantBox: box(
      { wcenterX: -112, wcenterY: -104, w: 200, h: 200 },
      {
        standImg: image('dizuo_0', { x: 0, y: -16, w: 144, h: 144 }),
        plusImg: image('plus', { x: 0, y: -16, w: 64, h: 64 }),
        vacantTF: label('尚无灵宠同行', { x: 0, y: 84, ...ON_PICTURE }),
      },
    ),
    changeBtn: button('选择灵宠', { wcenterX: -112, wcenterY: -256, w: 176, h: 72, size: TypeSize.normal }),
    startBox: column(
      { wbottom: 0, wcenterX: 0, gap: 16 },
      {
        maxDayTF: label('', ON_PICTURE),
        costItem: view(() => CostItemComp, {}, { isPriceOnly: true }),
        startBtn: button('', { main: true, w: 320, h: 96 }, { startTF: title('开始探索', { x: 0, y: 0 }) }),
      },
    ),
  },
  { w: 640, h: 1000 },
);

/** Before a run: level and season, the pet that goes along, and the way in. */
@component('PetDungeonMainView')
export class PetDungeonMainView extends PetDungeonMainViewH {
  /** The player has asked for the run and doesn't see it yet. */
  private isBeginning = false;

  override regView(): void {
    this.regViewFun(PetDungeonModule.ins, [PetDungeonMsg.UPDATE_DEPLOY_PET, PetDungeonMsg.UPDATE_DAYS], this.onUpdate);
    followReconnection(this, this.beginAfterAll);
  }

  override onShow(): void {
    this.addClick(this.rankRewBtn, () => CommonRankRewardWin.openUI([RankType.PET_DUNGEON]));
    this.addClick(this.experienceBtn, () => PetDungeonAchieveWin.openUI());
    this.addClick(this.changeBtn, () => PetDungeonPetSelectWin.openUI());
    this.addClick(this.petRole, this.showPet);
    this.addClick(this.vacantBox, () => PetDungeonPetSelectWin.openUI());
    this.addClick(this.startBtn, this.begin);
  }

  onUpdate(): void {
    const { info, run, shownLevel, cultivation } = PetDungeonModule.ins;
    this.timeTF.set(info.seasonTime, () => PetDungeonScene.closeUI());
    this.nameTF.text = shownLevel?.name ?? '';
    this.maxDayTF.text = `最长探索 ${PetDungeonModule.ins.maxDay()} 天`;
    this.petRole.visible = !!cultivation.pet;
    this.vacantBox.visible = !cultivation.pet;
    this.changeBtn.text = cultivation.pet ? '更换灵宠' : '选择灵宠';
    this.startTF.text = run.hasRewards ? '挑选奖励' : run.isAlive ? '继续探索' : '开始探索';
    this.costItem.visible = !run.isAlive && !run.hasRewards;
    if (PetDungeonValueConfigLO.ENTRY_COST) this.costItem.setCost(PetDungeonValueConfigLO.ENTRY_COST);
    PetDungeonMapMovementManager.ins.showWalkers();
  }

  private showPet(): void {
    const { pet } = PetDungeonModule.ins.cultivation;
    if (pet) void TipsMgr.show(this.petRole, PetDungeonMainPetDetailView, pet);
  }

  /** The scene may have been left, or covered, while the server was asked. */
  private async begin(): Promise<void> {
    this.isBeginning = true;
    if (!(await PetDungeonEventUIManager.ins.startExplore())) return;
    this.isBeginning = false;
    const scene = App.gui.getUI(PetDungeonScene);
    if (scene?.visible) scene.showExploreView();
  }

  /** A run that was paid when the line broke begins with the new login data. */
  private beginAfterAll(): void {
    if (this.isBeginning && PetDungeonModule.ins.run.isAlive) void this.begin();
  }
}
