/** Secrets that let the payment sheet take one payment. */
export type PaymentIntentParamsDto = {
  stripeCustomerId: string
  stripeCustomerEphemeralKey: string
  paymentIntentClientSecret: string
}

/**
 * Null and undefined both give undefined, as when a status comes without payment parameters. The
 * fields are copied one by one, so extra ones from the server stay out.
 */
export const paymentIntentParamsMapper = (dto?: PaymentIntentParamsDto | null) =>
  dto
    ? {
        stripeCustomerId: dto.stripeCustomerId,
        stripeCustomerEphemeralKey: dto.stripeCustomerEphemeralKey,
        paymentIntentClientSecret: dto.paymentIntentClientSecret,
      }
    : undefined
