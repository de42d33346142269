import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { FamousBossRankConfigLO } from '#tables/famousBoss/FamousBossRankConfigLO';
import { FamousConfigSettingLO } from '#tables/famousBoss/FamousConfigSettingLO';
import { FamousBossBattleScene } from './battle/FamousBossBattleScene';
import { FamousBossBtn } from './FamousBossBtn';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossMsg } from './FamousBossMsg';
import './FamousBossNetCmd';
import { FamousBossState as State } from './FamousBossState';
import { FamousBossScene } from './view/FamousBossScene';
import { FamousBossToFaceWin } from './view/FamousBossToFaceWin';

export function register(): void {
  BattleRoomMgr.ins.registerRoom(BattleType.FAMOUS_BOSS_PVE.name, FamousBossBattleScene);
}

export const entry: FeatureEntry = {
  opens(registry) {
    const { ins } = FamousBossModule;
    registry.regOpenView(UiId.FAMOUS_BOSS, FamousBossScene, () => ins.checkMainOpen(false));
    registry.regOpenView(UiId.FAMOUS_BOSS_SWIPER, FamousBossToFaceWin, () => ins.schedule.isNear);
    registry.regOpenView(UiId.FAMOUS_BOSS_TOFACE, FamousBossToFaceWin, () => ins.state === State.Prepare);
  },
  buttons: (registry) => registry.regComponent(UiId.FAMOUS_BOSS_TOFACE, FamousBossBtn),
  cards(registry) {
    const { ins } = FamousBossModule;
    const card = { getEndTime: () => ins.shownEndTime, getTemplate: () => ins.stateText };
    registry.reg(UiId.FAMOUS_BOSS, card);
    registry.reg(UiId.FAMOUS_BOSS_SWIPER, card);
  },
  menuEvents: (registry) =>
    registry.reg(
      FamousBossModule.ins,
      FamousBossMsg.OnFamousBossStateChange,
      FamousBossMsg.OnFamousBossInfoChange,
      FamousBossMsg.OnFamousBossMainBtnShowChange,
    ),
  guildBuildings(registry) {
    const { ins } = FamousBossModule;
    registry.reg(UiId.FAMOUS_BOSS, {
      isOpen: (showTips) => ins.checkIsOpen(showTips),
      checkClick: () => ins.checkMainOpen(),
      conditionTimer: () => ins.shownEndTime,
      conditionDescTimer: () => ins.stateLines,
      conditionDesc: () => FamousConfigSettingLO.OPEN_TIPS ?? '',
      models: [ins],
    });
  },
  guildCalls: (registry) =>
    registry.reg(UiId.FAMOUS_BOSS, {
      gathering: (beforeMs) => FamousBossModule.ins.gathering(beforeMs),
      models: [FamousBossModule.ins],
    }),
  ranks(registry) {
    registry.reg(new BaseRankData(RankType.FAMOUS_BOSS_PERSONAL));
    registry.reg(new BaseRankData(RankType.FAMOUS_BOSS_CORPS));
  },
  rankRewards(registry) {
    const rows = () => FamousBossRankConfigLO.getAll();
    const bottomDesc = '奖励于活动结束后通过邮件发放';
    registry.reg(
      new TableRewardData(RankType.FAMOUS_BOSS_PERSONAL, () => [
        { uiId: UiId.FAMOUS_BOSS_RANK_REW, rows: rows(), bottomDesc },
      ]),
    );
  },
};
