/*
 * Runs the request for one membership type under the caller's own operation name and, from its
 * reply, fills the membership store before the type itself goes to the caller's callback.
 */
import { getMembershipType } from "@/services/api/membership/getMembershipType"
import { logger } from "@/utils/logger/LoggerIndex"

import type { Flow } from "../helpers/asyncAction"
import type { Environment } from "../helpers/Environment"
import { runRequest } from "../helpers/runRequest"
import type { OperationState, RequestOutcome } from "../helpers/status"
import type { RootStore } from "../root-store/RootStore"
import type { MembershipTypeSnapshot } from "./MembershipTypeModel"

/**
 * Self must carry the status of the very operation that is passed as name.
 */
type Loader<Name extends string> = OperationState<Name> & {
  readonly env: Environment
  readonly rootStore: RootStore
}

/** Fetches a membership type in full and hands it to `take`, once all that it refers to is there. */
export function* loadMembershipType<Name extends string>(
  self: Loader<Name>,
  name: Name,
  key: string,
  take: (membershipType: MembershipTypeSnapshot) => void,
): Flow<RequestOutcome> {
  return yield* runRequest(self, name, getMembershipType(key), (result) => {
    const { membershipType, departments, requiredMembershipTypes } = result
    // A reply without a type stops here: not even departments that came with it are stored, and
    // take isn't called.
    if (!membershipType) return logger.log("Fetched unsupported membership source")
    self.rootStore.membershipStore.setExternalData(departments, requiredMembershipTypes)
    take(membershipType)
  })
}
