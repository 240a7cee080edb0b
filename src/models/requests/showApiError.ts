import {ApiError, errorMessage} from '@/api/apiError';
import {showError} from '@/utils/feedback/messages';

/** Skips session errors: `sessionHandler` already shows an alert. */
export function showApiError(error: unknown) {
  if (!(error instanceof ApiError && error.kind === 'session')) showError(errorMessage(error));
}
