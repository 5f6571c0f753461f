import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { copyText } from '@/shared/device/copyText';
import { setCopyPurchaseVarboCardDetails } from '@/state/spend/unlock/actions';
import { copyPurchaseVarboCardSelector } from '@/state/spend/unlock/selectors';

/**
 * An unlock asks for the card's number to be copied before there is one to be seen. The request waits for the number,
 * and ends with `isOver`. One from before the card was on the screen is only taken back: by now something else is on
 * the clipboard.
 */
export function useCopyRequest(number: string | undefined, isOver: boolean) {
  const dispatch = useDispatch();
  const isRequested = useSelector(copyPurchaseVarboCardSelector);
  const [isWaiting, setWaiting] = useState(false);
  const isOnScreen = useRef(false);

  useEffect(() => {
    if (isRequested) {
      setWaiting(isOnScreen.current);
      dispatch(setCopyPurchaseVarboCardDetails(false));
    }
    isOnScreen.current = true;
  }, [dispatch, isRequested]);

  useEffect(() => {
    if (isOver) setWaiting(false);
  }, [isOver]);

  useEffect(() => {
    if (!isWaiting || !number) return;
    copyText(number);
    setWaiting(false);
  }, [isWaiting, number]);
}
