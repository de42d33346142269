import { MartialArtsParser } from '#features/martialArts/MartialArtsParser';
import { ALL } from '#features/martialArts/model/MartialArtsType';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import type { LotteryActivityParser } from '../LotteryActivityParser';
import { LotteryModule } from '../LotteryModule';
import { LotteryType } from '../LotteryType';
import type { WishRow } from '../records';
import { ArtsPoolMgr } from './ArtsPoolMgr';
import type { LotteryPool } from './LotteryPool';
import { openThemeOf, unlessEnded } from './themes';

/** The pools in which a martial art can be wished for. One of them is offered at a time. */
@SingletonM
export class WishLotteryMgr extends ArtsPoolMgr<string> {
  declare static readonly ins: WishLotteryMgr;

  protected override readonly uiId = UiId.MARTIAL_ARTS_WISH_LOTTERY;
  protected override readonly redId = RedPointId.MARTIAL_ARTS_WISH_LOTTERY;
  private types: string[] | undefined;

  /** The companions have wishes too, in a tab of their own. */
  get lotteryTypes(): readonly string[] {
    this.types ??= [
      ...new Set(LotteryConfigLO.getAll().flatMap(({ type, activityId }) => (activityId ? type : []))),
    ].filter((type) => type !== LotteryType.PET_LOTTERY);
    return this.types;
  }

  get lotteryType(): string | undefined {
    return this.lotteryTypes.find((type) => this.parser(type));
  }

  override pool(type: string): LotteryPool {
    return LotteryModule.ins.pool(type);
  }

  parser(type: string): LotteryActivityParser | undefined {
    return openThemeOf(this.pool(type));
  }

  override mayDraw(type: string): boolean {
    return unlessEnded(!!this.parser(type));
  }

  override desc(type: string): string {
    const theme = this.parser(type)?.themeLo;
    return theme ? this.pityText(type) + theme.desc : '';
  }

  /** What the player may wish for of one type of martial art, or of `ALL`. */
  wishTargetLos(type: string, artType: string): WishRow[] {
    return this.pool(type)
      .getWishLos()
      .filter((target) => artType === ALL || artTypeOf(target) === artType);
  }

  wishTargetMartialArtsTypes(type: string): string[] {
    return [
      ...new Set(
        this.pool(type)
          .getWishLos()
          .flatMap((target) => artTypeOf(target) ?? []),
      ),
    ];
  }

  protected override isInviting(): boolean {
    const type = this.lotteryType;
    return !!type && this.pool(type).isInviting;
  }
}

function artTypeOf({ id, reward }: WishRow): string | undefined {
  if (reward?.parser instanceof MartialArtsParser) return reward.parser.martialArtsType;
  App.log.error('有不是武学的许愿奖励出现LotteryWishTargetConfigLO表', id);
  return undefined;
}
