import { rows } from '#tables/core/TableWriter';
import { PetDungeonClientTxtConfigLO } from '#tables/petDungeon/PetDungeonClientTxtConfigLO';
import { LEVELS, SAMPLE_EVENTS } from './dungeon';

const TEXTS = [
  ...LEVELS.map(({ id, intro }) => ({ eventId: `level_${id}`, lines: intro })),
  ...SAMPLE_EVENTS.map(({ id, text }) => ({ eventId: `event_${id}`, lines: text })),
];

export default rows(
  PetDungeonClientTxtConfigLO,
  TEXTS.flatMap(({ eventId, lines }) => lines.map((content) => ({ eventId, content }))).map((line, index) => ({
    id: index + 1,
    ...line,
  })),
);
