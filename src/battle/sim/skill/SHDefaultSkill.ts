import { SHSkill } from './SHSkill';

/** Every ordinary skill, and those of martial arts and hidden weapons. */
export class SHDefaultSkill extends SHSkill {}
