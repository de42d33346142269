import { numberOf } from '../skeletons/looks';
import { composeEffect } from './effects';
import { composeMusic } from './music';

const MUSIC = /^(battle(_\d+)?|zhucheng|.*(bgm|music|yinyue).*|.*_(scene|map))$/;

/** The sound of any name as a WAV file: music that loops, or a short effect. */
export function soundOf(name: string): Uint8Array {
  const lower = name.toLowerCase();
  const isMusic = MUSIC.test(lower);
  return (isMusic ? composeMusic(numberOf(lower), /battle|war|boss|zhan/.test(lower)) : composeEffect(lower)).toWav();
}
