/** One flat record of texts, fixed when the app is built; a name that the build doesn't set reads "". */
export type BuildConfiguration = Readonly<Record<string, string>>;
