import type { LoaderConfigAB } from './LoaderConfigAB';

/** Where one asset lies. */
export class LoaderConfigAsset {
  constructor(
    readonly name: string,
    readonly path: string,
    readonly bundleConfig: Pick<LoaderConfigAB, 'bundleName'>,
  ) {}
}
