import { SingletonM } from '#framework/decorators';
import { NXTypeDefinition } from '#framework/loader/AssetMarks';
import { LoaderMgr } from '#framework/loader/LoaderMgr';
import { BannerMsgUI, type BannerRequest } from './BannerMsgUI';

/** Shows banners about finished tasks, one after another. */
@SingletonM
export class BannerMsgMgr {
  declare static readonly ins: BannerMsgMgr;

  readonly dataList: BannerRequest[] = [];
  private view: BannerMsgUI | null = null;

  static get nowPopNum(): number {
    return BannerMsgMgr.ins.dataList.length;
  }

  static async init(): Promise<void> {
    const { ins } = BannerMsgMgr;
    ins.view ??= await LoaderMgr.loadUIComp(true, NXTypeDefinition.EMPTY, BannerMsgUI);
    if (ins.view) ins.view.visible = false;
  }

  /** Whether a banner can be read at the moment. */
  static isTelling(): boolean {
    return !!BannerMsgMgr.ins.view?.isTelling;
  }

  static show(request: BannerRequest): void {
    const { dataList, view } = BannerMsgMgr.ins;
    dataList.push(request);
    view?.show(dataList);
  }
}
