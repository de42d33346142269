import * as fists from './fists';
import * as sabres from './sabres';
import * as stances from './stances';
import * as staves from './staves';
import * as swords from './swords';
import * as throws from './throws';

/**
 * The effects of the martial arts; each is the skeleton `fx_art_<name>`. "sing" and "cast" play at the caster's feet,
 * "strike" at a target's, "fly" is a bullet. The blow goes to the right.
 */
export const ART_SHOWS = { ...swords, ...sabres, ...fists, ...staves, ...throws, ...stances };

export type ArtShow = keyof typeof ART_SHOWS;
