/*
 * Gathers the topics under the names by which they can be looked up. `words` leads to `onceTopic`,
 * while `posts` and `reactions` share one module.
 */
import { accountTopic } from "./accountTopic"
import { applicationTopic } from "./applicationTopic"
import { careerFilterTopic } from "./careerFilterTopic"
import { followTopic } from "./followTopic"
import { onceTopic } from "./onceTopic"
import { postTopic, reactionTopic } from "./postTopic"

export const topics = {
  account: accountTopic,
  applications: applicationTopic,
  posts: postTopic,
  words: onceTopic,
  reactions: reactionTopic,
  follows: followTopic,
  "career filter": careerFilterTopic,
}
