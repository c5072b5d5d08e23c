const COMPANIES = 100
const OFFICES = 10_000
const OFFICES_IN_LIST = 3

/** The same places in each run, all over the Nordic countries. */
const createPlaces = () => {
  let seed = 1
  const random = () => (seed = (seed * 16807) % 2147483647) / 2147483647
  return Array.from({ length: OFFICES }, (_, index) => ({
    officeLocationKey: `office-${index}`,
    address: `Storgatan ${index}`,
    label: null,
    latitude: 55 + 13 * random(),
    longitude: 8 + 20 * random(),
  }))
}

/**
 * Has the career feed go on for 100 companies, each like one of the samples. Those that only the map asks for share
 * 10,000 offices.
 */
export const serveManyCompanies = async (page) => {
  const places = createPlaces()
  let samples
  await page.route("**/companies/by-filter?*", async (route) => {
    const address = new URL(route.request().url())
    const offset = Number(address.searchParams.get("offset"))
    const count = Math.min(Number(address.searchParams.get("limit")), COMPANIES - offset)
    samples ??= await (await route.fetch({ url: address.href.replace(/\?.*/, "?offset=0&limit=10") })).json()

    const isForMap = count > 10
    const officeCount = isForMap ? Math.ceil(places.length / count) : OFFICES_IN_LIST
    const json = Array.from({ length: count }, (_, index) => ({
      ...samples[index % samples.length],
      companyKey: `company-${offset + index}`,
      companyProfileKey: `company-${offset + index}--profile`,
      name: `Company ${offset + index + 1}`,
      isPromoted: false,
      officeLocations: places.splice(0, officeCount),
    }))
    await route.fulfill({ json })
  })
}
