import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { CHAPTERS, KINDS } from './copies';

const outlaw = (chapter: number) => CHAPTERS.find(({ id }) => id === chapter)?.name;

export default rows(
  ConditionSettingLO,
  KINDS.flatMap(({ id, opensAfter }) =>
    opensAfter
      ? {
          id: `COPIES_KIND_${id}`,
          conditions: [{ type: 'DAILY_SINGLE_PASS', content: `${opensAfter}` }],
          pop: `在六扇门缉拿${outlaw(opensAfter)}后开启`,
          desc: `在六扇门缉拿${outlaw(opensAfter)}`,
        }
      : [],
  ),
);
