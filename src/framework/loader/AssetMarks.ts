/** Values that stand for something in the loader's calls. */
export const NXTypeDefinition = {
  /** Given as a parent: the view has none, and is not destroyed for that. */
  EMPTY: 'NX_EMPTY',
} as const;

/**
 * The framework's notes on a node, an asset or a class. Data and other code refer to the names, so they
 * stay as they are.
 */
export interface AssetMarks {
  /** On everything the loader handed out: the path of its asset. On a class: the name of its prefab. */
  __$nx_res_asset_path__?: string;
  /** On the root node of a panel: its component. */
  __$nx_CBase?: unknown;
  /** On a node that the loader made. */
  __$nx_dynamics_node?: boolean;
  /** On such a node: the name of its prefab. */
  __$nx_name?: string;
}

export const marksOf = (target: object): AssetMarks => target as AssetMarks;
