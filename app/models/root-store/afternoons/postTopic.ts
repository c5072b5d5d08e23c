/*
 * Supplies two topics on the same posts: in one, students edit their own post and comment, in the
 * other they react to and subscribe to the other's post. The keys made from a person's name tie
 * the server's posts to those in the store. Changes assert that the post has been loaded, while
 * reads give `undefined` before that.
 */
import type { State } from "../../../../backend/createState"
import { user } from "../../../../backend/posts/Actor"
import { newEntry } from "../../../../backend/posts/Post"
import type { RootStore } from "../RootStore"
import { type Matter, outcomeOf, pressed, type Topic } from "./Matter"
import { people, type Person } from "./people"

const keyOf = ({ name }: Person) => `post-${name}`
const commentKeyOf = ({ name }: Person) => `comment-${name}`
/**
 * Compares by reference and relies on there being just two people, so `person` must be an element
 * of `people` itself.
 */
const otherThan = (person: Person) => people.find((other) => other !== person)!

/** Each student has written one, and a comment below it. */
export const createPosts = (): State["posts"] =>
  people.map((author) => {
    // The post spreads this entry and the comment clones it, so the two don't share nested values.
    const entry = newEntry(user(author.userKey), "Hej")
    const comment = {
      ...structuredClone(entry),
      postCommentKey: commentKeyOf(author),
      updatedAt: entry.createdAt,
    }
    return {
      ...entry,
      postKey: keyOf(author),
      target: { type: "activity", key: "club-night" },
      files: [],
      comments: [comment],
      subscribers: new Set(),
    }
  })

const postOf = ({ posts }: State, person: Person) => posts.find(({ postKey }) => postKey === keyOf(person))!
const shownPostOf = ({ postStore }: RootStore, person: Person) => postStore.postByKey(keyOf(person))
const actorOf = (person: Person) => ({ type: "user" as const, key: person.userKey })

const message: Matter<string> = {
  name: "post",
  invent: (words) => words,
  read: (rootStore, person) => shownPostOf(rootStore, person)?.message,
  change: async (rootStore, value, person) =>
    outcomeOf(await shownPostOf(rootStore, person)!.edit(value, actorOf(person))),
  find: (state, person) => postOf(state, person).message,
}

const comment: Matter<string> = {
  name: "comment",
  invent: (words) => words,
  read: (rootStore, person) => shownPostOf(rootStore, person)?.commentByKey(commentKeyOf(person))?.message,
  change: async (rootStore, value, person) => {
    const shown = shownPostOf(rootStore, person)!.commentByKey(commentKeyOf(person))!
    return outcomeOf(await shown.edit(value, actorOf(person)))
  },
  find: (state, person) => postOf(state, person).comments[0]!.message,
}

/**
 * The order counts: comments are loaded only once the student's own post is in the store. The
 * third load brings the other's post, which the reaction and the bell need.
 */
const loadPosts: Topic["loads"] = [
  ({ postStore }, person) => postStore.getPost(keyOf(person)),
  async (rootStore, person) => shownPostOf(rootStore, person)?.getComments(true),
  ({ postStore }, person) => postStore.getPost(keyOf(otherThan(person))),
]

export const postTopic: Topic = { matters: [message, comment], loads: loadPosts }

const reaction = pressed<"fire" | "red_heart" | null>({
  name: "reaction",
  // With `null` shown comes `fire`, otherwise it is an even chance between `red_heart` and taking
  // the reaction back. `playAfternoon` seeds `Math.random`, so this choice belongs to the seed
  // too.
  invent: (_, shown) => (shown === null ? "fire" : Math.random() < 0.5 ? "red_heart" : null),
  read: (rootStore, person) => shownPostOf(rootStore, otherThan(person))?.reactions.selectedReaction as never,
  press: (rootStore, value, person) => {
    const { reactions } = shownPostOf(rootStore, otherThan(person))!
    // `null` stands for no reaction, so it can't be created and goes to `delete`.
    return value ? reactions.create(value, actorOf(person)) : reactions.delete(actorOf(person))
  },
  // No reaction at the server gives `null`, the value that `invent` uses for it, and not
  // `undefined`, which a read gives for a post that isn't loaded.
  find: (state, person) =>
    (postOf(state, otherThan(person)).reactions.find(({ actor }) => actor.key === person.userKey)?.type ??
      null) as never,
})

const bell = pressed<boolean>({
  name: "bell",
  invent: (_, shown) => !shown,
  read: (rootStore, person) => shownPostOf(rootStore, otherThan(person))?.subscribed,
  press: (rootStore, _, person) => shownPostOf(rootStore, otherThan(person))!.toggleSubscription(),
  find: (state, person) => postOf(state, otherThan(person)).subscribers.has(person.userKey),
})

export const reactionTopic: Topic = { matters: [reaction, bell], loads: loadPosts }
