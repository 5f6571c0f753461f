import { CenteredPage } from './CenteredPage';
import { useCapture } from './useCapture';

/** Lies empty beneath the pages on which the photos are taken. */
export function UploadPage() {
  useCapture();
  return <CenteredPage />;
}
