import type { BundleRecord } from '#engine/assets/BundleRecord';
import type { BundleEntry } from '#framework/loader/LoaderConfigAB';

/** Bundles that answer for any name: the star stands for it. */
const records: BundleRecord[] = [
  {
    name: 'art',
    assets: {
      '*/spriteFrame': { type: 'spriteFrame', files: ['*.svg'] },
      '*/texture': { type: 'texture', files: ['*.svg'] },
    },
  },
  { name: 'spine', assets: { '*/spine': { type: 'spine', files: ['*.json', '*.atlas', '*.svg'] } } },
  { name: 'sound', assets: { '*/sound': { type: 'sound', files: ['*.wav'] } } },
];

export const bundleTable: BundleEntry[] = records.map(({ name }) => ({
  bundleName: name,
  remoteBundles: true,
  assets: ['*'],
}));

export function bundleRecord(name: string): BundleRecord | undefined {
  return records.find((record) => record.name === name);
}
