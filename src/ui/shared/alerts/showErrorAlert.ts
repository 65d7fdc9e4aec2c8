import type { OperationError } from '@/core/OperationError';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { type AlertRouter, showNotice } from './showNotice';

/** Tells what went wrong. */
export function showErrorAlert(router: AlertRouter, error: OperationError) {
  showNotice(router, ApplicationLocalization.instance.errorTitle, error.localizedMessage());
}
