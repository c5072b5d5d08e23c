/** The address by which a phone in the same network reaches this Mac. Its virtual networks have other names. */
export const getNetworkAddress = (interfaces) =>
  Object.entries(interfaces)
    .filter(([name]) => name.startsWith("en"))
    .flatMap(([, addresses]) => addresses)
    .find(
      ({ family, internal, address }) => family === "IPv4" && !internal && !address.startsWith("169.254."),
    )?.address
