import { CHAPTERS } from '#sandbox/tables/evilValley/valley';
import { valleyBanner, valleyMap } from '../valleys';

export default {
  ...Object.fromEntries(
    CHAPTERS.flatMap(({ id }) => [
      [`evil_valley_${id}`, () => valleyMap(id)],
      [`evil_valley_banner_${id}`, () => valleyBanner(id)],
    ]),
  ),
  /** Behind the portrait of an enemy. */
  evil_valley_den: () => valleyBanner(4, 374),
};
