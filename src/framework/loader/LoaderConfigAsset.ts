import type { LoaderConfigAB } from './LoaderConfigAB';

/** The name and path of one asset, with its bundle. */
export class LoaderConfigAsset {
  constructor(
    readonly name: string,
    readonly path: string,
    readonly bundleConfig: Pick<LoaderConfigAB, 'bundleName'>,
  ) {}
}
