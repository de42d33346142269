import { App } from '#framework/App';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { lateModel } from '../../lateModel';
import { KeptRewardParser, type RewardKeeper } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = NonNullable<ReturnType<typeof PetBaseConfigLO.get>>;

interface Pets extends RewardKeeper {
  /** Of all kinds. */
  readonly petCount: number;
}

/** A companion. */
@rewardParser(RewardType.PET)
export class PetRewardParser extends KeptRewardParser<Row> {
  protected override get keeper(): Pets | undefined {
    return lateModel<Pets>('PetModule');
  }

  override get lo(): Row | undefined {
    const row = PetBaseConfigLO.get(this.baseId);
    if (!row) App.log.warn(`找不到id为${this.baseId}的表`);
    return row;
  }

  override getShowImg(): string {
    return this.lo?.headImg ?? '';
  }

  override getTotalNum(): number {
    return this.keeper?.petCount ?? 0;
  }

  /** An owned companion says itself of which kind it is. */
  private get baseId(): number {
    return (this.reward ?? this.cost)?.contents?.baseId ?? this.code;
  }
}
