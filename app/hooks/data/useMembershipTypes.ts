/*
 * Has the listed membership types that the store lacks fetched. A key without a record leaves no
 * gap, so the result may be shorter than the list of keys.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { fetchEach } from "./fetchEach"
import { useMissingData } from "./useMissingData"

export const useMembershipTypes = (membershipTypeKeys: readonly string[]) => {
  const { getMembershipType, membershipTypeByKey, membershipTypesByKeys } = useStores().membershipStore
  const loading = useMissingData(membershipTypeKeys, membershipTypeByKey, fetchEach(getMembershipType))
  return { membershipTypes: membershipTypesByKeys(membershipTypeKeys), ...loading }
}
