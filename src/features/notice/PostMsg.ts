import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import type { PostLO } from '#tables/chat/PostLO';
import type { TableRow } from '#tables/core/TableRow';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import type { PostValues } from './records';
import { PostMsgUI } from './view/PostMsgUI';

/** A notice that waits for the banner. */
export interface PostData {
  lo: TableRow<typeof PostLO>;
  value: PostValues | undefined;
}

/** The queue of the banner, in the order of arrival. Before the game is entered it takes nothing. */
@SingletonM
export class PostMsg {
  declare static readonly ins: PostMsg;

  readonly dataList: PostData[] = [];
  private banner: PostMsgUI | undefined;

  static init(): void {
    PostMsg.ins.banner ??= createView(PostMsgUI, 'PostMsgUI');
  }

  static show(record: PostData): void {
    const { banner, dataList } = PostMsg.ins;
    if (!banner) return;
    dataList.push(record);
    if (!banner.parent) App.gui.getLayerByName(LayerType.MSG)?.addChildLast(banner);
    banner.show();
  }

  static get nowPopNum(): number {
    return PostMsg.ins.dataList.length;
  }
}
