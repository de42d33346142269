/** What each martial art of the sample tables is painted as, by its number. */
const EMBLEMS = {
  1: 'raining',
  2: 'big-wave',
  3: 'tiger-head',
  4: 'halberd',
  5: 'thrown-daggers',
  6: 'fishing-pole',
  7: 'sunbeams',
  8: 'feathered-wing',
  11: 'running-ninja',
  12: 'meditation',
};

/** As an icon, small, on a card and on a large one. */
const KINDS = ['', 'min_', 'kp_', 'big_'];

export default Object.fromEntries(
  Object.entries(EMBLEMS).flatMap(([id, emblem]) =>
    KINDS.map((kind) => [`skill_${kind}${id}`, `skill_${kind}${emblem}`]),
  ),
);
