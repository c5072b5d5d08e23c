const COMPANIES = 100
const OFFICES_EACH = 100

/** The same places in each run, all over the Nordic countries. */
const createPlaces = () => {
  let seed = 1
  const random = () => (seed = (seed * 16807) % 2147483647) / 2147483647
  return Array.from({ length: COMPANIES * OFFICES_EACH }, (_, index) => ({
    officeLocationKey: `office-${index}`,
    address: `Storgatan ${index}`,
    label: null,
    latitude: 55 + 13 * random(),
    longitude: 8 + 20 * random(),
  }))
}

/** Has the career feed go on for 100 companies with 10,000 offices, each like one of the samples. */
export const serveManyCompanies = async (page) => {
  const places = createPlaces()
  let samples
  await page.route("**/companies/by-filter?*", async (route) => {
    const address = new URL(route.request().url())
    const offset = Number(address.searchParams.get("offset"))
    const limit = Number(address.searchParams.get("limit"))
    samples ??= await (await route.fetch({ url: address.href.replace(/\?.*/, "?offset=0&limit=10") })).json()
    const indexes = Array.from({ length: COMPANIES }, (_, index) => index).slice(offset, offset + limit)
    const json = indexes.map((index) => ({
      ...samples[index % samples.length],
      companyKey: `company-${index}`,
      companyProfileKey: `company-${index}--profile`,
      name: `Company ${index + 1}`,
      isPromoted: false,
      officeLocations: places.slice(index * OFFICES_EACH, (index + 1) * OFFICES_EACH),
    }))
    await route.fulfill({ json })
  })
}
