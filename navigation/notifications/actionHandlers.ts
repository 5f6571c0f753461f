import { put, select } from 'typed-redux-saga';
import { mixpanelTrack } from '@/app/services/analytics';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { ddError, ddWarn } from '@/app/services/logging';
import type { PushNotification } from '@/platform/pushNotifications';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { navigate, navigateWhileEnsuringFreshParams } from '@/shared/navigation/navigation';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { carryOut } from '@/shared/store/operations';
import { fetchCustomerPlan, fetchCustomerSpend, refreshOutstandingTasks } from '@/state/customer/actions';
import { customerIdvRequiredSelector, customerPlanSelector } from '@/state/customer/selectors';
import { generateFlagSelector } from '@/state/flags/selectors';
import { common3DSTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { DECLINE_NOTIFICATION_TYPES, type DeclineNotificationParams } from './declineNotificationTypes';
import { type ActionPayload, NotificationActionId as Id } from './notificationAction';

type Params = NonNullable<ActionPayload['params']>;

interface Asked {
  params: ActionPayload['params'];
  notification: PushNotification;
}

type Handler = (asked: Asked) => unknown;

/** What each action does in the app of a signed-in customer. */
export const actionHandlers: Record<Id, Handler> = {
  [Id.OPEN_PURCHASE_PAGE](asked) {
    const transactionId = idOf('transactionId', asked);
    if (!transactionId) return;
    const page = { screen: RouteNames.PAYMENT_DETAILS, initial: false, params: { transactionId } };
    const tab = { screen: RouteNames.PURCHASES_STACK, params: page };
    navigateWhileEnsuringFreshParams(RouteNames.TAB_STACK, tab);
  },
  [Id.OPEN_MY_PURCHASES_PAGE]({ notification }) {
    trackOpened(notification);
    openTab(RouteNames.PURCHASES_STACK);
  },
  [Id.OPEN_ANYWHERE_PAGE]: () => openRetailer({ isVarboAnywhere: true }),
  [Id.OPEN_RETAILER_PAGE](asked) {
    const retailerId = idOf('retailerId', asked);
    if (retailerId) openRetailer({ retailerId, isVarboAnywhere: false });
  },
  [Id.OPEN_STOREFRONT_PAGE]: () => openTab(RouteNames.SHOP_STACK),
  [Id.OPEN_REFER_PAGE]: () => navigate(RouteNames.REFER_A_FRIEND, { initial: false }),

  *[Id.HANDLE_IDV_SUCCESS]({ params }) {
    if (!given(params).hasOutstandingTasks) {
      navigate(RouteNames.ALL_DONE);
      yield* put(refreshOutstandingTasks());
      return;
    }
    const isOptimised = yield* select(generateFlagSelector(BooleanFlag.ONBOARDING_OPTIMISATION));
    const screen = isOptimised ? RouteNames.WHATS_LEFT : RouteNames.OUTSTANDING_TASKS;
    openTab(RouteNames.ACCOUNT_STACK, { screen, initial: false });
  },
  *[Id.OPEN_IDV_PAGE]() {
    yield* knownPlan();
    if (yield* select(customerIdvRequiredSelector)) navigate(RouteNames.ONFIDO);
    else ddWarn('notification-action: action type was open-idv-page but customer does not require idv');
  },
  *[Id.HANDLE_UPGRADE_ACCOUNT]({ params }) {
    yield* put(fetchCustomerSpend.start());
    openDashboard({ newAvailableSpend: given(params).defaultExposure });
  },
  *[Id.HANDLE_NO_SPEND_INCREASE]({ params }) {
    yield* put(fetchCustomerSpend.start());
    navigate(RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED, {
      newAvailableSpend: params?.amountToSpend,
      shouldTryAgain: params?.shouldTryAgain,
    });
  },
  [Id.OPEN_OPEN_BANKING_MODAL]: () => openDashboard({ openBanking: true }),

  [Id.OPEN_PAYMENT_CARD_PAGE]: () => openTab(RouteNames.ACCOUNT_STACK, { screen: RouteNames.UPDATE_CARD }),
  [Id.OPEN_VARBO_CARD_PAGE]: () => openTab(RouteNames.ACCOUNT_STACK, { screen: RouteNames.VARBO_CARD }),
  [Id.HANDLE_CARD_EXPIRE]: () => openTab(RouteNames.ACCOUNT_STACK, { screen: RouteNames.LINKED_CARD }),
  [Id.OPEN_DEBIT_CARD_ADDING_PAGE]: () =>
    openTab(RouteNames.ACCOUNT_STACK, { screen: RouteNames.ADD_DEBIT_CARD }),

  [Id.HANDLE_IDV_PURCHASE_DECLINE]: () =>
    explainDecline({ declineType: DECLINE_NOTIFICATION_TYPES.COMPLETE_IDV }),
  [Id.HANDLE_OVERDUE_PURCHASE_DECLINE]: ({ params }) =>
    explainDecline({
      declineType: DECLINE_NOTIFICATION_TYPES.OVERDUE_INSTALMENT,
      overdueInstalmentsCount: given(params).overdueInstalmentsCount,
    }),
  [Id.OPEN_HELP_CENTRE]: ({ params }) =>
    openTab(RouteNames.HELP_STACK, {
      screen: RouteNames.HELP,
      params: { openIntercomArticle: params?.articleId, openVideo: params?.videoTitle },
    }),
  *[Id.OPEN_PURCHASE_APPROVAL_PAGE]({ params, notification }) {
    mixpanelTrack(TrackingContext.THREE_DS_PUSH_NOTIFICATION_TAPPED, {
      event_type: TrackingEventType.PUSH_NOTIFICATION_TAPPED,
      ...(yield* select(common3DSTrackingPropertiesSelector)),
    });
    trackOpened(notification);
    navigate(RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL, {
      secure3DActionId: params?.secure3dActionId,
      merchantName: params?.merchantName,
      transactionAmount: params?.transactionAmount,
      transactionCurrency: params?.transactionCurrency,
    });
  },
};

const openTab = (screen: RouteName, params?: object) => navigate(RouteNames.TAB_STACK, { screen, params });

const openDashboard = (params: object) =>
  openTab(RouteNames.SHOP_STACK, { screen: RouteNames.DASHBOARD, params });

const openRetailer = (params: object) =>
  navigate(RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE, params });

const explainDecline = (params: DeclineNotificationParams) =>
  navigate(RouteNames.DECLINE_NOTIFICATION, params);

function trackOpened({ title, body }: PushNotification) {
  mixpanelTrack(TrackingContext.MESSAGE_OPENED, {
    'Message Type': 'push',
    Message: title,
    'Message Contents': body,
  });
}

/** An action that says nothing without its parameters fails without them. */
function given(params: ActionPayload['params']): Params {
  if (!params) throw new Error('The action has no params');
  return params;
}

/** An id from outside is a whole number, or none. */
function idOf(name: string, { params, notification: { additionalData } }: Asked) {
  const original = given(params)[name];
  const parsed = /^\d+$/.test(String(original)) ? Number(original) : undefined;
  if (!parsed) {
    const message = `params.${name} could not be parsed as a valid integer`;
    ddError('handleNotificationOpened', { message, context: { original, parsed, additionalData } });
  }
  return parsed;
}

/** A notification that starts the app can be followed before the customer's plan is there. */
function* knownPlan() {
  if (yield* select(customerPlanSelector)) return;
  yield* carryOut(fetchCustomerPlan);
}
