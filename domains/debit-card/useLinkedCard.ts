import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading, useRequestSelector } from '@/shared/store/useRequestState';
import { fetchCustomerSpend, fetchDebitCardDetails } from '@/state/customer/actions';
import { customerDebitCardSelector, customerHasLinkedCardSelector } from '@/state/customer/selectors';
import { linkedMessages as messages } from './messages';

/** The linked debit card, fetched anew, and the button to add or replace it, or to try again after a failure. */
export function useLinkedCard() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const card = useSelector(customerDebitCardSelector);
  const isLinked = useSelector(customerHasLinkedCardSelector);
  const isLoading = useLoading(fetchCustomerSpend.loadingKey, fetchDebitCardDetails.loadingKey);
  const isFailed = useRequestSelector(fetchDebitCardDetails.loadingKey)?.status === 'ERROR';

  // biome-ignore lint/correctness/useExhaustiveDependencies: another card may be linked now.
  useEffect(() => {
    dispatch(fetchDebitCardDetails.start());
  }, [dispatch, isLinked]);

  const retry = () => dispatch(fetchDebitCardDetails.start());
  const replace = () => navigate(RouteNames.ADD_DEBIT_CARD);
  const change = {
    onPress: replace,
    testID: 'update-card-button',
    trackingContext: TrackingContext.UPDATE_CARD,
  };
  const button = { ...change, title: card ? messages.updateDebitCard : messages.addDebitCard };
  if (card || !isFailed) return { card, isLinked, isLoading, button, notice: messages.noDebitCard };
  return {
    isLinked,
    isLoading,
    button: { title: commonMessages.tryAgain, onPress: retry, testID: 'retry-card-button' },
    notice: commonMessages.genericErrorMessage,
  };
}
