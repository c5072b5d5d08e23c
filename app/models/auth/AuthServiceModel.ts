import { applySnapshot, toGenerator, types } from "mobx-state-tree"

import type { TxKeyPath } from "@/i18n/I18nIndex"
import { getFeatureFlags, type RequestFunction } from "@/services/api/ApiIndex"
import { getCustomAuthToken } from "@/services/api/auth/getCustomAuthToken"
import { sendEmailVerificationEmail } from "@/services/api/auth/sendEmailVerificationEmail"
import { sendResetPasswordEmail } from "@/services/api/auth/sendResetPasswordEmail"
import { signInErrors } from "@/services/auth/AuthIndex"
import type { IdentityUser } from "@/platform/identity/contract"
import { delay } from "@/utils/delay"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"
import { createDynamicLink, type LinkTarget } from "@/utils/navigation/links/createDynamicLink"

import { asyncAction, type Flow, type Generation } from "../helpers/asyncAction"
import { openChanges } from "../helpers/openChanges"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import {
  NOT_VERIFIED_ERROR,
  transformResetPasswordError,
  transformVerifyEmailError,
  transformVerifyStudentEmailError,
} from "./authErrorTexts"
import { AuthStatus } from "./AuthStatus"
import { AuthStatusModel } from "./AuthStatusModel"

type ErrorWithCode = { code: string }
type Result = { kind: string }

const loggerStatuses = {
  [AuthStatus.Pending]: "pending",
  [AuthStatus.Unauthenticated]: "unauthenticated",
  [AuthStatus.VerificationPending]: "authenticated",
  [AuthStatus.Authenticated]: "authenticated",
} as const

/** The identity provider accepts one for an hour; the rest is for opening the dashboard. */
const CUSTOM_AUTH_TOKEN_LIFETIME = 50 * Time.MINUTE

/** Nobody waits longer for a sign-out. What hasn't left by then never does. */
export const SIGN_OUT_LIMIT = 3 * Time.SECOND

const codeOf = (error: unknown) => String((error as Partial<ErrorWithCode> | null)?.code ?? "unknown")

const authServer = () => ({ baseURL: __ENV__.AUTH_URL })

const isExpected = (code: string) => Object.hasOwn(signInErrors, code)

/** Knows who is signed in, as far as the identity provider has told. */
export const AuthServiceModel = types
  .model("AuthService", {
    authStatus: types.optional(AuthStatusModel, AuthStatus.Pending),
    /** The code of the last failed sign-in. */
    error: types.maybe(types.string),
    /** Whether the flags still have to be fetched for the signed-in user. */
    authenticatedFlagsStatus: types.optional(
      types.enumeration("AuthenticatedFlagsStatus", ["initializing", "should-check", "done"]),
      "initializing",
    ),
    /** A mail is out that proves the user to be a student. */
    awaitingStudentVerification: false,
    /** Who is being signed out. Should the app end meanwhile, its next start goes on with that. */
    leavingUserId: types.maybe(types.string),
  })
  .volatile(status("signIn"))
  .volatile(status<"resetPassword", ErrorWithCode>("resetPassword"))
  .volatile(status<"verifyEmail", ErrorWithCode>("verifyEmail"))
  .volatile(status<"verifyStudentEmail", ErrorWithCode>("verifyStudentEmail"))
  .volatile(status("checkEmailVerificationStatus"))
  .volatile(status("checkFeatureFlags"))
  .volatile(status("getCustomAuthToken"))
  .volatile(() => ({
    /** Whose data the stores hold. It outlives the sign-out until they are reset. */
    userId: undefined as string | undefined,
    /** Signs the user in to the web dashboard. A credential: it is never saved or logged. */
    customAuthToken: undefined as string | undefined,
    customAuthTokenTime: 0,
  }))
  .extend(withRootStore)
  .extend(withEnvironment)
  .views((self) => ({
    get verificationPending() {
      return self.authStatus === AuthStatus.VerificationPending
    },
    /** A user is signed in, whether their address is verified or not. */
    get isSignedIn() {
      return loggerStatuses[self.authStatus] === "authenticated"
    },
    get errorTx(): TxKeyPath | undefined {
      if (!self.error) return undefined
      return (isExpected(self.error) && signInErrors[self.error]) || "error.generic"
    },
    /** The token held, unless the dashboard would take it for too old. */
    getValidCustomAuthToken() {
      const isValid = Date.now() - self.customAuthTokenTime < CUSTOM_AUTH_TOKEN_LIFETIME
      return isValid ? self.customAuthToken : undefined
    },
    get authState() {
      return { authStatus: self.authStatus }
    },
    get resetPasswordErrorMessage() {
      return self.resetPasswordStatus === "error"
        ? transformResetPasswordError(self.resetPasswordError)
        : undefined
    },
    /** Of a mail that could not be sent, or of an address that turned out to be unverified still. */
    get verifyEmailErrorMessage() {
      const hasFailed = [self.verifyEmailStatus, self.checkEmailVerificationStatusStatus].includes("error")
      return hasFailed ? transformVerifyEmailError(self.verifyEmailError) : undefined
    },
    get verifyStudentEmailErrorMessage() {
      return self.verifyStudentEmailStatus === "error"
        ? transformVerifyStudentEmailError(self.verifyStudentEmailError)
        : undefined
    },
  }))
  .actions((self) => ({
    setAuthStatus(authStatus: AuthStatus, error?: string) {
      self.authStatus = authStatus
      self.error = error
      if (self.signInStatus === "pending") self.signInStatus = "idle"
      logger.loggerService?.setIsAuthenticated(loggerStatuses[authStatus])
    },
    /** The student role lets in only those whose address is verified. */
    setOnboardingCompleted() {
      if (self.authStatus !== AuthStatus.VerificationPending) self.authStatus = AuthStatus.Authenticated
    },
    finishStudentVerification() {
      self.awaitingStudentVerification = false
    },
    /** Forgets how the last verification mail, or the last look at the address, has ended. */
    resetVerifyEmailError() {
      self.verifyEmailError = undefined
      if (self.verifyEmailStatus === "error") self.verifyEmailStatus = "idle"
      if (self.checkEmailVerificationStatusStatus === "error")
        self.checkEmailVerificationStatusStatus = "idle"
    },
    /** The status stays: as long as it tells of a failure, nobody is led on to the verification. */
    forgetSignInError() {
      if (self.signInStatus === "error") self.error = undefined
    },
    resetResetPasswordError() {
      self.resetPasswordError = undefined
    },
    /** Another reset mail can then be asked for. */
    resetResetPasswordStatus() {
      resetStatus(self, "resetPassword")
    },
    resetVerifyStudentEmailStatus() {
      resetStatus(self, "verifyStudentEmail")
    },
  }))
  .actions((self) => {
    const flagChecks: Generation = { current: 0 }
    return {
      /** The next user's flags may differ, and a reply that is on its way still belongs to the one before. */
      setShouldCheckAuthenticatedFlags() {
        flagChecks.current++
        self.checkFeatureFlagsStatus = "idle"
        self.authenticatedFlagsStatus = "should-check"
      },
      checkFeatureFlags: asyncAction(
        self,
        function* (): Flow {
          if (self.authenticatedFlagsStatus === "done" || self.checkFeatureFlagsStatus === "pending") return

          yield* runRequest(self, "checkFeatureFlags", getFeatureFlags, ({ flags }) => {
            globalThis.__FLAGS__ = flags
          })
          self.authenticatedFlagsStatus = "done"
        },
        flagChecks,
      ),
    }
  })
  .actions((self) => {
    const tokenFetches: Generation = { current: 0 }
    return {
      forgetCustomAuthToken() {
        tokenFetches.current++
        self.getCustomAuthTokenStatus = "idle"
        self.customAuthToken = undefined
      },
      getCustomAuthToken: asyncAction(
        self,
        function* (): Flow {
          const takeToken = ({ token }: { token: string }) => {
            self.customAuthToken = token
            self.customAuthTokenTime = Date.now()
          }
          yield* runRequest(self, "getCustomAuthToken", getCustomAuthToken, takeToken, authServer())
        },
        tokenFetches,
      ),
    }
  })
  .actions((self) => {
    const verifications: Generation = { current: 0 }
    return {
      /** Mails and looks that are still out belong to the user who has signed out. */
      forgetVerifications() {
        verifications.current++
        self.verifyEmailStatus = "idle"
        self.verifyStudentEmailStatus = "idle"
        self.checkEmailVerificationStatusStatus = "idle"
      },
      /** Looks whether the user has verified their address somewhere else. */
      checkVerification: asyncAction(
        self,
        function* (): Flow {
          self.resetVerifyEmailError()
          self.checkEmailVerificationStatusStatus = "pending"
          try {
            const isVerified = yield* toGenerator(self.env.authSvc.checkVerification())
            self.checkEmailVerificationStatusStatus = isVerified ? "idle" : "error"
            if (isVerified === false) {
              self.setAuthStatus(AuthStatus.VerificationPending)
              self.verifyEmailError = NOT_VERIFIED_ERROR
            }
          } catch (error) {
            logger.error(error)
            self.checkEmailVerificationStatusStatus = "error"
          }
        },
        verifications,
      ),
      /** The mail of the sign-up, and its resend. */
      sendEmailVerificationEmail: asyncAction(
        self,
        function* (): Flow {
          self.resetVerifyEmailError()
          const request: RequestFunction<Result> = async (client, config) => {
            const email = await self.env.authSvc.getEmail()
            const redirectUrl = (await createDynamicLink({ page: "home" })) || null
            const body = { email, provider: "password", redirectUrl, requireStudentEmailDomain: false }
            return sendEmailVerificationEmail(body)(client, config)
          }
          yield* runRequest(self, "verifyEmail", request, undefined, authServer())
        },
        verifications,
      ),
      /** Proves that the user is a student. The mail leads back to the given target. */
      verifyStudentEmail: asyncAction(
        self,
        function* (email: string, target?: LinkTarget): Flow {
          const { account } = self.rootStore.accountService
          const request: RequestFunction<Result> = async (client, config) => {
            if (!account) throw new Error("There is no account to verify a student address for")
            const provider = account.getLoginMethodProvider(email)
            const redirectUrl = (target && (await createDynamicLink(target))) || null
            const body = { email, provider, redirectUrl, requireStudentEmailDomain: true }
            return sendEmailVerificationEmail(body)(client, config)
          }
          yield* runRequest(
            self,
            "verifyStudentEmail",
            request,
            () => {
              self.awaitingStudentVerification = true
            },
            authServer(),
          )
        },
        verifications,
      ),
    }
  })
  .actions((self) => ({
    resetAuthState() {
      self.setAuthStatus(AuthStatus.Unauthenticated)
      self.resetResetPasswordError()
      self.resetVerifyEmailError()
    },
  }))
  .actions((self) => ({
    /** Forgets the user who has signed out. */
    signOutReset() {
      applySnapshot(self, {})
      self.resetAuthState()
      self.setShouldCheckAuthenticatedFlags()
      self.forgetCustomAuthToken()
      self.forgetVerifications()
      self.userId = undefined
    },
  }))
  .actions((self) => ({
    /** Takes over whom the identity provider names. Nobody meets the data of the user before them. */
    setUser({ uid, emailVerified }: IdentityUser) {
      if (self.userId !== undefined && self.userId !== uid) self.rootStore.signOutReset()
      self.userId = uid
      self.setAuthStatus(emailVerified ? AuthStatus.Authenticated : AuthStatus.VerificationPending)
    },
  }))
  .actions((self) => ({
    signIn: asyncAction(self, function* (credentials: { email: string; password: string }): Flow {
      self.signInStatus = "pending"
      self.error = undefined
      try {
        self.setUser(yield* toGenerator(self.env.authSvc.signIn(credentials)))
        // An earlier load of this user's account may have failed.
        const { accountService } = self.rootStore
        if (accountService.shouldGetAccount && accountService.status === "error") {
          void accountService.getAccount()
        }
      } catch (error) {
        const code = codeOf(error)
        if (isExpected(code)) logger.log(`Sign-in failed: ${code}`)
        else logger.error(error)
        self.error = code
        self.signInStatus = "error"
      }
    }),
    /**
     * What the user has changed reaches the server first, and what they have reserved is given up. The identity provider
     * then reports that nobody is signed in, which resets the stores.
     */
    signOut: asyncAction(self, function* (): Flow {
      const { userId } = self
      self.leavingUserId = userId
      try {
        const { cartStore } = self.rootStore
        const isSettled = Promise.all([cartStore.cancelOpenPurchases(), openChanges.allAnswered()])
        yield Promise.race([isSettled, delay(SIGN_OUT_LIMIT)])
        // After a second press, the next user may be here already.
        if (self.userId !== userId) return
        yield* toGenerator(self.env.authSvc.signOut())
        void logger.analytics.logSignOut()
        logger.reset()
      } catch (error) {
        logger.error(error)
      }
    }),
    sendResetPasswordEmail: asyncAction(self, function* (email: string): Flow {
      const request: RequestFunction<Result> = async (client, config) => {
        const redirectUrl = await createDynamicLink({ page: "landingPage" })
        return sendResetPasswordEmail({ email, redirectUrl })(client, config)
      }
      yield* runRequest(self, "resetPassword", request, undefined, authServer())
    }),
  }))
