import { emptyLineup, type LineupCommands, type LineupRecord } from '#features/lineup/records';
import { LineupModuleIdx as Idx } from '#net/protocol/LineupModuleIdx';
import { LineupPresetSettingLO } from '#tables/lineup/LineupPresetSettingLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import martialArts from './martialArts';

interface SavedLineups {
  lineupInfos: Record<number, LineupRecord>;
  /** The numbers of the lineups that each lineup type fights with. */
  choices: Record<string, readonly number[]>;
}

/** The id of a card that the veteran has spent since saving. */
const SPENT_CARD = 999_999;

export default feature<SavedLineups, LineupCommands>({
  module: Idx.MODULE,
  state: () => ({ lineupInfos: {}, choices: {} }),
  loginData: ({ lineupInfos }) => ({ lineupInfos }),
  stages: {
    /** The third lineup was never saved. */
    veteran({ lineupInfos }, player) {
      const { mainSlot2Id, assistSlot2Id, vos } = player.stateOf(martialArts);
      const cardOf = (baseId: number) => vos.find((card) => card.baseId === baseId)?.id ?? SPENT_CARD;
      lineupInfos[1] = {
        ...emptyLineup(1001),
        mainSlot2Id: Object.fromEntries(Object.entries(mainSlot2Id).slice(0, 4)),
        assistSlot2Id: { ...assistSlot2Id },
        battleMap: { 1: 7501 },
        dartsIds: { 1: 1 },
      };
      lineupInfos[2] = { ...emptyLineup(1101), mainSlot2Id: { 1: cardOf(21), 2: SPENT_CARD, 3: cardOf(19) } };
    },
  },
  answers: {
    [Idx.DEPLOY](saved, { lineupInfos }) {
      Object.assign(saved.lineupInfos, lineupInfos);
      return null;
    },
    [Idx.DEPLOY_CHOICE]({ choices }, { type, lineupIndexes }) {
      if (!LineupPresetSettingLO.get(type)) refuse(ErrorCode.NOT_FOUND);
      choices[type] = lineupIndexes;
      return null;
    },
  },
});
