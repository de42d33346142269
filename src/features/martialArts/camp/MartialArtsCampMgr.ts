import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { openView } from '#model/openView';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { MartialArtsMsg } from '../MartialArtsMsg';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { CampInfo, UpStarCostParam } from '../records';
import { MartialArtsUpgradAttrChangeScence } from '../view/MartialArtsUpgradAttrChangeScence';
import { campAttrRow, campAttrRows, shownValues } from './campRows';

/** The effect on the tab plays before a pop-up comes. */
const POP_UP_DELAY_MS = 2000;

/** Writes what the server has accepted into the cards' camp records, which stand in the login data. */
@SingletonM
export class MartialArtsCampMgr extends Listener {
  declare static readonly ins: MartialArtsCampMgr;

  updateCampAttrActive(onlyId: number, campAttrId: number, costIds: UpStarCostParam[][]): void {
    const model = MartialArtsModule.ins;
    const spent = costIds.flat().flatMap(({ martialArtsId }) => martialArtsId || []);
    for (const id of spent) model.recoverMartialArtsVo(id);
    if (spent.length > 0) model.updateModel(MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER);

    const levels = model.loginInfo.campInfoMap[onlyId]?.campAttrInfoMap;
    const oldLevel = levels?.[campAttrId] ?? 0;
    const level = oldLevel ? oldLevel + 1 : (campAttrRows(campAttrId)[0]?.level ?? 1);
    this.write(onlyId, { campAttrInfoMap: { ...levels, [campAttrId]: level } });

    const old = shownValues(campAttrRow(campAttrId, oldLevel));
    const after = shownValues(campAttrRow(campAttrId, level));
    const before = after.map(({ type }, index) => old[index] ?? { type, value: 0 });
    this.popUpLater(onlyId, () => MartialArtsUpgradAttrChangeScence.showGains(onlyId, before, after));
  }

  updateCampChoose(onlyId: number, baseId: number): void {
    const first = MartialArtsCampLevelConfigLO.getMultiOne(['baseId'], [baseId]);
    this.reachLevel(onlyId, baseId, first?.level ?? 1);
    this.popUpLater(onlyId, () => openView('MartialArtsGoodOrEvilSuccessScene', onlyId));
  }

  updateCampLevelUp(onlyId: number): void {
    const camp = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId)?.campVo;
    if (!camp) return;
    this.reachLevel(onlyId, camp.baseId, camp.level + 1);
    openView('MartialArtsGoodOrEvilSuccessScene', onlyId);
  }

  /** The highest level that the kind has ever had stays. */
  updateCampReset(onlyId: number): void {
    delete MartialArtsModule.ins.loginInfo.campInfoMap[onlyId];
    this.announce(onlyId, MartialArtsMsg.MARTIAL_ARTS_CAMP_BACK);
  }

  private reachLevel(onlyId: number, baseId: number, level: number): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    MartialArtsModule.ins.updateCampHistoryLv(card.baseId, level);
    this.write(onlyId, { baseId, level });
  }

  private write(onlyId: number, fields: CampInfo): void {
    const { campInfoMap } = MartialArtsModule.ins.loginInfo;
    campInfoMap[onlyId] = { ...campInfoMap[onlyId], ...fields };
    this.announce(onlyId, MartialArtsMsg.MARTIAL_ARTS_CAMP_UPGRAD);
  }

  private announce(onlyId: number, event: MartialArtsMsg): void {
    if (!MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId)) return;
    MartialArtsModule.ins.updateCard(onlyId);
    this.updateModel(event);
  }

  private popUpLater(onlyId: number, open: () => void): void {
    App.timer.once(POP_UP_DELAY_MS, this, () => {
      if (MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId)) open();
    });
  }
}
