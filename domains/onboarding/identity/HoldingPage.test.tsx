import { act } from '@testing-library/react-native';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { render } from '@/testing/render';
import { HoldingPage } from './HoldingPage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));

test.each([
  ['passed', fetchCheckApplicant.success('valid'), { name: 'OnfidoSuccessPage' }],
  [
    'refused the document',
    fetchCheckApplicant.success('invalid'),
    { name: 'OnfidoErrorPage', params: { docType: 'PASSPORT' } },
  ],
  ['failed', fetchCheckApplicant.error(), { name: 'OnfidoErrorPage', params: undefined }],
])('a check that %s opens the next page, however long it took', async (_how, end, page) => {
  const { store, navigation } = await render(<HoldingPage />, { params: { docType: 'PASSPORT' } });
  await act(async () => store.dispatch(fetchCheckApplicant.start({ document: { front: { id: 'front' } } })));
  await pass(30_000);
  expect(navigation.dispatch).not.toHaveBeenCalled();
  await act(async () => store.dispatch(end));
  await pass(500);
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
  expect(navigation.dispatch.mock.calls[0]).toMatchObject([{ type: 'REPLACE', payload: page }]);
});

test('if the provider’s workflow checks the document, the customer goes on after 20 seconds', async () => {
  const { navigation } = await render(<HoldingPage />);
  await pass(19_999);
  expect(navigation.dispatch).not.toHaveBeenCalled();
  await pass(1);
  expect(navigation.dispatch.mock.calls[0]).toMatchObject([{ payload: { name: 'OnfidoSuccessPage' } }]);
});
