import { RankType } from '#features/ranking/RankType';

/** A subject's name is its rank type and its UI id too. */
export const SUBJECTS: readonly string[] = [
  RankType.ANSWERING_LITERARY,
  RankType.ANSWERING_COMMON,
  RankType.ANSWERING_MARTIAL_ARTS,
];

/** Highlighted and plain. The pictures of C are numbered the other way round. */
const LETTER_PICTURES: Readonly<Record<string, readonly [string, string]>> = {
  A: ['img_dzqc_xxA02', 'img_dzqc_xxA01'],
  B: ['img_dzqc_xxB02', 'img_dzqc_xxB01'],
  C: ['img_dzqc_xxC01', 'img_dzqc_xxC02'],
  D: ['img_dzqc_xxD02', 'img_dzqc_xxD01'],
};

export const AnsweringHelper = {
  getRankingType: (index: number): string | undefined => SUBJECTS[index],

  getAnsStateImg(letter: string, isHighlighted: boolean): [letter: string, ground: string] | undefined {
    const pictures = LETTER_PICTURES[letter];
    return pictures && (isHighlighted ? [pictures[0], 'img_dzqc_xx02'] : [pictures[1], 'img_dzqc_xx01']);
  },

  /** "A.3.14" is the letter A and the text "3.14". */
  splitOption(option: string): { letter: string; text: string } {
    const [letter = '', ...rest] = option.split('.');
    return { letter, text: rest.join('.') };
  },
};
