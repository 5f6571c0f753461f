import { useEffect, useEffectEvent } from 'react';
import { listenToVault, type VaultEvent, type VaultEventName } from '@/platform/vault/events';

interface VaultListener<Name extends VaultEventName> {
  eventName: Name;
  callback: (event: VaultEvent<Name>) => void;
}

/** Hears what the vault tells, as long as the screen is there. */
export function useVGSEventListener<Name extends VaultEventName>({
  eventName,
  callback,
}: VaultListener<Name>) {
  const hear = useEffectEvent(callback);
  useEffect(() => listenToVault(eventName, (event) => hear(event)), [eventName]);
}
