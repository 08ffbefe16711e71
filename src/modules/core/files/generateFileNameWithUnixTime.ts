export const generateFileNameWithUnixTime = ({filename, extension}: {filename: string; extension: string}) =>
  `${filename}-${Math.floor(Date.now() / 1000)}.${extension}`;
