import type { RetailerCategory } from '@/shared/domain/retailerRecords';
import { getTopCategories } from './getTopCategories';

test('the top categories come in a fixed order, and one without a name is left out', () => {
  const [nameless, pets, travel] = [{ id: 1 }, { id: 2, name: 'PETS' }, { id: 3, name: 'Travel' }];
  expect(getTopCategories([nameless, pets, travel] as RetailerCategory[])).toEqual([travel, pets]);
});
