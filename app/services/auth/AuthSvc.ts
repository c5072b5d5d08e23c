import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { identityProvider } from "@/platform/identity/identityProvider"
import type { IdentityUser } from "@/platform/identity/contract"

/** Signs users in and out. What the identity provider refuses reaches the caller as it is. */
export class AuthSvc {
  private latestSignIn: Promise<unknown> = Promise.resolve()

  /** One after another: whoever was asked for last stays signed in. */
  signIn({ email, password }: { email: string; password: string }): Promise<IdentityUser> {
    const signIn = () => identityProvider.signIn(email, password)
    const user = this.latestSignIn.then(signIn, signIn)
    this.latestSignIn = user
    return user
  }

  signOut(): Promise<void> {
    return identityProvider.signOut()
  }

  async reauthenticateUser(email: string, password: string): Promise<void> {
    if (identityProvider.currentUser()) await identityProvider.reauthenticate(email, password)
  }

  /** Null when the provider can't tell, as without a connection. */
  async checkVerification(): Promise<boolean | null> {
    const user = await this.reloadUser()
    return user && user.emailVerified
  }

  async getEmail(): Promise<string | null> {
    const user = await this.reloadUser()
    return user?.email ?? null
  }

  /** The user as the provider knows them now: an address may have been verified somewhere else. */
  private async reloadUser(): Promise<IdentityUser | null> {
    try {
      if (!identityProvider.currentUser()) throw new Error("No current user")
      await identityProvider.reload()
      return identityProvider.currentUser()
    } catch (error) {
      crashReporter.reportError(error)
      return null
    }
  }
}
