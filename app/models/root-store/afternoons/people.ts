const createPerson = (name: string) => ({
  name,
  userKey: `user-${name.toLowerCase()}`,
  email: `${name.toLowerCase()}@kivo.test`,
})

export type Person = ReturnType<typeof createPerson>

/** They share a phone. */
export const people = ["Ada", "Otto"].map(createPerson)

/** Words that tell who has said them. */
export const sayAs = ({ name }: Person, count: number) => `${name} says ${count}`

export const findAuthors = (text: string) => [...text.matchAll(/(\w+) says/g)].map(([, name]) => name!)
