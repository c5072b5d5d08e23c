/*
 * Builds the student associations, each tied to a node of the organisation tree. The seeds are
 * grouped by the key of that node, and the list is made by walking through the groups and turning
 * each seed into a full department. The tree supplies the node's name and type, and through its
 * branch also the currency; links and mail addresses are derived from the department's key. Gaps
 * named in a seed turn the matching fields into null, so that the app also meets associations that
 * haven't filled in everything.
 */
import type { CurrencyDto } from "../../app/services/api/value/CurrencyDto"
import { image } from "../pictures/image"
import { between, fraction } from "../pictures/pick"
import { branchOf, orgNodeByKey } from "./orgNodes"

/** What a department hasn't filled in. */
type Gap = "contact" | "cover" | "logo"
/**
 * Gaps come last and can be several, or none at all. A missing description isn't a gap but a null
 * in its own place: Fyris Debattförening has null there and "cover" behind it, and so lacks both
 * text and cover picture. The key has to be unique, for follows refer to it, and it has to fit in
 * a host name.
 */
type Seed = [departmentKey: string, name: string, about: string | null, ...gaps: Gap[]]

/** Associations by the node of the organisation tree that they belong to. */
const seeds: Record<string, Seed[]> = {
  "fyrisvalla-universitet": [
    [
      "fyris-akademiska-kor",
      "Fyris Akademiska Kör",
      "Eighty voices, three concerts a year and one tour by train. We sing everything from Renaissance masses to film music, and rehearse on Tuesdays in the old chapel. Auditions are in the first two weeks of each term: bring a song you like, and don't worry about your sight-reading.",
    ],
    ["fyris-studentradio", "Fyris Studentradio", "Live from the attic every night of term on 98.9."],
    ["fyris-orkester", "Fyrisorkestern", "A symphony orchestra for students of every subject."],
  ],
  "fyrisvalla-studentkar": [
    ["fyrisvalla-karen", "Fyrisvalla Studentkår", "We speak up for you, and run the café by the river."],
    ["fyris-spexet", "Fyrisspexet", "A musical comedy written, sung and sewn by students. Encore!"],
    ["klubb-kajplats", "Klubb Kajplats", "The student club on the quay. Open on Wednesdays and Fridays."],
    ["fyris-debatt", "Fyris Debattförening", null, "cover"],
    [
      "fyris-internationella",
      "Internationella Kommittén",
      "Trips, buddies and a first snowball fight for exchange students.",
    ],
  ],
  "fyrisvalla-studentkar--juridik": [
    [
      "juridiska-foreningen-fyris",
      "Juridiska Föreningen",
      "Moot courts, study groups and a very formal dinner.",
    ],
  ],
  "fyrisvalla-studentkar--medicin": [
    [
      "medicinska-foreningen-fyris",
      "Medicinska Föreningen",
      "Suture evenings, blood donor days and the hospital choir.",
    ],
  ],
  "fyrisvalla-studentkar--ekonomi": [
    ["ekonomerna-fyris", "Fyrisekonomerna", "Case nights, company lunches and a fair each February."],
    ["borsgruppen-fyris", "Börsgruppen", "We invest small sums and learn from big mistakes."],
  ],
  "fyrisvalla-studentkar--lararutbildning": [
    [
      "lararstudenterna-fyris",
      "Lärarstudenterna",
      "Swap lesson plans, and breathe out after your practice weeks.",
    ],
  ],
  "teknologkaren-fyris": [
    ["teknologkaren", "Teknologkåren Fyris", "The union for everyone who studies engineering in Fyrisvalla."],
    ["fyris-robotik", "Fyris Robotik", "We build robots that fall over less each year."],
    ["formula-fyris", "Formula Fyris", "One electric racing car, forty students and too little sleep."],
    ["teknologorkestern", "Teknologorkestern", "Brass, glitter and no rehearsals before noon.", "contact"],
  ],
  "teknologkaren-fyris--datateknik": [
    [
      "datasektionen-fyris",
      "Datasektionen",
      "Datasektionen is for everyone who studies computer science in Fyrisvalla.\n\nOn Mondays the study hall stays open until ten, with tutors from the third year and more coffee than is good for you. On Thursdays the same tables hold a games night. Twice a year we lock ourselves in for a weekend, and come out with forty unfinished projects and three good ones.\n\nNew here? Our room is on the second floor, and https://datasektionen-fyris.example/new tells the rest.",
    ],
    ["kodkvinnor-fyris", "Kodkvinnor", "A network for women and non-binary students who write code.", "logo"],
  ],
  "teknologkaren-fyris--teknisk-fysik": [
    ["fysiksektionen-fyris", "Fysiksektionen", "Spherical cows welcome. Pancakes every Thursday."],
  ],
  "teknologkaren-fyris--maskinteknik": [
    ["maskinsektionen-fyris", "Maskinsektionen", "Home of the workshop, the sauna and the yellow overalls."],
  ],
  "teknologkaren-fyris--kemi": [["kemisektionen-fyris", "Kemisektionen", "Good solutions since 1921."]],
  "-KqgTRAYh2diOyp5pUPg": [["talmu-ik", "Talmu IK", "Football, floorball and padel at all levels."]],
  "talmu-studentkar": [
    ["talmu-karen", "Talmu Studentkår", "Your union, your influence, your free coffee on Mondays."],
    ["talmu-film", "Talmu Filmstudio", "A film every Sunday, and the discussion that follows."],
    ["talmu-hallbart", "Hållbara Talmu", "Swap clothes, mend bikes and grow tomatoes on the roof."],
  ],
  "talmu-studentkar--interaktionsdesign": [
    ["talmu-design", "Designföreningen", "Portfolio evenings and a shop full of strange paper."],
  ],
  "talmu-studentkar--nationalekonomi": [
    ["talmu-ekonomi", "Ekonomföreningen Talmu", "Breakfast talks with people who set the interest rate."],
  ],
  "alvstrandens-tekniska-hogskola": [
    [
      "alvstranden-segling",
      "Älvstrandens Seglarsällskap",
      "Two boats, one jetty and courses for beginners in May.",
    ],
  ],
  "alvstrandens-teknologkar": [
    [
      "alvstrandens-kar",
      "Älvstrandens Teknologkår",
      "Education, welfare and the largest student carnival in town.",
    ],
    ["alvstranden-pub", "Puben Slussen", "Quiz on Tuesdays. Board games always."],
    ["alvstranden-klatter", "Klätterklubben", "Indoor walls in winter, real rock in summer."],
  ],
  "alvstrandens-teknologkar--arkitektur": [
    [
      "alvstranden-arkitektur",
      "Arkitektursektionen",
      "Model building until dawn, and a study trip each spring.",
    ],
  ],
  "alvstrandens-teknologkar--industriell-ekonomi": [
    ["alvstranden-industriell", "I-sektionen", "A section that plans its parties in spreadsheets."],
  ],
  "norrskens-universitet": [
    ["norrsken-skidor", "Norrskens Skidförening", "Floodlit tracks, waxing help and a bus to the mountains."],
  ],
  "norrskens-studentkar": [
    ["norrskens-karen", "Norrskens Studentkår", "The northernmost union with its own hot chocolate recipe."],
    ["norrsken-foto", "Norrskens Fotoklubb", "Chasing the northern lights with borrowed tripods."],
  ],
  idrottshogskolan: [["idrott-norrsken", "Idrottsstudenterna", "Try a new sport every month."]],
  "osterlens-konsthogskola": [
    ["osterlen-ateljen", "Öppna Ateljén", "Life drawing on Mondays, prints and wine on Fridays."],
  ],
  "oresund-universitet": [["oresund-jazz", "Øresund Jazzklub", "Jam sessions on the bridge side of town."]],
  "oresund-studenterforening": [
    ["oresund-forening", "Øresund Studenterforening", "Friday bar, study groups and a canoe race in June."],
    ["oresund-teater", "Studenterteatret", "New plays in an old boiler house."],
  ],
  "fjordby-studenterrad": [
    ["fjordby-rad", "Fjordby Studenterråd", "We make your voice heard, and bake on Thursdays."],
  ],
  "saimaan-yliopisto": [
    ["saimaa-sauna", "Saimaan Saunaseura", "A floating sauna for twelve. Bring a towel."],
  ],
  "saimaan-ylioppilaskunta": [
    ["saimaa-kunta", "Saimaan ylioppilaskunta", "Housing advice, student health and the May Day picnic."],
    ["saimaa-pelit", "Saimaan Pelikerho", "Board games, consoles and one very old pinball machine."],
  ],
  "skargardens-studerandekar": [["skargarden-kar", "Skärgårdens Studerandekår", "Sits, sea and solidarity."]],
  "fjellheim-universitet": [["fjellheim-tur", "Fjellheim Turlag", "A cabin, a map and a hike every Sunday."]],
  "fjellheim-studentsamfunn": [
    ["fjellheim-samfunn", "Fjellheim Studentsamfunn", "Concerts and debates in the old fire station."],
    ["fjellheim-kor", "Fjellheim Studentkor", "No audition, plenty of waffles."],
  ],
  "nordkyst-studentparlament": [
    ["nordkyst-surf", "Nordkyst Surf", "Cold water, thick wetsuits, warm people."],
  ],
}

/**
 * Looked up by the name of the last node in a branch, so the spelling must be that of the
 * organisation tree. A country that isn't listed here leaves its departments with null as
 * currency, although the type of this table promises a value for any text.
 */
const currencies: Record<string, CurrencyDto> = {
  Sweden: "SEK",
  Denmark: "DKK",
  Finland: "EUR",
  Norway: "NOK",
}

/**
 * Fills in one department. What a student follows is kept elsewhere, by department key, so the
 * follower count here is drawn between 40 and 2400 and doesn't rise or fall with those follows.
 * The logo is asked for by name and the cover by key: a new name changes the first request but not
 * the second. Teknologorkestern, with the gap "contact", keeps both pictures but gets null for
 * mail, website, Facebook and Instagram.
 */
const createDepartment = (orgNodeKey: string, [departmentKey, name, about, ...gaps]: Seed) => {
  // The node must exist. With a misspelt group key there is nothing to take apart, the line
  // throws, and no department list is made at all. The name is renamed here because the department
  // has a name of its own.
  const { type, name: orgNodeName } = orgNodeByKey(orgNodeKey)!
  // One gap covers every way to reach the department, so mail, website and social links disappear
  // together.
  const hasContact = !gaps.includes("contact")
  // Facebook depends on the contact details first and on a draw second, so some departments with a
  // website still have no Facebook page. The draw has its own text, apart from the one for
  // followers.
  const hasFacebook = hasContact && fraction(`${departmentKey} socials`) < 0.7
  return {
    departmentKey,
    name,
    about,
    logo: gaps.includes("logo") ? null : image("logo", name),
    coverImage: gaps.includes("cover") ? null : image("landscape", departmentKey),
    followerCount: Math.round(between(`${departmentKey} followers`, 40, 2400)),
    orgNode: { orgNodeKey, name: orgNodeName, type },
    currency: currencies[branchOf(orgNodeKey).at(-1)!.name] ?? null,
    email: hasContact ? `hello@${departmentKey}.example` : null,
    phone: null,
    websiteUrl: hasContact ? `https://${departmentKey}.example` : null,
    facebookUrl: hasFacebook ? `https://www.facebook.com/example.${departmentKey}` : null,
    instagramUrl: hasContact ? `https://www.instagram.com/example.${departmentKey}` : null,
    linkedinUrl: null,
    tiktokUrl: null,
    twitterUrl: null,
    youtubeUrl: null,
    easterUrl: null,
  }
}

/**
 * Derived from the builder, so the two can't drift apart when a field is added or becomes
 * nullable.
 */
export type Department = ReturnType<typeof createDepartment>

/**
 * Groups keep the order in which they are written, and so do the departments within them;
 * flattening joins them into a single list. Both lookups in the tree happen again on each call,
 * and the objects are new each time, so a caller may change its own list without touching the
 * seeds.
 */
export const createDepartments = (): Department[] =>
  Object.entries(seeds).flatMap(([orgNodeKey, departments]) =>
    departments.map((seed) => createDepartment(orgNodeKey, seed)),
  )
