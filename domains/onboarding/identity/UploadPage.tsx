import { CenteredPage } from './CenteredPage';
import { useCapture } from './useCapture';

/** Stays empty, because the pages on which the photos are taken cover it. */
export function UploadPage() {
  useCapture();
  return <CenteredPage />;
}
