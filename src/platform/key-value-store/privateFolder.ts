/** Where the encrypted file lies, when the library's own choice of a folder is no good one. */
export const privateFolder: string | undefined = undefined;
