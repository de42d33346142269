import { CHAPTERS } from '#sandbox/tables/evilValley/valley';
import { valleyBanner, valleyGate, valleyMap } from '../valleys';

export default {
  ...Object.fromEntries(
    CHAPTERS.flatMap(({ id }) => [
      [`evil_valley_${id}`, () => valleyMap(id)],
      [`evil_valley_banner_${id}`, () => valleyBanner(id)],
    ]),
  ),
  /** Behind the portrait of an enemy. */
  evil_valley_den: () => valleyGate(4, 374),
};
