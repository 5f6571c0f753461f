import { act } from '@testing-library/react-native';
import * as navigation from '@/shared/navigation/navigation';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { render } from '@/testing/render';
import { SuccessPage } from './SuccessPage';

const openTasks = jest.spyOn(navigation, 'navigate').mockImplementation();

test('a document that is refused, or can not be checked, has not passed', async () => {
  const page = await render(<SuccessPage />, { params: { docType: 'PASSPORT' } });
  await act(async () => page.dispatch(fetchCheckApplicant.success('valid')));
  expect(page.navigation.dispatch).not.toHaveBeenCalled();
  await act(async () => page.dispatch(fetchCheckApplicant.success('invalid')));
  expect(page.navigation.dispatch.mock.calls).toMatchObject([
    [{ type: 'REPLACE', payload: { name: 'OnfidoErrorPage', params: { docType: 'PASSPORT' } } }],
  ]);
  expect(openTasks).not.toHaveBeenCalled();
  await act(async () => page.dispatch(fetchCheckApplicant.error()));
  expect(openTasks).toHaveBeenCalledTimes(1);
});
