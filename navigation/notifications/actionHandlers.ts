import { put, select } from 'typed-redux-saga';
import type { PushNotification } from '@/platform/pushNotifications';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddError, ddWarn } from '@/services/logging';
import { DECLINE_NOTIFICATION_TYPES } from '@/shared/domain/declineNotificationTypes';
import { isTrue, readNumber } from '@/shared/domain/text';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate, navigateWhileEnsuringFreshParams } from '@/shared/navigation/navigation';
import type { Target } from '@/shared/navigation/routeParams';
import { carryOut } from '@/shared/store/operations';
import { fetchCustomerPlan, fetchCustomerSpend, refreshOutstandingTasks } from '@/state/customer/actions';
import { customerIdvRequiredSelector, customerPlanSelector } from '@/state/customer/selectors';
import { generateFlagSelector } from '@/state/flags/selectors';
import { common3DSTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { type ActionPayload, NotificationActionId as Id } from './notificationAction';

type Value = string | number | boolean | undefined;

interface Asked {
  params: ActionPayload['params'];
  notification: PushNotification;
}

type Handler = (asked: Asked) => unknown;

/** What each action does in the app of a signed-in customer. */
export const actionHandlers: Record<Id, Handler> = {
  [Id.OPEN_PURCHASE_PAGE]: (asked) => openById('transactionId', asked, destinations.purchase),
  [Id.OPEN_MY_PURCHASES_PAGE]({ notification }) {
    trackOpened(notification);
    navigate(...destinations.purchases);
  },
  [Id.OPEN_ANYWHERE_PAGE]: () => navigate(...destinations.anywhere),
  [Id.OPEN_RETAILER_PAGE]: (asked) => openById('retailerId', asked, destinations.retailer),
  [Id.OPEN_STOREFRONT_PAGE]: () => navigate(...destinations.shop),
  [Id.OPEN_REFER_PAGE]: () => navigate(...destinations.referAFriend),

  *[Id.HANDLE_IDV_SUCCESS]({ params }) {
    if (!isTrue(given(params).hasOutstandingTasks)) {
      navigate(...destinations.allDone);
      yield* put(refreshOutstandingTasks());
      return;
    }
    const isOptimised = yield* select(generateFlagSelector(BooleanFlag.ONBOARDING_OPTIMISATION));
    navigate(...(isOptimised ? destinations.whatsLeft : destinations.outstandingTasks));
  },
  *[Id.OPEN_IDV_PAGE]() {
    yield* knownPlan();
    if (yield* select(customerIdvRequiredSelector)) navigate(...destinations.identityCheck);
    else ddWarn('notification-action: action type was open-idv-page but customer does not require idv');
  },
  *[Id.HANDLE_UPGRADE_ACCOUNT]({ params }) {
    yield* put(fetchCustomerSpend.start());
    const newAvailableSpend = readNumber(given(params).defaultExposure);
    navigate(...destinations.dashboard({ newAvailableSpend }));
  },
  *[Id.HANDLE_NO_SPEND_INCREASE]({ params }) {
    yield* put(fetchCustomerSpend.start());
    navigate(
      ...destinations.creditNotIncreased({
        newAvailableSpend: readNumber(params?.amountToSpend),
        shouldTryAgain: isTrue(params?.shouldTryAgain),
      }),
    );
  },
  [Id.OPEN_OPEN_BANKING_MODAL]: () => navigate(...destinations.dashboard({ openBanking: true })),

  [Id.OPEN_PAYMENT_CARD_PAGE]: () => navigate(...destinations.updateCard),
  [Id.OPEN_VARBO_CARD_PAGE]: () => navigate(...destinations.varboCard),
  [Id.HANDLE_CARD_EXPIRE]: () => navigate(...destinations.linkedCard),
  [Id.OPEN_DEBIT_CARD_ADDING_PAGE]: () => navigate(...destinations.addDebitCard()),

  [Id.HANDLE_IDV_PURCHASE_DECLINE]: () =>
    navigate(...destinations.declinedPurchase({ declineType: DECLINE_NOTIFICATION_TYPES.COMPLETE_IDV })),
  [Id.HANDLE_OVERDUE_PURCHASE_DECLINE]: ({ params }) =>
    navigate(
      ...destinations.declinedPurchase({
        declineType: DECLINE_NOTIFICATION_TYPES.OVERDUE_INSTALMENT,
        overdueInstalmentsCount: readNumber(given(params).overdueInstalmentsCount),
      }),
    ),
  [Id.OPEN_HELP_CENTRE]: ({ params }) =>
    navigate(
      ...destinations.helpWith({
        openIntercomArticle: toText(params?.articleId),
        openVideo: toText(params?.videoTitle),
      }),
    ),
  *[Id.OPEN_PURCHASE_APPROVAL_PAGE]({ params, notification }) {
    mixpanelTrack(TrackingContext.THREE_DS_PUSH_NOTIFICATION_TAPPED, {
      event_type: TrackingEventType.PUSH_NOTIFICATION_TAPPED,
      ...(yield* select(common3DSTrackingPropertiesSelector)),
    });
    trackOpened(notification);
    const { secure3dActionId, merchantName, transactionAmount, transactionCurrency } = given(params);
    if (!secure3dActionId) throw new Error('Nothing to approve');
    navigate(
      ...destinations.purchaseApproval({
        secure3DActionId: String(secure3dActionId),
        merchantName: toText(merchantName),
        transactionAmount: readNumber(transactionAmount),
        transactionCurrency: toText(transactionCurrency),
      }),
    );
  },
};

const toText = (value: Value) => (value === undefined ? undefined : String(value));

function trackOpened({ title, body }: PushNotification) {
  mixpanelTrack(TrackingContext.MESSAGE_OPENED, {
    'Message Type': 'push',
    Message: title,
    'Message Contents': body,
  });
}

/** The parameters of an action that needs some. Without any, the action fails. */
function given(params: ActionPayload['params']): Record<string, Value> {
  if (!params) throw new Error('The action has no params');
  return params;
}

function openById(
  name: string,
  { params, notification: { notificationId } }: Asked,
  destination: (id: unknown) => Target | undefined,
) {
  const original = given(params)[name];
  const target = destination(original);
  if (target) {
    navigateWhileEnsuringFreshParams(...target);
    return;
  }
  const message = `params.${name} could not be parsed as a valid integer`;
  ddError('handleNotificationOpened', { message, context: { original, notificationId } });
}

/** Fetches the customer's plan if it isn't there yet, as can happen when the notification has started the app. */
function* knownPlan() {
  if (yield* select(customerPlanSelector)) return;
  yield* carryOut(fetchCustomerPlan);
}
