/*
 * Takes in what happens in the app and passes it on to up to four receivers. A record gets a name
 * and a type from its action; the name goes to the console, breadcrumbs and analytics, while the
 * record itself goes to the event service, in a batch or at once. User actions take the same first
 * path but have their own request, and loads go to the batch alone. Most calls don't wait for
 * their receivers; an instant record is the case where the caller can.
 */
import { ACTIVATE_DEBUGGER, ACTIVATE_RECORD_DEBUGGER } from "@/config/buildSettings"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { toReportedError } from "@/services/api/ApiIndex"

import { Analytics } from "./analytics/AnalyticsIndex"
import { isImpressionEventRecord } from "./event-record/eventRecordKind"
import type { EventRecord } from "./event-record/EventRecordModel"
import type { LoadRecord, RecordParams } from "./event-record/RecordParams"
import { formatLog } from "./formatLog"
import { loggerService } from "./logger-service/loggerService"
import type { LoggerService } from "./logger-service/LoggerServiceModel"

type Data = Record<string, unknown>

/**
 * An impression reads "view_crd_offr", an engagement "btn_icn_opn_offr". Parts that are missing or
 * empty are left out together with their underscore.
 */
const getRecordName = ({ action, element, target }: RecordParams) =>
  (isImpressionEventRecord({ action }) ? [action, element, target] : [element, action, target])
    .filter(Boolean)
    .join("_")

/** Tells the console, the crash reporter, analytics and the server what happens. No call ever fails. */
export class Logger {
  /**
   * Taken over as bare functions, so they must not depend on `this` being the crash reporter.
   */
  readonly error = crashReporter.reportError
  readonly setContext = crashReporter.setContext
  readonly analytics = new Analytics()

  /**
   * Creating a logger counts as opening the app, so a second instance would log that again.
   */
  constructor(readonly loggerService?: LoggerService) {
    void this.analytics.logAppOpen()
  }

  /** Developer output. */
  debug(message: string, ...values: unknown[]) {
    // Values are formatted, and their secrets masked, only when the debugger is on.
    if (ACTIVATE_DEBUGGER) console.debug(message, ...values.map(formatLog))
  }

  /** Leaves a breadcrumb. */
  log(message: string, data?: Data) {
    // Passing absent data on would print the word "undefined" behind the message.
    if (data) this.debug(message, data)
    else this.debug(message)
    crashReporter.breadcrumb(message, data)
  }

  warn(message: string) {
    console.warn(message)
    crashReporter.reportWarning(message)
  }

  /** Reports the failed result of a request. */
  apiError(problem: { kind: string }) {
    if (ACTIVATE_DEBUGGER) console.error(formatLog(problem))
    crashReporter.reportError(toReportedError(problem))
  }

  setUserId(id: string) {
    crashReporter.setUser(id)
  }

  reset() {
    // Clears the user in analytics; the crash reporter's user isn't touched here.
    void this.analytics.reset()
  }

  /** With `instant`, the record leaves at once, as it must where the app opens something outside. */
  async record(record: RecordParams, instant = false) {
    // The action decides, whatever type the caller gave; the same value goes to analytics and the
    // server.
    const type = isImpressionEventRecord(record) ? "impression" : "engagement"
    const name = getRecordName(record)
    if (ACTIVATE_RECORD_DEBUGGER) console.debug("event record dispatch:  ", name, "  ", record.context)
    // Metadata is spread first, so its own `event_type` or `context` can't replace the record's.
    this._record(name, { ...record.metadata, event_type: type, context: record.context })

    // Resolves when the request has ended, well or badly. Otherwise the record is just put in the
    // batch and nothing is waited for.
    if (instant) await this.loggerService?.instantRecord({ ...record, type })
    else this.addToBatch({ ...record, type })
  }

  recordUserAction(action: string, targetKey?: string, metadata?: Data) {
    this._record(action, { ...metadata, target_key: targetKey })
    // Needs no catch: the service swallows the failures of this request itself.
    void this.loggerService?.dispatchUserActionEvent({ action, targetKey, metadata })
  }

  recordLoad(record: LoadRecord) {
    // Skips `_record`, so loads leave no breadcrumb and don't reach analytics.
    this.addToBatch({ type: "load", ...record })
  }

  /** For analytics alone: the server doesn't hear of it. */
  _record(name: string, parameters?: Data) {
    this.log(name, parameters)
    // The promise can be left alone, since the analytics wrapper never rejects.
    void this.analytics.logEvent(name, parameters)
  }

  private addToBatch(record: EventRecord) {
    // The batch may throw at a record that doesn't fit its model. The error is reported here, so
    // that logging doesn't break the caller's own work.
    try {
      this.loggerService?.addToBatch(record)
    } catch (error) {
      crashReporter.reportError(error)
    }
  }
}

/** The app's own logger always has its service. */
export const logger = new Logger(loggerService) as Logger & { loggerService: LoggerService }
