import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { GuardCorpsRankConfigLO } from '#tables/convoy/GuardCorpsRankConfigLO';
import { GuardPlayerRankConfigLO } from '#tables/convoy/GuardPlayerRankConfigLO';
import { GuardModule } from './GuardModule';
import { GuardMsg } from './GuardMsg';
import './GuardNetCmd';
import { GUARD_CALL, GuardNoticeCard } from './GuardNoticeCard';
import { GuardResultConfig } from './GuardResultConfig';
import { GuardGiftWin } from './view/GuardGiftWin';
import { GuardMainView } from './view/GuardMainView';
import { GuardRecordWin } from './view/GuardRecordWin';

const PAID = '<color=#5D6779>赛季结束时清算奖励</color>';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.GUARD.name, new GuardResultConfig());
  EnterGameSteps.greet('GUARD', () => GuardModule.ins.announce());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.GUARD, GuardMainView);
    registry.regOpenView(UiId.GUARD_RECORD, GuardRecordWin);
    registry.regOpenView(UiId.GUARD_COMMON_GIFT, GuardGiftWin);
  },
  cards: (registry) =>
    registry.reg(UiId.GUARD, {
      isOpen: () => GuardModule.ins.isShow() && GuardModule.ins.season.isNear,
      getEndTime: () => GuardModule.ins.stateEndTime,
      getTemplate: () => GuardModule.ins.stateText,
    }),
  menuEvents(registry) {
    registry.reg(GuardModule.ins, GuardMsg.GUARD_ACTIVITY_UPDATE);
    registry.reg(GuardModule.ins, GuardMsg.GUARD_MODULE_INFO);
  },
  guildBuildings(registry) {
    const { ins } = GuardModule;
    registry.reg(UiId.GUARD, {
      isOpen: (showTips) => ins.isShow(showTips),
      conditionTimer: () => ins.stateEndTime,
      conditionDescTimer: () => ins.stateTemplate,
      models: [ins],
    });
  },
  guildCalls(registry) {
    const { ins } = GuardModule;
    const canEscort = () => ins.isShow() && ins.qualification === 'qualified';
    registry.reg(UiId.GUARD, {
      gathering(beforeMs) {
        const gathering = ins.season.gathering(beforeMs);
        return { ...gathering, isDue: gathering.isDue && canEscort() };
      },
      models: [ins],
    });
  },
  chat(registry) {
    registry.regFlagCard(GUARD_CALL.flag, GuardNoticeCard);
    registry.claimNotices(GuardConfigValueLO.KILL_2_POST_ID ?? [], (notice) =>
      GuardModule.ins.updateModel(GuardMsg.GUARD_SKILL_POST, notice),
    );
  },
  ranks(registry) {
    registry.reg(new BaseRankData(RankType.GUARD_PLAYER));
    registry.reg(new BaseRankData(RankType.GUARD_CORPS));
  },
  rankRewards(registry) {
    const rewards = (type: RankType, uiId: UiId, table: typeof GuardPlayerRankConfigLO) =>
      new TableRewardData(type, () => [
        { uiId, rows: table.getMulti(['group'], [GuardModule.ins.season.group]), bottomDesc: PAID },
      ]);
    registry.reg(rewards(RankType.GUARD_PLAYER, UiId.GUARD_PLAYER_RANK, GuardPlayerRankConfigLO));
    registry.reg(rewards(RankType.GUARD_CORPS, UiId.GUARD_COPRS_RANK, GuardCorpsRankConfigLO));
  },
};
