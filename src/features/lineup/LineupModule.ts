import { resetUpStarPlans } from '#features/martialArts/growth/resetUpStarPlans';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { LineupModuleIdx as Idx } from '#net/protocol/LineupModuleIdx';
import { LineupInfoVoData } from './LineupInfoVoData';
import { LineupMgr } from './LineupMgr';
import type { LineupLoginInfo, LineupRecord } from './records';
import { SavedLineups } from './SavedLineups';

declare module '#framework/modules/Modules' {
  interface Modules {
    LineupModule: LineupModule;
  }
}

/** The lineups that the player has saved for the modes that fight with several. They are numbered from 1. */
@MVCRegister('LineupModule')
export class LineupModule extends BaseModule {
  declare static readonly ins: LineupModule;
  static override readonly moduleId = Idx.MODULE;
  /** Begins after the models of cards, companions and other fighters, which a lineup's fight power asks. */
  override initPriority = -1;

  private loginInfo: LineupLoginInfo | undefined;

  override onInit(info?: LineupLoginInfo): void {
    this.loginInfo = info;
    SavedLineups.ins.byNumber = {};
    LineupMgr.ins.init();
  }

  override onEnterGame(): void {
    if (!this.loginInfo) return;
    const roles = PlayerModule.ins.hadRoles;
    if (roles.length < LineupMgr.LINEUP_NUM) App.log.warn('LineupModule:: 拥有的角色少于阵容数量');
    for (let index = 1; index <= LineupMgr.LINEUP_NUM; index++) {
      const saved = this.loginInfo.lineupInfos?.[index];
      SavedLineups.ins.byNumber[index] = LineupInfoVoData.create(saved ?? { role: roles[index - 1] ?? roles[0] ?? 0 });
    }
    LineupMgr.ins.init();
  }

  getLineup(index: number): LineupInfoVoData | undefined {
    return SavedLineups.ins.byNumber[index];
  }

  getLineupMap(): Readonly<Record<number, LineupInfoVoData>> {
    return SavedLineups.ins.byNumber;
  }

  /** No lineup can fight: that takes a main card, which may have been spent meanwhile. */
  isEmpty(): boolean {
    const cards = MartialArtsModule.ins;
    return Object.values(SavedLineups.ins.byNumber).every(
      ({ info }) => cards.cardsOf(Object.values(info.mainSlot2Id)).length === 0,
    );
  }

  onDeploy(records: Record<number, LineupRecord>, showsToast = true): void {
    for (const [index, record] of Object.entries(records)) {
      const lineup = this.getLineup(Number(index));
      if (lineup) lineup.update(record);
      else App.log.error('没有找到阵容', index);
    }
    resetUpStarPlans();
    if (showsToast) App.tips.toast('阵容保存成功');
  }
}
