import type { ReactElement } from "react"

/** The secrets that the server hands out for one payment. They belong in no log, store or report. */
export type PaymentSecrets = {
  customerId: string
  customerEphemeralKey: string
  clientSecret: string
}

/** A card or wallet, as the buyer sees it. */
export type PaymentOption = {
  /** A PNG as base64 text. */
  image: string
  label: string
}

export type PaymentError = {
  code?: string
  message: string
  localizedMessage?: string
  /** The buyer's own decision: to be told, but no fault. */
  isCancellation?: true
  /** Nobody knows what came of the call: one that was to pay may have charged the buyer. */
  isUnknown?: true
}

type PaymentOptionResult = { error?: PaymentError; option?: PaymentOption }

/** The payment provider's sheet. There is one: it serves the payment that it was prepared for last. */
export type PaymentSheet = {
  /** Otherwise it has to be prepared before the buyer can choose or pay. */
  isPreparedFor(payment: PaymentSecrets): boolean
  /** Answers with what the buyer starts with: the card that was saved last. */
  prepare(payment: PaymentSecrets): Promise<PaymentOptionResult>
  /** Lets the buyer choose. Whoever closes the sheet keeps what was chosen before. */
  choose(): Promise<PaymentOptionResult>
  /** Ends a choice whose checkout has gone. On phones only the buyer can close the sheet. */
  close?(): void
  /**
   * Pays. A payment that has already been made counts as a success, and is never made twice. `onLateCharge` tells of one
   * that has gone through after it was called unanswered.
   */
  confirm(payment: PaymentSecrets, onLateCharge: () => void): Promise<{ error?: PaymentError }>
  /** Signs the buyer out of what the sheet has signed them in to. */
  forgetBuyer(): Promise<void>
}

export type PaymentProviderProps = { publishableKey: string; children: ReactElement }
