import { openReports } from '@/platform/reports/reports';
import { APIResponse } from './network/APIResponse';
import { Response } from './network/Response';
import { settings } from './settings';

/** A refused call holds the whole reply, and replies hold personal data: only its code and message are reported. */
function reportable(error: unknown): unknown {
  if (!(error instanceof APIResponse)) return error;
  if (error.data instanceof Error) return error.data;
  const { code, message } = new Response(error.data);
  return new Error(`The service refused a call: ${code ?? 'no code'} ${message ?? ''}`.trim());
}

class ErrorReport {
  private reports?: Promise<(error: unknown) => void>;

  /** Hands the error on to the error-reporting service, if this build has one. Never fails. */
  async capture(error: unknown): Promise<void> {
    if (!settings.reportsUrl) return;
    try {
      this.reports ??= openReports(settings.reportsUrl);
      (await this.reports)(reportable(error));
    } catch {
      this.reports = undefined;
    }
  }
}

export const ErrorReportManager = new ErrorReport();
