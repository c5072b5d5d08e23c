/** The member number as the student's card shows it. */
export const getMembershipNumberString = (membershipId: number | string) =>
  String(membershipId).padStart(6, "0")
