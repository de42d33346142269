import { bestOfKinds } from '#features/martialArts/deploy/candidates';
import { type OnDeployed, SlotLineup } from '#features/martialArts/deploy/SlotLineup';
import { starRows } from '#features/martialArts/model/cardAttrs';
import { ALL } from '#features/martialArts/model/MartialArtsType';
import { martialArtsNum, neighbourOf, overviewOf } from '#features/martialArts/model/overview';
import type { SlotRow } from '#features/martialArts/model/rows/rowTypes';
import type { DeployLineup } from '#features/martialArts/records';
import { DharmaMaConfigLO } from '#tables/bodhidharmaTrial/DharmaMaConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { DharmaMsg } from '../DharmaMsg';
import { DharmaNetCmd } from '../DharmaNetCmd';
import type { LentInfo, LentRecord } from '../records';
import { DharmaMartialArtsVoData } from './DharmaMartialArtsVoData';

/** The martial arts that the trial lends, and the slots in which they stand: the same as the player's own has. */
export class DharmaDeployMgr extends SlotLineup<DharmaMartialArtsVoData> {
  private readonly cards = new Map<number, DharmaMartialArtsVoData>();

  constructor(private readonly trial: { readonly info: LentInfo }) {
    super();
  }

  /** Takes the lent cards from new login data, without those that the tables don't lend any more. */
  initMarVo(): void {
    const lent = new Set(DharmaMaConfigLO.getAll().map(({ maId }) => maId));
    this.cards.clear();
    for (const record of Object.values(this.trial.info.maInfoss)) {
      if (lent.has(record?.baseId)) this.cards.set(record.uuid, new DharmaMartialArtsVoData(known(record), this));
    }
    this.updateModel(DharmaMsg.DHARMA_MARTIAL_DEPLOY);
  }

  getMartialArtsVos(): DharmaMartialArtsVoData[] {
    return [...this.cards.values()];
  }

  get deployedCards(): DharmaMartialArtsVoData[] {
    const { mainSlot2Id, assistSlot2Id } = this.lineup;
    return [mainSlot2Id, assistSlot2Id].flatMap(Object.values).flatMap((id) => this.cards.get(id) ?? []);
  }

  override cardOf(onlyId: number | undefined): DharmaMartialArtsVoData | undefined {
    return onlyId === undefined ? undefined : this.cards.get(onlyId);
  }

  /** The server says whether the card fits. */
  override isMovable(_row: SlotRow): boolean {
    return true;
  }

  override deployMartialArtsIds(isAssist: boolean, type: string): number[] {
    const cards = this.getMartialArtsVos().filter(
      (card) => card.isAssist() === isAssist && (type === ALL || card.type === type),
    );
    return bestOfKinds(cards)
      .sort((a, b) => martialArtsNum(b) - martialArtsNum(a))
      .map(({ onlyId }) => onlyId);
  }

  /** Empties the slots of cards that are not lent any more. */
  async clearDeploy(): Promise<void> {
    const { mainSlot2Id, assistSlot2Id } = this.lineup;
    if ([mainSlot2Id, assistSlot2Id].some((slots) => Object.keys(slots).length > 0)) {
      await this.send({ mainSlot2Id: {}, assistSlot2Id: {} });
    }
  }

  /** Among all cards, the deployed ones first. */
  neighbourOf(card: DharmaMartialArtsVoData, step: 1 | -1): DharmaMartialArtsVoData | undefined {
    const cards = overviewOf(this.getMartialArtsVos()).flatMap(({ onlyId }) => this.cards.get(onlyId) ?? []);
    return neighbourOf(cards, card, step);
  }

  protected override get lineup(): DeployLineup {
    return this.trial.info;
  }

  protected override async send(lineup: DeployLineup, onDeployed?: OnDeployed): Promise<boolean> {
    if (!(await DharmaNetCmd.ins.deploy(lineup))) return false;
    onDeployed?.(this.changeDeployLoIds(lineup));
    Object.assign(this.trial.info, lineup);
    this.updateModel(DharmaMsg.DHARMA_MARTIAL_DEPLOY);
    return true;
  }
}

/** A star or stage that the tables don't know becomes their last. */
function known(record: LentRecord): LentRecord {
  const stars = starRows(record.baseId);
  return {
    ...record,
    star: stars.some(({ star }) => star === record.star) ? record.star : (stars.at(-1)?.star ?? record.star),
    stage: MartialArtsStageCostConfigLO.has(record.stage)
      ? record.stage
      : (MartialArtsStageCostConfigLO.getLast()?.id ?? record.stage),
  };
}
