import { Api } from "@/services/api/ApiIndex"
import { AuthSvc } from "@/services/auth/AuthIndex"

/** What the model tree is created with: the services that every store shares. */
export class Environment {
  readonly api = new Api()
  readonly authSvc = new AuthSvc()
}
