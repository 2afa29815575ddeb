/** For the status of a reply, and for one that the reply repeats within. */
export const isSuccess = (status: number) => status >= 200 && status < 300;
