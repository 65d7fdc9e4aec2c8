import { OperationError } from '@/core/OperationError';
import type { Image } from '@/data/models/Image';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { fileToSend } from '@/platform/photos/photoCopies';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';

/** A photo shows as soon as it is picked. If it then can't be read, the form has to do without it. */
export async function checkPhoto(
  { uri = '' }: Image,
  router: SceneRouter,
  onRefuse: () => void,
): Promise<void> {
  try {
    await fileToSend(uri);
  } catch (error) {
    onRefuse();
    showErrorAlert(router, OperationError.fromError(error));
  }
}
