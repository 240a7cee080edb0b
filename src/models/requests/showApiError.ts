import {ApiError, errorText} from '@/api/failure';
import {showError} from '@/utils/feedback/messages';

/** The end of a session speaks for itself. */
export function showApiError(error: unknown) {
  if (!(error instanceof ApiError && error.kind === 'session')) showError(errorText(error));
}
