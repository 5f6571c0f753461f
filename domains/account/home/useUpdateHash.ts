import { useEffect, useState } from 'react';
import { updates } from '@/platform/updates';

const SHORT = 8;

/** The beginning of the hash of the over-the-air update that is running. Empty while there is none. */
export function useUpdateHash() {
  const [hash, setHash] = useState('');
  useEffect(() => {
    updates.getMetadata().then(
      (metadata) => setHash(metadata?.packageHash?.slice(0, SHORT) ?? ''),
      () => {},
    );
  }, []);
  return hash;
}
