/*
 * Makes the sample students by giving each first name to two people with different last names.
 * Profile pictures and followers aren't listed but decided by fraction, with the keys as its text.
 */
import type { Image } from "../pictures/image"
import { image } from "../pictures/image"
import { fraction } from "../pictures/pick"

export type Person = { userKey: string; firstName: string; lastName: string; profilePicture: Image | null }

const firstNames =
  "Alva,Elsa,Maja,Signe,Tuva,Wilma,Saga,Ines,Amina,Linnea,Hugo,Elias,Axel,Viggo,Malte,Sixten,Omar,Arvid,Love,Tage,Ronja,Ebba,Iris,Juni,Moa,Isak,Leo,Noel,Emil,Aron"
const lastNames =
  "Andersson,Nyström,Holmgren,Sjöberg,Lundin,Hedlund,Ek,Wallin,Öberg,Haddad,Sandberg,Norling,Bäckström,Virtanen,Halvorsen,Friis,Yilmaz,Ahlgren"

/** Other students, who follow, write and react. */
export const people: Person[] = firstNames.split(",").flatMap((firstName, index) => {
  const names = lastNames.split(",")
  // Offsets wrap round the 18 last names: Tuva, index 4, has 20 and 31, so 2 and 13, which gives
  // person-8 Holmgren and person-9 Virtanen. The two offsets differ by an odd number, so with an
  // even count of names they never meet.
  return [index * 5, index * 7 + 3].map((offset, twin) => {
    const userKey = `person-${index * 2 + twin}`
    const hasPicture = fraction(`${userKey} picture`) < 0.8
    return {
      userKey,
      firstName,
      lastName: names[offset % names.length]!,
      profilePicture: hasPicture ? image("portrait", userKey) : null,
    }
  })
})

export const isFollower = (departmentKey: string, userKey: string) =>
  fraction(`${departmentKey} ${userKey}`) < 0.6
