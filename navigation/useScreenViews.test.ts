import { renderHook } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { navigationRef } from '@/shared/navigation/navigation';
import { useScreenViews } from './useScreenViews';

// A navigator counts as the screen in front until its own screens have been drawn.
test.each([
  ['its first screen is drawn later', ['TabStack', 'ShopStack', 'Dashboard'], []],
  ['a passcode is asked for at once', ['TabStack', 'PasscodeCreateModal'], ['create_passcode']],
  ['a link has opened another screen already', ['CreditLimit', 'Dashboard'], ['line_builder', 'Storefront']],
  ['another tab is tapped at once', ['TabStack', 'PurchasesStack', 'AllPurchases'], ['purchase_all']],
])('when a scene opens and %s, only changes of screen are reported', async (_, screens, reported) => {
  clearJournal();
  const inFront = jest.fn();
  const getRootState = () => ({ routeNames: ['TabStack', 'CreditLimit', 'PasscodeCreateModal'] });
  navigationRef.current = { getRootState, getCurrentRoute: inFront } as never;
  const { result } = await renderHook(useScreenViews);
  screens.forEach((name, index) => {
    inFront.mockReturnValue({ name });
    if (index === 0) result.current.start();
    else result.current.update();
  });
  expect(told('pushNotifications', 'addTrigger')).toEqual(reported.map((name) => ['screen_view', name]));
});
