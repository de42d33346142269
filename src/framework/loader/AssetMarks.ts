/** Constants with a special meaning as parameters of the loader. */
export const NXTypeDefinition = {
  /** As a parent: the view has none on purpose, and must not be destroyed for it. */
  EMPTY: 'NX_EMPTY',
} as const;

/**
 * Notes of the framework on nodes, assets and classes. The names are used by data and other code, and must not change.
 */
export interface AssetMarks {
  /** On everything that the loader has handed out: the path of its asset. On a class: the name of its prefab. */
  __$nx_res_asset_path__?: string;
  /** On the root node of a panel: the panel's component. */
  __$nx_CBase?: unknown;
  /** On a node that the loader has created. */
  __$nx_dynamics_node?: boolean;
  /** On such a node: the name of its prefab. */
  __$nx_name?: string;
}

export const marksOf = (target: object): AssetMarks => target as AssetMarks;
