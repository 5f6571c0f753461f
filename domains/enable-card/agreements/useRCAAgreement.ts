import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchLatestRCAAgreementVersion, fetchRCAAgreement } from '@/state/spend/agreements/actions';
import { rcaAgreementSelector, selectRCAAgreementLatestVersion } from '@/state/spend/agreements/selectors';
import {
  retailerPurchaseUnlockChannelSelector,
  retailerVarboNowSelector,
} from '@/state/spend/unlock/selectors';

/** The credit agreement for the purchase that is being prepared, in its latest version. */
export function useRCAAgreement() {
  const dispatch = useDispatch();
  const channel = useSelector(retailerPurchaseUnlockChannelSelector);
  const varboNow = useSelector(retailerVarboNowSelector);
  const version = useSelector(selectRCAAgreementLatestVersion);
  const path = useSelector(rcaAgreementSelector);
  const versionRequest = useRequestState(fetchLatestRCAAgreementVersion.loadingKey);
  const agreementRequest = useRequestState(fetchRCAAgreement.loadingKey);
  const [versionOnScreen, setVersionOnScreen] = useState<string>();

  const fetchAgreement = (agreementVersion: string) => {
    setVersionOnScreen(undefined);
    const isOpen = channel === PurchaseUnlockChannel.NONE;
    const purchaseUnlockChannel = isOpen ? PurchaseUnlockChannel.ONLINE : channel;
    dispatch(fetchRCAAgreement.start({ purchaseUnlockChannel, varboNow, agreementVersion }));
  };

  // Without a version, this asks for the latest one. Once that is known, it runs again and fetches the agreement.
  const fetchFirst = useEffectEvent(() => {
    if (version) fetchAgreement(version);
    else dispatch(fetchLatestRCAAgreementVersion.start());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: if any of these changes, another agreement is needed.
  useEffect(() => fetchFirst(), [channel, varboNow, version]);

  /** Also fetches the latest version number, because the back end refuses to send an older agreement. */
  const refresh = () => {
    dispatch(fetchLatestRCAAgreementVersion.start());
    if (version) fetchAgreement(version);
  };

  return {
    path: version ? path : null,
    hasFailed: version ? agreementRequest.error : versionRequest.error,
    onRefresh: refresh,
    /** Undefined until the customer can read the agreement: before that it can't be signed. */
    versionOnScreen: versionOnScreen === version ? version : undefined,
    onView: (isShown: boolean) => setVersionOnScreen(isShown ? version : undefined),
  };
}
