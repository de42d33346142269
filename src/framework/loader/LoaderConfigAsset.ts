import type { LoaderConfigAB } from './LoaderConfigAB';

export class LoaderConfigAsset {
  constructor(
    readonly name: string,
    readonly path: string,
    readonly bundleConfig: Pick<LoaderConfigAB, 'bundleName'>,
  ) {}
}
