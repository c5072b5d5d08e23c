/*
 * Opens a backend whose state can be reset for each afternoon, and wraps its `answer` to watch who
 * sends what. Each payload is searched for the names of authors before the request is passed on
 * unchanged. A name that differs from the token's owner is noted in `forged`, which the caller has
 * to check.
 */
import { createState } from "../../../../backend/createState"
import { readIdToken } from "../../../../backend/identity/tokens"
import { openBackend, type PlayedRequest } from "../../helpers/play/openBackend"
import { createApplications, createQuestions } from "./applicationTopic"
import { findAuthors, people } from "./people"
import { createPosts } from "./postTopic"

/** The server, as far as students change what it keeps. */
export const openServer = async () => {
  const { state, answer } = await openBackend()
  const { accounts, companyFollows, follows, savedActivities, savedJobs, savedOffers } = createState()
  state.membershipTypes.forEach((type) => (type.questions = createQuestions()))

  const nameOf = ({ headers }: PlayedRequest) => {
    const token = headers?.Authorization?.replace("Bearer ", "")
    const uid = readIdToken(state.identityUsers, token)?.uid
    // A uid that fits neither student gives "Nobody", so words of either student in such a request
    // count as forged.
    return people.find(({ userKey }) => userKey === uid)?.name ?? "Nobody"
  }

  const server = {
    state,
    /** What has come in a name that isn't its author's. */
    forged: [] as string[],
    /** A new afternoon begins, with nothing said. */
    reopen() {
      // The fields are replaced on the same object, so whoever holds `state` sees the reset. The
      // starting values are cloned, since changes during one afternoon would otherwise carry over
      // to the next.
      const keys = { companyFollows, follows, savedActivities, savedJobs, savedOffers }
      Object.assign(state, structuredClone({ accounts, ...keys }), {
        posts: createPosts(),
        membershipApplications: createApplications(),
        careerFilters: new Map(),
        offerUses: new Map(),
        companyConnections: new Map(),
        requests: [],
        uploads: new Map(),
      })
      state.activities.forEach((activity) => (activity.questions = []))
      server.forged = []
    },
    nameOf,
    answer(request: PlayedRequest) {
      const words = JSON.stringify(request.payload ?? "")
      const sender = nameOf(request)
      if (findAuthors(words).some((author) => author !== sender))
        server.forged.push(`${sender} has sent ${words}`)
      return answer(request)
    },
  }
  return server
}

export type Server = Awaited<ReturnType<typeof openServer>>
