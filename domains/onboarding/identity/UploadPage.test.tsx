import { act, screen } from '@testing-library/react-native';
import { allowCamera } from '@/platform/permissions';
import { SdkPagesHost } from '@/platform/sdkPages/sdkPages';
import { toast } from '@/shared/device/toast';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { render } from '@/testing/render';
import { UploadPage } from './UploadPage';

const showError = jest.spyOn(toast, 'error').mockImplementation();

/** Opens the page as it is for somebody who has chosen a passport. */
async function openPage(idv: object = {}) {
  const element = (
    <>
      <UploadPage />
      <SdkPagesHost />
    </>
  );
  const state = {
    app: { country: '372' as const },
    idv: { applicantId: 'applicant', onfidoToken: 'token', ...idv },
    customer: { customerPlan: { idvRequired: true } as never },
  };
  return render(element, { state, params: { docType: 'PASSPORT' } });
}

const button = (name: string) => screen.findByRole('button', { name });

test('in Ireland, as in Britain, customers go on while their document is checked', async () => {
  const page = await openPage();
  await page.user.press(await button('Take photo'));
  await page.user.press(await button('Take selfie'));
  expect(page.actions.find(fetchCheckApplicant.start.match)?.payload.document.front.id).toBeTruthy();
  expect(page.getState().customer.customerPlan?.idvRequired).toBe(false);
  expect(page.navigation.navigate).toHaveBeenCalledWith('OnfidoSuccessPage', { docType: 'PASSPORT' });
});

test('no check starts if the customer closes the capture, leaves it or has no token', async () => {
  const closed = await openPage();
  await closed.user.press(await button('Close'));
  expect(closed.navigation.goBack).toHaveBeenCalledTimes(1);
  await closed.unmount();

  const left = await openPage();
  await button('Take photo');
  await left.leave();
  expect(screen.queryByRole('button', { name: 'Take photo' })).toBeNull();
  await left.unmount();

  const refused = await openPage({ onfidoToken: '' });
  await act(async () => {});
  expect(showError).toHaveBeenCalledWith('Oops, something went wrong');
  // The customer goes into the app: the list of tasks would only lead them back to this page.
  expect(refused.getState().auth.activeRouter).toBe('APP');
  for (const { actions } of [closed, left, refused])
    expect(actions.some(fetchCheckApplicant.start.match)).toBe(false);
});

test('if the camera is blocked, a page that says so replaces the upload page', async () => {
  allowCamera(false);
  const page = await openPage();
  await act(async () => {});
  expect(page.navigation.dispatch).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'REPLACE',
      payload: expect.objectContaining({ name: 'OnfidoCameraPermissionPage' }),
    }),
  );
});
