/*
 * Finds activities, companies, departments, membership types and offers whose name or title
 * contains the search text. One generic helper filters a list from the state and turns the hits
 * into records for the user who asks. The hits keep the order of the state; there is no ranking
 * and no limit.
 */
import type { FastifyInstance } from "fastify"

import { partialActivity } from "../records/activityRecord"
import { fullCompany } from "../records/companyRecord"
import { partialDepartment } from "../records/departmentRecord"
import { partialMembershipType } from "../records/membershipTypeRecord"
import { partialOffer } from "../records/offerRecord"
import { anyText, object } from "../server/schemas"

export const searchRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.post<{ Body: { searchString: string } }>(
    "/v5/search",
    { schema: { body: object({ searchString: anyText }) } },
    async ({ body, uid }) => {
      // " Chem " becomes "chem" and finds "Biochemistry", since names are put in lower case too.
      // Text of nothing but spaces becomes empty, and as `includes("")` is true, everything is a
      // hit.
      const wanted = body.searchString.trim().toLowerCase()
      const find = <Item, Hit>(
        items: Item[],
        nameOf: (item: Item) => string,
        record: (item: Item) => Hit,
      ) => ({
        hits: items.filter((item) => nameOf(item).toLowerCase().includes(wanted)).map(record),
      })
      const nameOf = ({ name }: { name: string }) => name
      const titleOf = ({ title }: { title: string }) => title
      return {
        activities: find(state.activities, titleOf, (activity) => partialActivity(state, uid, activity)),
        companies: find(state.companies, nameOf, (company) => fullCompany(state, uid, company)),
        departments: find(state.departments, nameOf, (department) =>
          partialDepartment(state, uid, department),
        ),
        membershipTypes: find(state.membershipTypes, nameOf, (type) =>
          partialMembershipType(state, uid, type),
        ),
        offers: find(state.offers, titleOf, (offer) => partialOffer(state, uid, offer)),
      }
    },
  )
}
