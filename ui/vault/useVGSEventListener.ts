import { useEffect, useEffectEvent } from 'react';
import { listenToVault, type VaultEvent, type VaultEventName } from '@/platform/vault/events';

interface VaultListener<Name extends VaultEventName> {
  eventName: Name;
  callback: (event: VaultEvent<Name>) => void;
}

/** Calls `callback` with each `eventName` event of the vault, as long as the screen exists. */
export function useVGSEventListener<Name extends VaultEventName>({
  eventName,
  callback,
}: VaultListener<Name>) {
  const hear = useEffectEvent(callback);
  useEffect(() => listenToVault(eventName, (event) => hear(event)), [eventName]);
}
