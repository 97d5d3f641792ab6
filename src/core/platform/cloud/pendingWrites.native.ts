/** Phones close an app without asking it. */
export const guardWrite = <Result>(write: Promise<Result>): Promise<Result> => write;
