import { component } from '#engine/scene/ClassRegistry';
import { TabItem } from '#ui/widgets/tabs/TabItem';

/** One difficulty of a bounty. */
@component('JiangHuOrderTabItem')
export class JiangHuOrderTabItem extends TabItem {}
