import { useStores } from "@/models/root-store/RootStoreIndex"

/** Those of the membership types that the store holds. It fetches none. */
export const useMembershipTypes = (membershipTypeKeys: readonly string[]) => ({
  membershipTypes: useStores().membershipStore.membershipTypesByKeys(membershipTypeKeys),
})
