// Offered to servers, data and hosts: nothing in the game calls it.

import type { BufferAsset } from '#engine/assets/BufferAsset';
import type { JsonAsset } from '#engine/assets/JsonAsset';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';

/** What a design was exported to: its layout file, and the picture behind each name in it. */
@component('PsdLayoutData')
export class PsdLayoutData extends Component {
  layout: BufferAsset | null = null;
  /** The id of the image asset by the name of the picture. */
  nameToUuids: JsonAsset | null = null;
}
