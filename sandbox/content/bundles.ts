import type { BundleRecord } from '#engine/assets/BundleRecord';
import type { BundleEntry } from '#framework/loader/LoaderConfigAB';
import { MAP_PICTURE_NAMES } from '../maps/mapFile';
import { previewOf, WEAPONS } from '../tables/darts/weapons';
import { CAMP_ARTS, LIVING_ART, previewReportOf, SKIN_PICTURES } from '../tables/martialArts/looks';

/** The bundles of the content server. Where a star stands for the name, any name is answered. */
const records: BundleRecord[] = [
  {
    name: 'art',
    assets: {
      '*/spriteFrame': { type: 'spriteFrame', files: ['*.svg'] },
      '*/texture': { type: 'texture', files: ['*.svg'] },
    },
  },
  { name: 'spine', assets: { '*/spine': { type: 'spine', files: ['*.json', '*.atlas', '*.svg'] } } },
  {
    name: 'doll',
    assets: {
      doll_T_material: { type: 'material', files: ['doll_T_material.json'] },
      doll_T_bu_jin_uv: { type: 'json', files: ['doll_T_bu_jin_uv.json'] },
      'doll_T_body_1/texture': { type: 'texture', files: ['doll_T_body_1.svg'] },
      'doll_T_body_2/texture': { type: 'texture', files: ['doll_T_body_2.svg'] },
    },
  },
  {
    name: 'map',
    assets: Object.fromEntries(
      MAP_PICTURE_NAMES.map((name) => [`${name}/spriteFrame`, { type: 'spriteFrame', files: [`${name}.svg`] }]),
    ),
  },
  {
    name: 'skin',
    assets: Object.fromEntries(
      SKIN_PICTURES.map((name) => [`${name}/spriteFrame`, { type: 'spriteFrame', files: [`${name}.svg`] }]),
    ),
  },
  {
    name: 'livingArt',
    assets: Object.fromEntries(
      [...LIVING_ART.keys()].map((name) => [
        name,
        { type: 'spine', files: [`${name}.json`, `${name}.atlas`, `${name}.svg`] },
      ]),
    ),
  },
  { name: 'story', assets: { EnterBattleReport: { type: 'json', files: ['EnterBattleReport.json'] } } },
  {
    name: 'preview',
    assets: Object.fromEntries(
      [...CAMP_ARTS.map(({ art }) => previewReportOf(art.id)), ...WEAPONS.map(previewOf).filter(Boolean)].map(
        (name) => [name, { type: 'json', files: [`${name}.json`] }],
      ),
    ),
  },
  { name: 'sound', assets: { '*/sound': { type: 'sound', files: ['*.wav'] } } },
  {
    name: 'font',
    assets: {
      // Without a file: the device's own font.
      'default/font': { type: 'font', files: [], data: { family: '' } },
      'title/font': { type: 'font', files: ['title.woff2'], data: { family: 'Ma Shan Zheng' } },
      'titleWindows/font': { type: 'font', files: ['titleWindows.woff2'], data: { family: 'Ma Shan Zheng' } },
      // Fetched once the player has arrived. Its 4 reads as a 9: that of the title font stays.
      'titleRest/font': {
        type: 'font',
        files: ['titleRest.woff2'],
        data: { family: 'Ma Shan Zheng', unicodeRange: 'U+0-33, U+35-10FFFF' },
      },
      // The numbers of a battle, in the brush of the titles.
      'number/font': {
        type: 'font',
        files: [],
        data: { family: 'Ma Shan Zheng', letters: { w: '万', e: '亿', b: '暴' } },
      },
    },
  },
];

export const bundleTable: BundleEntry[] = records.map(({ name, assets }) => ({
  bundleName: name,
  remoteBundles: true,
  assets: Object.keys(assets).some((path) => path.startsWith('*')) ? ['*'] : listOf(assets),
}));

/** A texture is marked by a "$" before its name, a sprite frame by an "@". */
function listOf(assets: BundleRecord['assets']): string[] {
  return Object.keys(assets).map((path) =>
    path.replace(/^(.+)\/texture$/, '$$$1').replace(/^(.+)\/spriteFrame$/, '@$1'),
  );
}

export function bundleRecord(name: string): BundleRecord | undefined {
  return records.find((record) => record.name === name);
}
