import type { StorefrontGroup } from './retailerRecords';

type GroupsByType = Partial<Record<StorefrontGroup['groupType'], StorefrontGroup>>;

/** The storefront's rows by their types. */
export function groupsHash(groups: readonly StorefrontGroup[]): GroupsByType {
  return Object.fromEntries(groups.map((group) => [group.groupType, group]));
}
