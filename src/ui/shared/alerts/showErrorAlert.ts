import type { OperationError } from '@/core/OperationError';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { showNotice } from './showNotice';

/** Tells what went wrong. */
export function showErrorAlert(router: SceneRouter, error: OperationError) {
  showNotice(router, ApplicationLocalization.instance.errorTitle, error.localizedMessage());
}
