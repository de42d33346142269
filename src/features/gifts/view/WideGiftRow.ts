import { component } from '#engine/scene/ClassRegistry';
import { GiftRow } from '#features/activity/gift/GiftRow';
import { bind } from '#ui/layout/bind';

/** A gift in a tab of a storage box. */
@component('WideGiftRow', 'NewServiceGiftItem', 'LimitPackageGiftItem')
export class WideGiftRow extends bind(GiftRow, {}, { w: 640 }) {}
