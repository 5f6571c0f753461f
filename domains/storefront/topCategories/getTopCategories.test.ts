import type { RetailerCategory } from '@/shared/domain/retailerRecords';
import { getTopCategories } from './getTopCategories';

test('the top categories are found in their order, also beside one without a name', () => {
  const [nameless, pets, travel] = [{ id: 1 }, { id: 2, name: 'PETS' }, { id: 3, name: 'Travel' }];
  expect(getTopCategories([nameless, pets, travel] as RetailerCategory[])).toEqual([travel, pets]);
});
