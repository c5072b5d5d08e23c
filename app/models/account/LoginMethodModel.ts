/*
 * Pairs a login provider with an email; providers outside the three fail the type.
 */
import { types } from "mobx-state-tree"

export const EmailProviderModel = types.enumeration("EmailProvider", ["google", "apple", "password"])

export const LoginMethodModel = types.model("LoginMethod", {
  provider: EmailProviderModel,
  email: types.string,
})
