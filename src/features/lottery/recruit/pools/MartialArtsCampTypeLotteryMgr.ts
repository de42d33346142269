import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { LotteryValueConfigLO } from '#tables/lottery/LotteryValueConfigLO';
import { LotteryModule } from '../LotteryModule';
import { LotteryType } from '../LotteryType';
import { ArtsPoolMgr } from './ArtsPoolMgr';
import type { LotteryPool } from './LotteryPool';
import { openThemeOf, unlessEnded } from './themes';

const ICONS: Readonly<Record<string, string>> = {
  [LotteryType.MARTIAL_ARTS_ZHANG_QUAN]: 'img_gfzm_quantou',
  [LotteryType.MARTIAL_ARTS_QUN_GUN]: 'img_gfzm_qiang',
  [LotteryType.MARTIAL_ARTS_DAO]: 'img_gfzm_dao',
  [LotteryType.MARTIAL_ARTS_JIAN]: 'img_gfzm_jian',
};

/** One pool for each weapon. */
@SingletonM
export class MartialArtsCampTypeLotteryMgr extends ArtsPoolMgr<string> {
  declare static readonly ins: MartialArtsCampTypeLotteryMgr;

  protected override readonly uiId = UiId.MARTIAL_ARTS_CAMP_LOTTERY;
  protected override readonly redId = RedPointId.MARTIAL_ARTS_CAMP_LOTTERY;

  static typeIcon(type: string): string {
    return ICONS[type] ?? '';
  }

  get showLotteryTypes(): string[] {
    return (LotteryValueConfigLO.CAMP_LOTTERY_TYPES ?? []).filter((type) => this.isOpenToType(type));
  }

  override pool(type: string): LotteryPool {
    return LotteryModule.ins.pool(type);
  }

  isOpenToType(type: string): boolean {
    const pool = this.pool(type);
    const row = pool.manyLotteryLo;
    return !!row && (row.themeId ? !!openThemeOf(pool) : ConditionMgr.checkCondition(row.lockId));
  }

  override mayDraw(type: string): boolean {
    return unlessEnded(this.isOpenToType(type));
  }

  override desc(type: string): string {
    const { manyLotteryLo, reDrawLotteryNum } = this.pool(type);
    if (!manyLotteryLo) return '';
    return (
      '<outline color=#311C0D width=2><color=#F8F6F5>招募</color></outline>' +
      `<outline color=#16310D width=2><color=#21DE49>${reDrawLotteryNum}</color></outline>${manyLotteryLo.desc}`
    );
  }

  protected override isInviting(): boolean {
    return this.showLotteryTypes.some((type) => this.pool(type).isInviting);
  }
}
