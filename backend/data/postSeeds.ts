/*
 * Holds the sample posts as short descriptions: who wrote them, on which activity, department or
 * company, how long ago, and what was answered. createPosts in posts.ts turns the hours into
 * times, the number of reactions into people, and the picture names into files. Ages are relative,
 * so the posts are equally fresh whenever they are created. Authors and targets are named by plain
 * string keys, so a misspelt one still compiles.
 */
import type { Actor } from "../posts/Actor"
import { company, department, user } from "../posts/Actor"
import type { Post } from "../posts/Post"

export type PostSeed = {
  /**
   * Must be unique. It becomes the postKey, the start of the keys of comments and pictures, as in
   * club-night-group-comment-1, and part of the text from which reactions are drawn, so renaming a
   * post can also change who reacts to it.
   */
  key: string
  by: Actor
  /**
   * Independent of the author: pixelverket, a company, writes on the hackathon, an activity.
   */
  on: Post["target"]
  /**
   * Counted back from the moment the posts are created. The comments are spread over this span, so
   * zero would put them all at the same instant as the post, and a negative number would put them
   * in the future. A product keeps long spans readable: 24 * 9 is nine days.
   */
  hoursAgo: number
  text: string
  /**
   * Each text is handed to image, and its place in the list numbers the file: the second picture
   * of choir-tour is choir-tour-picture-2.
   */
  pictures?: string[]
  /** How many people have reacted. */
  reactions: number
  /**
   * Oldest first, as createPost gives later entries later times. One person may appear more than
   * once, and the users among the writers become subscribers of the post.
   */
  comments?: [by: Actor, text: string][]
}

/**
 * as const keeps the type as the literal "activity" instead of string, which lets the compiler
 * tell the three kinds of target apart.
 */
const onActivity = (key: string) => ({ type: "activity" as const, key })
const onDepartment = (key: string) => ({ type: "department" as const, key })
const onCompany = (key: string) => ({ type: "company" as const, key })

/**
 * The named users have keys outside the person-0 to person-59 that people.ts makes. Reactions are
 * drawn from that list alone, so these three can write here but never turn up among the sample
 * reactions.
 */
const ada = user("user-ada")
const otto = user("user-otto")
const freja = user("user-freja")
/**
 * Numbers from 0 to 59 name somebody in people.ts; a higher one would give an actor whom that list
 * doesn't hold.
 */
const student = (number: number) => user(`person-${number}`)
/** Somebody who has deleted their account since. */
const formerStudent = user("person-former")

/**
 * Parted by | because some names contain commas, such as "Gustav Wasa II, it may sink too". There
 * are 60, as many as there are people, and the index of a name is also the number of the student
 * who wrote it, except at 17, where Ada writes "Kaffekvarnen". One more name would need a
 * person-60, so add people before names. A name inserted in the middle moves the later ones on to
 * the next student.
 */
const carNames =
  "Sparky|Blixten|Fyris Fury|Amp Lindgren|Volta|Kugghjulet|Elvira|Snabbis|Ohm Sweet Ohm|Sladden|Watts Up|Grisen|Current Affair|Raketosten|Lady Ampere|Surströmming|Tesla who?|Kaffekvarnen|Zappa|Gustav Wasa II, it may sink too|Norrsken|Kanelbullen|Joule Runnings|Håkan|Short Circuit|Älgen|Pikachu|Månraketen|Bolt and Nut|Farmors Saab|Fika Express|Electra|Ström-Karl|The Late Assignment|Gaspedal-Greta, but there is no gas|Torsten Torque|Silvia|Humlan|Thunder Pancake|Fjärilen|Kabel-Kalle|Overall Speed|Pärlan|Race Against the Deadline|Knäckebröd|Lightning McFyris|Stöten|Plan B|Resistance Is Useful|Tofsvipan|Mjölnir|Five More Minutes|Sockerdricka|Ctrl+Alt+Drift|Dundermackan|Ingeborg|Battery Not Included|Vinden i håret|Snigeln, for luck|Just call it Bo"

/**
 * The order is not by age: 70 hours is followed by 5 and 9. createPosts keeps it as it stands, so
 * whoever wants the newest first must sort by createdAt.
 */
export const postSeeds: PostSeed[] = [
  {
    key: "name-the-car",
    by: department("formula-fyris"),
    on: onDepartment("formula-fyris"),
    hoursAgo: 70,
    text: "The new car needs a name! Write your idea below. The one with the most hearts gets painted on the nose, and whoever thought of it takes the first ride.",
    pictures: ["formula-fyris garage"],
    reactions: 64,
    comments: carNames.split("|").map((name, index) => [index === 17 ? ada : student(index), name]),
  },
  {
    key: "club-night-line-up",
    by: department("klubb-kajplats"),
    on: onActivity("club-night"),
    hoursAgo: 5,
    text: "The line-up is complete 🎉 Norrsken at ten, DJ Fika from half past eleven, and a surprise guest in between. Hint: she has played the boat race twice. These are the sunsets that you can hope for.",
    pictures: ["kajplats in May", "kajplats in June", "kajplats at ten"],
    reactions: 31,
    comments: [
      [student(4), "It has to be Elsa and the Oars!"],
      [student(11), "My dancing shoes are dry again since last time. Coming!"],
      [department("klubb-kajplats"), "No comment. But bring something that floats."],
      [otto, "I know who it is, and I'm not allowed to say. This is the hardest week of my life."],
    ],
  },
  {
    key: "club-night-group",
    by: student(23),
    on: onActivity("club-night"),
    hoursAgo: 9,
    text: "Anyone else going alone? Some of us meet by the ticket booth at 20:45. We are the ones with a yellow umbrella.",
    reactions: 12,
    comments: [
      [ada, "I'll join you! Just moved to this side of town."],
      [student(23), "Great, see you there. The umbrella can't be missed."],
    ],
  },
  {
    key: "club-night-scarf",
    by: formerStudent,
    on: onActivity("club-night"),
    hoursAgo: 26,
    text: "I left a green scarf at the last club night. Has anybody seen it?",
    reactions: 2,
    comments: [
      [department("klubb-kajplats"), "It hangs behind the bar, and has made friends."],
      [formerStudent, "You saved my winter, thank you!"],
    ],
  },
  {
    key: "hackathon-team",
    by: ada,
    on: onActivity("hackathon"),
    hoursAgo: 14,
    text: "Two of us want to build a map of every free coffee on campus. We can do the map. We need someone who knows where the coffee is.",
    reactions: 18,
    comments: [
      [student(30), "Third floor of the physics building, every Tuesday after the seminar. I want in."],
      [student(8), "The dentists' union has a machine that nobody guards."],
      [ada, "You are both hired 😄"],
    ],
  },
  {
    key: "hackathon-prizes",
    by: company("pixelverket"),
    on: onActivity("hackathon"),
    hoursAgo: 30,
    text: "We look forward to seeing what you build. The team that makes us laugh the most spends a day in our studio, with lunch and far too many screens.",
    pictures: ["pixelverket studio"],
    reactions: 22,
  },
  {
    key: "spex-costumes",
    by: department("fyris-spexet"),
    on: onActivity("spex-premiere"),
    hoursAgo: 20,
    text: "Forty-one pirate hats are sewn. One is missing. If your cat wears it, please send a picture and keep the hat.",
    reactions: 27,
    comments: [[student(2), "My cat denies everything."]],
  },
  {
    key: "data-study-hall",
    by: department("datasektionen-fyris"),
    on: onDepartment("datasektionen-fyris"),
    hoursAgo: 3,
    text: "Exam weeks! The study hall stays open until midnight from Monday, and there will be soup at eight.\n\nBring your own bowl. Last term's bowls are still in the sink, and one of them has begun to think.",
    reactions: 24,
    comments: [
      [student(16), "Vegan soup too?"],
      [department("datasektionen-fyris"), "Always. The other one is the exception."],
    ],
  },
  {
    key: "data-games-night",
    by: department("datasektionen-fyris"),
    on: onDepartment("datasektionen-fyris"),
    hoursAgo: 52,
    text: "Thanks to everybody who came to the games night. Sixty people, nine pizzas, one very long discussion about the rules of Uno.",
    reactions: 35,
    comments: [
      [otto, "You can't put a +4 on a +4."],
      [student(19), "You can, and I did."],
    ],
  },
  {
    key: "data-lockers",
    by: department("datasektionen-fyris"),
    on: onDepartment("datasektionen-fyris"),
    hoursAgo: 24 * 9,
    text: "New lockers have come. Write your name on one before Friday: https://datasektionen-fyris.example/lockers",
    reactions: 6,
  },
  {
    key: "quay-volunteers",
    by: department("klubb-kajplats"),
    on: onDepartment("klubb-kajplats"),
    hoursAgo: 33,
    text: "We are looking for people who like music, late evenings and carrying chairs. You get dinner, and the best seat in the house: one that you carried there.",
    reactions: 14,
    comments: [[student(27), "Do I have to be strong?"]],
  },
  {
    key: "choir-tour",
    by: department("fyris-akademiska-kor"),
    on: onDepartment("fyris-akademiska-kor"),
    hoursAgo: 47,
    text: "Eighty singers, one train, four towns. This is what we sang to on the way.",
    pictures: ["choir train", "choir concert", "choir platform", "choir lake"],
    reactions: 41,
    comments: [
      [student(5), "I sat in that carriage by chance. Best journey to my parents ever."],
      [freja, "Kom til København næste gang!"],
    ],
  },
  {
    key: "mountain-cabin",
    by: department("fyris-internationella"),
    on: onActivity("mountain-trip"),
    hoursAgo: 60,
    text: "Two mornings by the cabin, last year. The sauna is behind whoever took the pictures.",
    pictures: ["cabin on Saturday", "cabin on Sunday"],
    reactions: 19,
    comments: [[student(14), "Is there a shop nearby, or do we live off porridge?"]],
  },
  {
    key: "jazz-piano",
    by: department("oresund-jazz"),
    on: onActivity("jazz-jam"),
    hoursAgo: 12,
    text: "The piano has been tuned. Please put your drinks somewhere else this time.",
    reactions: 9,
    comments: [[freja, "It was one drink, and I have apologised to the piano."]],
  },
  {
    key: "nordljus-visit",
    by: company("nordljus-energi"),
    on: onCompany("nordljus-energi"),
    hoursAgo: 18,
    text: "Last week thirty students climbed one of our wind turbines. Twenty-nine came down at once. Linnea wanted to finish her sandwich with a view.",
    pictures: ["nordljus turbine"],
    reactions: 29,
    comments: [[student(18), "It was a very good sandwich."]],
  },
  {
    key: "kvarnby-thesis",
    by: company("kvarnby-banken"),
    on: onCompany("kvarnby-banken"),
    hoursAgo: 40,
    text: "Writing your thesis next term? We have six questions that we can't answer ourselves, and a desk by the window.",
    reactions: 7,
  },
]
