interface Filter {
  value: string;
  checked: boolean;
}

/** The query of the filtered retailers: every checked filter by its name, or null when none is checked. */
export function getSelectedRetailerFiltersParams(filters: Filter[] | undefined): Record<string, true> | null {
  const checked = filters?.filter((filter) => filter.checked);
  return checked?.length ? Object.fromEntries(checked.map(({ value }) => [value, true])) : null;
}
