import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { TabItem } from '#ui/widgets/tabs/TabItem';

/** One of the stores, under a lock until enough has been spent in those before it. */
@component('GalaLimitMallTabItem')
export class GalaLimitMallTabItem extends bind(TabItem, {}, { w: 120 }) {}
