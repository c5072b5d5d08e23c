/*
 * Describes comments, questions and a redeemed offer as matters whose value is a count: 0 before
 * the request, 1 once it has been taken. Each text holds its sender and a number of its own, so
 * counting means looking for that exact text, in the stores for `read` and in the server's state
 * for `find`. The topic is marked as being about losses, for which `playAfternoon` uses a network
 * that loses answers and keeps all the matters.
 */
import type { State } from "../../../../backend/createState"
import type { RootStore } from "../RootStore"
import { type Matter, type Outcome, outcomeOf, type Topic } from "./Matter"
import { type Person, sayAs } from "./people"

const POST = "post-Otto"
const ACTIVITY = "club-night"
const OFFER = "angan-coffee"

type Once = Omit<Matter<number>, "invent"> & { isPending: (rootStore: RootStore) => boolean }

/** What the server must not take twice. The value tells how often it has. */
const once = ({ isPending, read, ...matter }: Once): Matter<number> => ({
  ...matter,
  isOnce: true,
  // Just a shown 0 leads to a new value. With 1 shown, or `undefined` during a request, none is
  // offered, so the same thing isn't said again.
  invent: (_, shown) => (shown === 0 ? 1 : undefined),
  read: (rootStore, person) => (isPending(rootStore) ? undefined : read(rootStore, person)),
})

type Kind = Pick<Once, "isPending"> & {
  name: string
  getShown: (rootStore: RootStore) => string[] | undefined
  getSaved: (state: State) => string[]
  send: (rootStore: RootStore, text: string, person: Person) => Promise<Outcome>
}

const text =
  ({ name, isPending, getShown, getSaved, send }: Kind) =>
  (number: number) => {
    // Whole texts are compared, so `Ada says 100` doesn't match `Ada says 1000`. Two equal entries
    // give 2, which reveals a request that was taken twice.
    const countIn = (texts: string[], person: Person) =>
      texts.filter((other) => other === sayAs(person, number)).length
    return once({
      name: `${name} ${number}`,
      isPending,
      read(rootStore, person) {
        const shown = getShown(rootStore)
        // A list that isn't loaded stays `undefined`, while a loaded but empty one counts as 0.
        return shown && countIn(shown, person)
      },
      change: (rootStore, _, person) => send(rootStore, sayAs(person, number), person),
      find: (state, person) => countIn(getSaved(state), person),
    })
  }

const postOf = ({ postStore }: RootStore) => postStore.postByKey(POST)
const comment = text({
  name: "comment",
  isPending: (rootStore) => postOf(rootStore)?.createCommentStatus === "pending",
  getShown(rootStore) {
    const post = postOf(rootStore)
    // With 3 comments held and a count of 5, a text that is missing here may still be at the
    // server, so nothing is claimed.
    const isWhole = post && post.comments.size >= post.commentCount
    return isWhole ? post.commentsByCreatedAt.map(({ message }) => message) : undefined
  },
  getSaved: ({ posts }) =>
    posts.find(({ postKey }) => postKey === POST)!.comments.map(({ message }) => message),
  send: async (rootStore, message, { userKey }) =>
    outcomeOf(await postOf(rootStore)!.createComment(message, { type: "user", key: userKey })),
})

const questionsOf = ({ activityStore }: RootStore) =>
  activityStore.activityByKey(ACTIVITY)?.details?.questionStore
const question = text({
  name: "question",
  isPending: (rootStore) => questionsOf(rootStore)?.postQuestionStatus === "pending",
  getShown: (rootStore) => questionsOf(rootStore)?.questions.map((asked) => asked.question),
  getSaved: ({ activities }) =>
    activities.find(({ activityKey }) => activityKey === ACTIVITY)!.questions.map((asked) => asked.question),
  send: async (rootStore, asked) =>
    outcomeOf((await questionsOf(rootStore)!.postQuestion(asked)) as string | undefined),
})

const redemption = once({
  name: "redeemed offer",
  isPending: ({ offerStore }) => offerStore.offerByKey(OFFER)?.consumeStatus === "pending",
  read({ offerStore }) {
    const method = offerStore.offerByKey(OFFER)?.details?.consumeMethod
    // Just the last use is looked at, so this gives 0 or 1, whereas `find` counts uses at the
    // server and can give more.
    return method?.type === "consumable" ? Number(Boolean(method.lastConsume?.getTime())) : undefined
  },
  async change({ offerStore }) {
    const offer = offerStore.offerByKey(OFFER)!
    await offer.consume()
    return outcomeOf(offer.consumeStatus)
  },
  // Neither `user-ada` nor `user-otto` is part of the other, so the students' uses stay apart.
  find: ({ offerUses }, { userKey }) => [...offerUses.keys()].filter((key) => key.includes(userKey)).length,
})

export const onceTopic: Topic = {
  isAboutLosses: true,
  matters: [...[100, 200, 300, 400].map(comment), ...[500, 600, 700, 800].map(question), redemption],
  loads: [
    ({ postStore }) => postStore.getPost(POST),
    async (rootStore) => postOf(rootStore)?.getComments(true),
    ({ activityStore }) => activityStore.getActivityByKey(ACTIVITY),
    ({ offerStore }) => offerStore.getOffer(OFFER),
  ],
}
