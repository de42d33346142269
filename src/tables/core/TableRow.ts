/** A row of a table: `TableRow<typeof ItemConfigLO>`. */
export type TableRow<Table extends { getAll(): readonly unknown[] }> = ReturnType<Table['getAll']>[number];
