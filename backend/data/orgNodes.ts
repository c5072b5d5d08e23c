/**
 * Builds a flat list of organisation nodes out of a nested table of countries, and looks nodes up
 * in it. The table is flattened once, when the module loads: a country comes first, then each of
 * its schools, followed by that school's unions and their sections, so a parent stands before its
 * children. Keys that the table doesn't give are made from names, and parentKey ties a node to the
 * one above it. The lookups read the finished list and a map built from it, so a later change to
 * countries would not reach them.
 */
type OrgNodeType = "country" | "school" | "union" | "section"

export type OrgNode = {
  orgNodeKey: string
  name: string
  type: OrgNodeType
  /** A country names no parent: the app hangs it under a root of its own. */
  parentKey: string | null
  config: { careerEnabled: boolean; segmentationType: "semester" | "year" }
}

/** The keys by which the app knows these nodes. */
const SWEDEN = "-KouqULtbLirwuD5cBYD"
const DENMARK = "-LgqkjhHmRdMnBoi1ja6"
const FINLAND = "9e60e162-034d-4c1c-87b9-af2282106ca3"
const NORWAY = "-LY7OULVQNQI3tMxCjBz"
/** Its students sign up with an address of the school. */
const TALMU = "-KqgTRAYh2diOyp5pUPg"

type Union = { name: string; sections?: string[] }
type School = {
  /**
   * Left out, the key is made from the name, so renaming such a school changes its key. The
   * entries called "Not a student" need keys of their own: each would otherwise become
   * not-a-student, and the map would keep just the last.
   */
  key?: string
  name: string
  career?: boolean
  counts?: "semester" | "year"
  unions?: Union[]
}
type Country = { key: string; name: string; schools: School[] }

const countries: Country[] = [
  {
    key: SWEDEN,
    name: "Sweden",
    schools: [
      {
        name: "Fyrisvalla universitet",
        unions: [
          { name: "Fyrisvalla studentkår", sections: ["Juridik", "Medicin", "Ekonomi", "Lärarutbildning"] },
          { name: "Teknologkåren Fyris", sections: ["Datateknik", "Teknisk fysik", "Maskinteknik", "Kemi"] },
        ],
      },
      {
        key: TALMU,
        name: "Talmu",
        unions: [
          {
            name: "Talmu studentkår",
            sections: ["Interaktionsdesign", "Nationalekonomi", "Samhällsvetenskap"],
          },
        ],
      },
      {
        name: "Älvstrandens tekniska högskola",
        unions: [
          {
            name: "Älvstrandens teknologkår",
            sections: ["Arkitektur", "Elektroteknik", "Industriell ekonomi"],
          },
        ],
      },
      {
        name: "Norrskens universitet",
        unions: [{ name: "Norrskens studentkår" }, { name: "Idrottshögskolan" }],
      },
      { name: "Österlens konsthögskola" },
      { key: "af8285cd-87be-42aa-9414-f6a750052746", name: "Not a student", career: false },
    ],
  },
  {
    key: DENMARK,
    name: "Denmark",
    schools: [
      {
        name: "Øresund Universitet",
        career: false,
        counts: "year",
        unions: [{ name: "Øresund Studenterforening", sections: ["Humaniora", "Naturvidenskab"] }],
      },
      {
        name: "Fjordby Handelshøjskole",
        career: false,
        counts: "year",
        unions: [{ name: "Fjordby Studenterråd" }],
      },
      { key: "dqKyNViIHGUPpwlG4iMU", name: "Not a student", career: false },
    ],
  },
  {
    key: FINLAND,
    name: "Finland",
    schools: [
      {
        name: "Saimaan yliopisto",
        counts: "year",
        unions: [{ name: "Saimaan ylioppilaskunta", sections: ["Tietojenkäsittely", "Kauppatieteet"] }],
      },
      { name: "Skärgårdens yrkeshögskola", counts: "year", unions: [{ name: "Skärgårdens studerandekår" }] },
      { key: "fcc2779a-d6b4-4f0d-9da8-bb8d2a5def03", name: "Not a student", career: false },
    ],
  },
  {
    key: NORWAY,
    name: "Norway",
    schools: [
      {
        name: "Fjellheim universitet",
        unions: [{ name: "Fjellheim studentsamfunn", sections: ["Informatikk", "Psykologi"] }],
      },
      { name: "Nordkyst høgskole", unions: [{ name: "Nordkyst studentparlament" }] },
      { key: "a85521a3-539d-49f4-a5ac-e015993852a9", name: "Not a student", career: false },
    ],
  },
]

/**
 * Turns a name into a key of a-z, 0-9 and single hyphens. NFD splits å into a and a ring, which
 * the later filter drops, but ø and æ have no such parts and must be replaced before that filter,
 * or they would vanish. "Øresund Studenterforening" becomes oresund-studenterforening.
 */
const slug = (name: string) =>
  name
    .toLowerCase()
    .normalize("NFD")
    .replace(/ø/g, "o")
    .replace(/æ/g, "ae")
    .replace(/[^a-z0-9 ]/g, "")
    .trim()
    .replace(/ +/g, "-")

const branchesOfSchool = (school: School, parentKey: string): OrgNode[] => {
  // The school, its unions and their sections share this one object, so changing it through one
  // node changes it for all of them. With ?? a career of false stays false; just a missing value
  // turns into true.
  const config = { careerEnabled: school.career ?? true, segmentationType: school.counts ?? "semester" }
  const schoolKey = school.key ?? slug(school.name)
  return [
    { orgNodeKey: schoolKey, name: school.name, type: "school", parentKey, config },
    ...(school.unions ?? []).flatMap(({ name, sections = [] }): OrgNode[] => {
      const unionKey = slug(name)
      return [
        { orgNodeKey: unionKey, name, type: "union", parentKey: schoolKey, config },
        ...sections.map((section): OrgNode => {
          // The union's key in front keeps sections of the same name apart between unions. A slug
          // holds no double hyphen, so -- marks where the union ends:
          // fyrisvalla-studentkar--juridik.
          const orgNodeKey = `${unionKey}--${slug(section)}`
          return { orgNodeKey, name: section, type: "section", parentKey: unionKey, config }
        }),
      ]
    }),
  ]
}

export const orgNodes: OrgNode[] = countries.flatMap(({ key, name, schools }) => [
  {
    orgNodeKey: key,
    name,
    type: "country" as const,
    parentKey: null,
    config: { careerEnabled: false, segmentationType: "semester" as const },
  },
  ...schools.flatMap((school) => branchesOfSchool(school, key)),
])

const nodesByKey = new Map(orgNodes.map((node) => [node.orgNodeKey, node]))

export const orgNodeByKey = (key: unknown) => (typeof key === "string" ? nodesByKey.get(key) : undefined)
/**
 * Null gives the countries; an unknown key or a section gives an empty list. Siblings keep the
 * order of the table.
 */
export const childrenOf = (key: string | null) => orgNodes.filter(({ parentKey }) => parentKey === key)

/** The node and what it belongs to, up to its country. */
export const branchOf = (key: string): OrgNode[] => {
  const node = nodesByKey.get(key)
  // Climbs by recursion until a node has no parent; an unknown key gives an empty list. For
  // fyrisvalla-studentkar--juridik the result is section, union, school, Sweden.
  return node ? [node, ...(node.parentKey === null ? [] : branchOf(node.parentKey))] : []
}
