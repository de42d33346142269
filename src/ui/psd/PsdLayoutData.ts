// Offered to servers, data and hosts: nothing in the game calls it.

import type { BufferAsset } from '#engine/assets/BufferAsset';
import type { JsonAsset } from '#engine/assets/JsonAsset';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';

/** An exported design: its layout file, and the pictures for the names in it. */
@component('PsdLayoutData')
export class PsdLayoutData extends Component {
  layout: BufferAsset | null = null;
  /** Ids of the image assets, by the name of the picture. */
  nameToUuids: JsonAsset | null = null;
}
