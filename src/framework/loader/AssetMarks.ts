/**
 * Names under which the framework keeps notes on nodes, assets and view classes. Data and other code
 * refer to them, so they stay as they are.
 */
export const NXTypeDefinition = {
  /** On everything the loader handed out: the path of its asset. On a class: the name of its prefab. */
  ASSET_PATH: '__$nx_res_asset_path__',
  /** On the root node of a panel: its component. */
  C_BASE: '__$nx_CBase',
  /** On a node that the loader made. */
  DYNAMICS_NODE: '__$nx_dynamics_node',
  /** On such a node: the name of its prefab. */
  NAME: '__$nx_name',
  /** Given as a parent: the view has none, and is not destroyed for that. */
  EMPTY: 'NX_EMPTY',
} as const;

/** The notes on a node, an asset or a class. */
export interface AssetMarks {
  __$nx_res_asset_path__?: string;
  __$nx_CBase?: unknown;
  __$nx_dynamics_node?: boolean;
  __$nx_name?: string;
}

export const marksOf = (target: object): AssetMarks => target as AssetMarks;
