import { TTFFont } from '#engine/assets/TTFFont';
import { HostFont } from '#engine/host/HostFont';
import { TextFonts } from '#engine/text/TextFonts';
import { FontMgr } from '#ui/text/FontMgr';

const FAMILY = 'Game Name';
const PATIENCE_MS = 1000;

/*! Ma Shan Zheng: Copyright 2018 The MaShanZheng Project Authors, SIL Open Font License 1.1, http://scripts.sil.org/OFL */
/** The signs of the game's name in the brush of all titles: `subsetFont` has cut them out of the title font. */
const FILE = [
  'd09GMgABAAAAAAWkAA4AAAAACWwAAAVQAAEAAAAAAAAAAAAAAAAAAAAAAAAAAAAAGx4cHgZgADwRCAqKCIdUCwgAATYCJAMIBCAFg14HIAwHGz',
  'oHUZQNUofsR2Jsq2CPNgSlLEspQSyLWOL/dARf++m+u5+kROMjqwSwLzsFrGqrKlQVGhOhiuTLNz1u+i/gQSyBVK6lBlTdpp7NyeYx6MSgMxPk',
  'm0gA+vzfO370z6dOAn8IR5rImLfJtzEW7WkUaLREBlBZIIkFqplbQ+9xL2FCIUIzxpJREr37MQLQwZs3aGSsrA6I8ABKAed2lS9iMz6QttMcYL',
  'odFytiIgqIoc3zLMzn54IbY51TGrjTyiaQn2M2JQDxnT7RxAEgMobog2DkMYl6GMIJZ/8vpMz+4ZYjE0QCZMZ6gfBN6oBOIM6BuIFQhRcRDiur',
  'FH6aTpWqUzF4P4c9KOyIiTziYBF2O4sSlmUmkoTNWvoQhB/T0hOMlzu3MfdwA00zEiIZ9cYCSVJLv5pKHDsolKIAiRDnjLOoxYEto2z3E91n0b',
  'MHMZZvbzfYzxW46vabSTNpX0abQ2gaYpjE+4nnGQjXMW74nuEQhF82Trp7Js8G2yjwxGB3edLMIIFTjmXIET2GohiLkBe09DGaoHF6H2ObcHtN',
  'XG+YtAXZLA+k9tOH8PqxjHYqftid7wymliFs3W7v7U6UyjqAsAY7rbVacTtuZZwSorHRYI87Q2JHMHYZCRwweQE2Zx5+DeHH3Qy+C5+wMgFuCY',
  'FSFkA8lhAMhAfss8JmE3muHqcRkj6wHyFZFiXuG40zGCrIdvDaAzH2Toj1FoQ3MhLmKjgIm/XLEJKSEDqGQC0YSToQ0ptFkCDbYLU8to1HAknf',
  'IndCqSACYw/EndmPsJ4uCPc8BuGMhDBOTvj6wmZkfwht1TFuNvkGNOP2M4OO9bBQOuZvfbtkfrKf5EBJ6kJvn6ym9J4JOIr7lkLz+B6sPE9r+Y',
  'Ku+r7mT24m5HHD8xaG/Nxr2NHuG7bfARTJrs1bV85NXKR4qNd+PGdOikrZuvbtV+dnfhjokc0/MMrt/UH5ModT9WuoriRqdJVbP9+ARFOC2ZhL',
  '8USZ6IDPwtEHh0Wwa375V+vOCEW5DdJb/FjJa6mwj5nsVE0947i8NXyjTD94NCUqPyV4FhhYzIeTAkpFbaVHyy49mMuMNCfWdBto4Tuat7wKV/',
  '2ZXvv7Fo19R/7m5KZzqZpdf3v+bRBqFbojUTFdvGf5aHQu9DNjbJ3Gf67Ij+Nczr8ClSf8vi3678rs30XXNbcDKlGODKyG6pTqs3G0xdt1Svya',
  'LyzKEGf9yRNzB1Mh7iosZ1D3VULrmu8wbrmc3/dorY9JZJeJ8mC5HzrdK/JVDYf+1Wf0t0/PTJsdr2rTKrljW7b67/3gVbXql1DTiuX/9x35QC',
  '1Ufs//RzytQSjQCmR8LMNDA8s0sTkBvzwYb6/l5H6xqZBdu+fG6njRtt9F0mJd+nzP+7ILK79ZC+V38YymLj9/duyt/4x5Qh6VoRFfFQiXjD0K',
  'QGUyKnLFm+ikrdYXAuJ6TWzCOsGpQGrhvHen128+ZT4SogOAACR3ta3K7E5F2q+inJ+hNXLmMTyuPuNVlP9E/sjbAHWcgOunsThyabDmaUGcKq',
  'sy1d7enVMTKI3iqyn4cgk3tPShqh1w7BkViKczCoecXeFKM6LwhMhS+DwZIEjdwKxutYZ2TtFC0a8fFK5Gf8psYyZnaFAWlGYaNtU7pRcjQpQo',
  'sdGQnpt6mtBPzn+LVC2a5cuVunpaLbiuS66pppnvYzhHhsx6pwWMltR9dTOH6DP1qiKcakT7eguzzW6RIVO/HdEz3WYhpimmiKyRQcNuabYeEY',
  'HIVOMGpqJj0Jh+AzqmgDNF2rFuM1dKCzLBuMRcORCj/TTKqiPeHgAAAA==',
].join('');

/** Loads the font of the game's name, which the first picture shows before any file of the game can be loaded. */
export async function loadNameFont(): Promise<void> {
  if (FontMgr.nameAsset || typeof FontFace === 'undefined') return;
  try {
    const face = await HostFont.load(`data:font/woff2;base64,${FILE}`, PATIENCE_MS);
    face.family = FAMILY;
    document.fonts.add(face);
    FontMgr.nameAsset = new TTFFont(FAMILY, {}, face);
    TextFonts.renew(FAMILY);
  } catch {
    // The name has the device's own font until the title font comes.
  }
}
